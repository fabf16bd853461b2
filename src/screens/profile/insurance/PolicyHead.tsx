import { StyleSheet, View } from 'react-native';
import type { InsurancePolicy } from '../../../core/api/families/portfolioRecords';
import { joined } from '../../../core/utils/texts';
import { IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { INSURANCE_TYPES } from './insuranceTypes';

type PolicyHeadProps = {
  policy: InsurancePolicy;
  /** The kind of insurance on view. */
  type?: number;
  /** What the policy's number stands behind. */
  kind?: string | null;
};

/** Who insures, and under which number. */
export function PolicyHead({ policy, type, kind }: PolicyHeadProps) {
  const { theme, accent } = useLook();
  const number = joined([kind, policy.PolicyNumber], ' - ');
  const picture = INSURANCE_TYPES.find(({ id }) => id === type)?.picture ?? IMAGES.BANK_BUILDING;
  return (
    <View style={styles.head}>
      <Icon source={picture} size={Matrics.ms(40)} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={[styles.company, { color: theme.fontColor }]}>
          {policy.InsuranceCompanyName}
        </Text>
        {number !== '' && (
          <View style={[styles.badge, { borderColor: accent }]}>
            <Text style={[styles.number, { color: accent }]}>{number}</Text>
          </View>
        )}
      </View>
    </View>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(12) },
  texts: { flex: 1, alignItems: 'flex-start', gap: Matrics.ms(6) },
  company: { fontFamily: fontFamily.GoogleSans.SemiBold, fontSize: fontSizes.fs14 },
  badge: { paddingHorizontal: Matrics.ms(8), paddingVertical: Matrics.ms(2), borderWidth: 1, borderRadius: Matrics.ms(6) },
  number: { fontSize: fontSizes.fs11 },
});
