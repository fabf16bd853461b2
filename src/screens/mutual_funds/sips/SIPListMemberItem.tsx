/*
 * Draws a pressable card that sums up one member's SIPs. The count and the sum are worked out from
 * the group's own list, so they always agree with what a press hands on. Memoising pays off only
 * while the caller keeps both the group object and onPress the same between renders.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { useMemberName } from '../../../session/useMemberName';
import { CONST, Matrics, typography } from '../../../theme';
import { Cell } from '../../../theme/controls/Cell';
import { CellRow } from '../../../theme/controls/CellRow';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { totalAmount, type SIPMemberGroup } from './sipMembers';

type SIPListMemberItemProps = { item: SIPMemberGroup; onPress: (member: SIPMemberGroup) => void };

/** A member of the family, with the number of the SIPs and their sum. */
export const SIPListMemberItem = memo(function SIPListMemberItem({ item, onPress }: SIPListMemberItemProps) {
  const { theme } = useLook();
  const { t } = useTranslation();
  // The name known to the session comes first; the investor name from the report stands in when
  // there is none.
  const name = useMemberName(item.clientId) ?? item.clientName;
  // A press passes the whole group, rows included, so the next screen can show them without asking
  // again. The sum comes rounded to paise: amounts of 0.1 and 0.2 give 0.3, not
  // 0.30000000000000004.
  return (
    <SoftShadow style={[styles.card, { backgroundColor: theme.backgroundCard }]}>
      <Touchable onPress={() => onPress(item)} style={styles.content}>
        <Text style={[styles.name, { color: theme.investmentTitle }]}>{name}</Text>
        <CellRow>
          <Cell label={t(i18Key.NUMBER_OF_SCHEMES)} value={String(item.sipList.length)} />
          <Cell label={t(i18Key.SIP_AMOUNT)} value={CONST.RUPEE + totalAmount(item.sipList)} />
        </CellRow>
      </Touchable>
    </SoftShadow>
  );
});

const styles = StyleSheet.create({
  card: { marginBottom: Matrics.ms(12) },
  content: { gap: Matrics.ms(10), padding: Matrics.ms(14) },
  name: { textTransform: 'uppercase', fontFamily: typography.fontFamily.GoogleSans.SemiBold, fontSize: typography.fontSizes.fs13 },
});
