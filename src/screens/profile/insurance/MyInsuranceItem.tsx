import { StyleSheet } from 'react-native';
import type { InsurancePolicy } from '../../../core/api/families/portfolioRecords';
import { navigate } from '../../../core/navigation/Navigation';
import { useAmountText } from '../../../core/utils/useAmountText';
import { i18Key } from '../../../i18n';
import { Matrics } from '../../../theme';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { PolicyFacts } from './PolicyFacts';
import { PolicyHead } from './PolicyHead';

/** A policy in short. A press tells more. */
export function MyInsuranceItem({ policy, type }: { policy: InsurancePolicy; type: number }) {
  const { theme } = useLook();
  const amountText = useAmountText({ bareZero: true, exact: true });
  return (
    <SoftShadow style={{ backgroundColor: theme.insuranceCard }}>
      <Touchable onPress={() => navigate('InsuranceDetails', { insuranceObj: policy, selectedPolicyOption: type })} style={styles.card}>
        <PolicyHead policy={policy} type={type} kind={policy.PolicyType} />
        <PolicyFacts
          facts={[
            { label: i18Key.SUM_ASSURED, value: amountText(policy.SumInsured) },
            { label: i18Key.YEARLY_PREM, value: amountText(policy.TotalYearlyPremium) },
            { label: i18Key.INSURANCE_TENURE, value: policy.PolicyTerm === null ? '-' : policy.PolicyTerm },
          ]}
        />
      </Touchable>
    </SoftShadow>
  );
}

const styles = StyleSheet.create({ card: { gap: Matrics.ms(14), padding: Matrics.ms(14) } });
