import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '../../../core/api/endpoint';
import type { GrandTotal } from '../../../core/api/families/portfolioRecords';
import { useSelector } from '../../../core/store/hooks';
import { getPortfolioText } from '../../../core/utils/getPortfolioText';
import { useAmountText } from '../../../core/utils/useAmountText';
import { i18Key, useTranslation } from '../../../i18n';
import { IMAGES, Matrics, typography } from '../../../theme';
import { AmountBox } from '../../../theme/controls/AmountBox';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { ABSandXIRRcomponent } from '../../dashboard/ABSandXIRRcomponent';
import { OneDayChange } from '../../dashboard/OneDayChange';
import { OverallPortfolioModal } from '../../dashboard/OverallPortfolioModal';
import { returnsOf } from '../../dashboard/products';
import { ReturnDetailsModal } from '../../dashboard/ReturnDetailsModal';
import { usePortfolioSplit } from '../../dashboard/usePortfolioSplit';

type MyStockHeaderProps = {
  /** Absent until they are known. */
  grandAmounts?: GrandTotal | null;
  memberIds: readonly Id[];
  /** The whole family is on view. */
  isFamilyHead?: boolean;
  /** "Meera's Portfolio" in place of the name alone. */
  isPortfolioText?: boolean;
  /** Adds the way to the client's SIPs. */
  onSipDetailsPress?: () => void;
  /** With it, the current value opens in its two halves: with the distributor, and elsewhere. */
  productTypeId?: number;
};

/** Whose holdings these are, what they are worth and what they have brought. */
export function MyStockHeader({
  grandAmounts,
  memberIds,
  isFamilyHead,
  isPortfolioText,
  onSipDetailsPress,
  productTypeId,
}: MyStockHeaderProps) {
  const { t } = useTranslation();
  const [isXIRR, setXIRR] = useState(true);
  const [explains, setExplains] = useState(false);
  const totals = grandAmounts ?? {};
  useSelector(({ Home }) => Home.familyListData); // the names

  return (
    <View style={styles.header}>
      <View style={styles.top}>
        <Owner name={getPortfolioText(memberIds, isFamilyHead, isPortfolioText)} />
        {onSipDetailsPress && <SipDetailsButton onPress={onSipDetailsPress} />}
      </View>
      {productTypeId === undefined ? (
        <CurrentValue amount={totals.CurrentValue} />
      ) : (
        <SplitValue amount={totals.CurrentValue} productTypeId={productTypeId} memberIds={memberIds} />
      )}
      <OneDayChange PL={totals.TodayPL || 0} PLPer={totals.TodayPLPer || 0} />
      <View style={styles.cells}>
        <AmountBox amount={totals.InvestedCapital} txt={t(i18Key.INVESTED)} />
        <AmountBox
          amount={totals.NetPl}
          txt={t(i18Key.NET_PL_AMOUNT)}
          disableBorder
          isShowDownArrow
          onPressDownArrow={() => setExplains(true)}
        />
        <ABSandXIRRcomponent GrandXirr={totals.XIRR} ABS={totals.ABS} isXIRR={isXIRR} onPress={() => setXIRR(!isXIRR)} />
      </View>
      <ReturnDetailsModal isVisible={explains} onPressClose={() => setExplains(false)} data={returnsOf(totals)} />
    </View>
  );
}

function Owner({ name }: { name: string }) {
  const { theme } = useLook();
  return (
    <Text numberOfLines={2} style={[styles.owner, { color: theme.fontColor }]}>
      {name}
    </Text>
  );
}

function SipDetailsButton({ onPress }: { onPress: () => void }) {
  const { accent } = useLook();
  const { t } = useTranslation();
  return (
    <Touchable onPress={onPress} style={[styles.sips, { borderColor: accent }]}>
      <Text style={[styles.sipsLabel, { color: accent }]}>{t(i18Key.SIP_DETAILS)}</Text>
    </Touchable>
  );
}

function CurrentValue({ amount }: { amount?: number | null }) {
  const { theme } = useLook();
  const amountText = useAmountText({ bareZero: true });
  return (
    <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.value, { color: theme.fontColor }]}>
      {amountText(amount)}
    </Text>
  );
}

function SplitValue({ amount, productTypeId, memberIds }: { amount?: number | null; productTypeId: number; memberIds: readonly Id[] }) {
  const { theme } = useLook();
  const { isVisible, loading, retry, list, open, close } = usePortfolioSplit(productTypeId, memberIds);
  return (
    <>
      <Touchable onPress={open} style={styles.opener}>
        <CurrentValue amount={amount} />
        <Icon source={IMAGES.DOWN} size={Matrics.ms(12)} tint={theme.fontColor} />
      </Touchable>
      <OverallPortfolioModal
        isVisible={isVisible}
        loading={loading}
        retry={retry}
        list={list}
        totalAmount={amount ?? 0}
        onPressClose={close}
      />
    </>
  );
}

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingHorizontal: Matrics.ms(14), paddingBottom: Matrics.ms(14) },
  top: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: Matrics.ms(10),
    rowGap: Matrics.ms(4),
    minHeight: Matrics.ms(28),
  },
  owner: { flexShrink: 1, textAlign: 'center', fontFamily: GoogleSans.Medium, fontSize: fontSizes.fs13 },
  sips: { paddingHorizontal: Matrics.ms(10), paddingVertical: Matrics.ms(4), borderWidth: 1, borderRadius: Matrics.ms(14) },
  sipsLabel: { fontFamily: GoogleSans.Medium, fontSize: fontSizes.fs11 },
  opener: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(8), maxWidth: '92%' },
  value: { flexShrink: 1, fontFamily: GoogleSans.Bold, fontSize: fontSizes.fs26 },
  cells: { flexDirection: 'row', alignSelf: 'stretch', marginTop: Matrics.ms(12) },
});
