/*
 * Lays out the screen on which folios are chosen, filled in and ordered. What it shows comes from
 * `order`: the rows, the state of the two requests for folios and banks, the rationale and the
 * report of a submission. Edits go back through each row's `change` and through `setRationale`,
 * while submitting is left to the caller's `onSubmit`. The caller also supplies the columns and
 * the details, so the page itself knows nothing of the kind of order.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { pop } from '../../core/navigation/Navigation';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS, IMAGES, Matrics } from '../../theme';
import { CustomButton } from '../../theme/controls/CustomButton';
import { DefaultHeader } from '../../theme/controls/DefaultHeader';
import { EmptyList } from '../../theme/controls/EmptyList';
import { FolioChip } from '../../theme/controls/FolioChip';
import { FormScroll } from '../../theme/controls/FormScroll';
import { PlainInput } from '../../theme/controls/PlainInput';
import { ReadOnlyModal } from '../../theme/controls/ReadOnlyModal';
import { RootView } from '../../theme/controls/RootView';
import { SchemeTitle } from '../../theme/controls/SchemeTitle';
import { TryAgain } from '../../theme/controls/TryAgain';
import { useLook } from '../../theme/useLook';
import { WhoseOrder } from '../mf_orders/account/WhoseOrder';
import { FolioHead, FolioLine, type Column } from './FolioLine';
import type { Entry } from './part';
import type { FolioOrder, OwnRow } from './useFolioOrder';

type FolioPageProps<E extends Entry> = {
  /**
   * E ties the two together: the rows in `order` carry the same kind of entry that `renderDetails`
   * is given.
   */
  order: FolioOrder<E>;
  columns: readonly Column[];
  /** Said when the portfolio has no such folios. */
  empty: string;
  /** Something else that an order depends on is still awaited. */
  isWaiting?: boolean;
  onSubmit: () => void;
  /** What stands above the list. */
  top?: ReactNode;
  /**
   * Called for each row on every render, even a closed one. FolioLine mounts the result only while
   * the folio is open or chosen, so hooks belong in a component that this returns, not in the
   * function itself.
   */
  renderDetails: (row: OwnRow<E>) => ReactNode;
};

/** The folios of a portfolio, to choose from and to fill in. */
export function FolioPage<E extends Entry>({ order, columns, empty, isWaiting = false, onSubmit, top, renderDetails }: FolioPageProps<E>) {
  const { theme, brand } = useLook();
  const { t } = useTranslation();
  const { rows, held, banks } = order;
  // Without a scheme in the parameters the title is empty and no tags are drawn.
  const { Name, FSCBI_IndianRiskLevel, CategoryName, Option } = order.params.buyMFInfo ?? {};
  // If both requests can be retried, that of the folios comes first; the banks get their turn once
  // it no longer offers a retry.
  const retry = held.retry ?? banks.retry;

  // The message for an empty list waits for an answer, so a portfolio is not called empty while
  // its folios are loading or after the request has failed. Submit and Cancel give way to the
  // retry button, so nothing can be submitted from here while folios or banks are lacking. Lines
  // are keyed by position, which ties any state inside the details to a place in the list: rows
  // must not be reordered while the page is open.
  return (
    <RootView loading={held.loading || order.isPlacing || isWaiting}>
      <DefaultHeader handleBack={() => pop()} />
      <View style={styles.head}>
        <SchemeTitle picture={IMAGES.BANK_BUILDING} name={Name ?? ''}>
          <View style={styles.tags}>
            {[FSCBI_IndianRiskLevel, CategoryName, Option].map(tag => tag && <FolioChip key={tag} folio={tag} />)}
          </View>
        </SchemeTitle>
        <WhoseOrder clientId={order.clientId} />
        {top}
        {rows.length > 0 && <FolioHead columns={columns} />}
      </View>
      <FormScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        {rows.map((row, index) => (
          <FolioLine key={index} row={row} columns={columns}>
            {renderDetails(row)}
          </FolioLine>
        ))}
        {rows.length > 0 ? (
          <PlainInput
            label={t(i18Key.RATIONAL)}
            placeholder={t(i18Key.ENTER_RATIONAL)}
            value={order.rationale}
            onChangeText={order.setRationale}
          />
        ) : (
          <EmptyList message={held.answer ? empty : ''} />
        )}
      </FormScroll>
      {retry && <TryAgain retry={retry} style={styles.retry} />}
      {rows.length > 0 && !retry && (
        <View style={styles.buttons}>
          <CustomButton label={t(i18Key.SUBMIT)} onPress={onSubmit} customStyle={[styles.button, { backgroundColor: brand }]} />
          <CustomButton label={t(i18Key.CANCEL)} onPress={() => pop()} customStyle={[styles.button, styles.cancel]} />
        </View>
      )}
      <ReadOnlyModal
        visible={order.report !== undefined}
        theme={theme}
        image={IMAGES.WARNING}
        message={t(i18Key.SOME_ORDERS_NOT_PLACED)}
        subMessage={order.report}
        isShowBtn
        btnText={t(i18Key.OKAY_LABEL)}
        onPressOk={order.forgetReport}
      />
    </RootView>
  );
}

/**
 * Two buttons of 48% leave a gap of 4% between them, which `space-between` puts in the middle.
 */
const styles = StyleSheet.create({
  head: { gap: Matrics.ms(12), paddingHorizontal: Matrics.ms(16) },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: Matrics.ms(6) },
  list: { gap: Matrics.ms(10), paddingHorizontal: Matrics.ms(16), paddingBottom: Matrics.ms(24) },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: Matrics.ms(16), paddingVertical: Matrics.ms(10) },
  button: { width: '48%' },
  cancel: { backgroundColor: COLORS.RED_COLOR },
  retry: { marginVertical: Matrics.ms(10) },
});
