/*
 * Builds the screen for switching several folios on top of the shared folio order. useFolioOrder
 * holds the rows and their entries; the screen adds the way of switching, the fund houses and the
 * purchase limits of a target scheme. The way decides which fields a row shows and which faults
 * count on submit. Choosing a target stores first the scheme and then its limits, which later
 * checks read from the same entry.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '../../../core/api/endpoint';
import { rowsOf } from '../../../core/store/fields';
import { useLoad } from '../../../core/store/useLoad';
import { useLookUp } from '../../../core/store/useLookUp';
import { formatValue } from '../../../core/utils/numbers';
import { i18Key, useTranslation } from '../../../i18n';
import { invest } from '../../../state/invest/slice';
import { Matrics, typography } from '../../../theme';
import { RadioButton } from '../../../theme/controls/RadioButton';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import type { Column } from '../FolioLine';
import type { FolioOrderParams } from '../FolioOrderParams';
import { FolioPage } from '../FolioPage';
import { useFolioOrder, type OwnRow } from '../useFolioOrder';
import { SwitchFields } from './SwitchFields';
import { NO_GOAL, NO_SWITCH, switchingFault, switchingLine, type Switching } from './switching';

const COLUMNS: Column[] = [
  { title: i18Key.NAME, flex: 4, textOf: ({ DisplayName }) => DisplayName },
  { title: i18Key.FOLIO, flex: 2.5, textOf: ({ Folio }) => Folio },
  { title: i18Key.CURRENT_VALUE, flex: 2.5, textOf: ({ CurrentValue }) => formatValue(CurrentValue) },
];

/** Switches parts of several folios at once, within their fund houses or out of them. */
export function SwitchDetails({ route }: { route: { params?: FolioOrderParams } }) {
  const { t } = useTranslation();
  const order = useFolioOrder(invest.getSwitchInvestmentDetailRequest, NO_SWITCH, route.params);
  const [leavesHouse, setLeavesHouse] = useState(false);
  const houses = rowsOf(useLookUp(invest.getAllProductOwnersRequest()).answer);
  const { load, waitsFor } = useLoad<'limits'>();

  // Pressing the way that is already chosen must do nothing, because a change of way clears the
  // goals of the rows filled in so far. Their amounts and scheme options stay, as NO_GOAL does not
  // name those fields.
  function chooseWay(leaves: boolean) {
    if (leaves === leavesHouse) return;
    setLeavesHouse(leaves);
    order.changeAll(NO_GOAL); // a scheme of the one way is no target of the other
  }

  // The old limits go together with the old target, so that they are not applied to the new scheme
  // while the request runs. Until the answer comes, missing limits forbid nothing. The second
  // change merges into the entry as it is by then, so an amount typed during the wait is kept. An
  // answer without rows leaves the limits undefined.
  async function chooseTarget(row: OwnRow<Switching>, targetId: Id) {
    row.change({ targetId, limits: undefined });
    const answer = await load('limits', invest.getMinProductAmtRequest({ productId: targetId, exchange: order.params.exchangeId }));
    if (answer.ok) row.change({ limits: rowsOf(answer.value).at(0) });
  }

  // The check needs the way as well as the rows: bank account, mandate and target folio are
  // demanded only when the units leave their house.
  const submit = () =>
    order.submit({ faultOf: chosen => switchingFault(chosen, leavesHouse), lineOf: switchingLine, done: t(i18Key.SWITCH_ADDED) });

  // The mere presence of houses makes SwitchFields show the fields of the other way. A list that
  // is still empty counts too, so staying in the house has to be passed as undefined.
  return (
    <FolioPage
      order={order}
      columns={COLUMNS}
      empty={t(i18Key.SWITCH_DETAIL_NOT_FOUND)}
      isWaiting={waitsFor !== undefined}
      onSubmit={submit}
      top={<Ways leavesHouse={leavesHouse} onChoose={chooseWay} />}
      renderDetails={row => (
        <SwitchFields
          row={row}
          order={order}
          houses={leavesHouse ? houses : undefined}
          onChooseTarget={targetId => void chooseTarget(row, targetId)}
        />
      )}
    />
  );
}

/**
 * The two names stand in the order of the flag: index 0 becomes false, which stays in the house,
 * and index 1 becomes true. Swapping them would turn round what the buttons do.
 */
function Ways({ leavesHouse, onChoose }: { leavesHouse: boolean; onChoose: (leaves: boolean) => void }) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const title = t(i18Key.SWITCH_TYPE);
  return (
    <View role="radiogroup" aria-label={title} style={styles.ways}>
      <Text style={[styles.title, { color: theme.investmentTitle }]}>{title}</Text>
      {['Same AMC', 'Different AMC'].map((way, leaves) => (
        <RadioButton
          key={way}
          ButtonText={way}
          isSelected={leavesHouse === Boolean(leaves)}
          onPress={() => onChoose(Boolean(leaves))}
          radioButtonContainerStyle={styles.way}
          btnTextStyle={styles.text}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  ways: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Matrics.ms(20), rowGap: Matrics.ms(8) },
  title: { width: '100%', fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs12 },
  way: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
  text: { fontSize: typography.fontSizes.fs12 },
});
