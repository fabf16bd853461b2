import { ScrollView, StyleSheet, View } from 'react-native';
import type { InsurancePolicy } from '../../../core/api/families/portfolioRecords';
import { pop } from '../../../core/navigation/Navigation';
import { useSelector } from '../../../core/store/hooks';
import { useLookUp } from '../../../core/store/useLookUp';
import { useAmountText } from '../../../core/utils/useAmountText';
import { i18Key, useTranslation } from '../../../i18n';
import { clientIdOnView, siteId as siteIdOf } from '../../../session/selectors';
import { home } from '../../../state/home/slice';
import { COLORS, Matrics, typography } from '../../../theme';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { RootView } from '../../../theme/controls/RootView';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { Block } from '../Block';
import { INSURANCE } from './insuranceTypes';
import { PolicyFacts } from './PolicyFacts';
import { PolicyHead } from './PolicyHead';
import { policyRows } from './policyRows';

type InsuranceDetailsProps = { route: { params: { insuranceObj: InsurancePolicy; selectedPolicyOption?: number } } };

/** One policy in full. */
export function InsuranceDetails({ route }: InsuranceDetailsProps) {
  const { insuranceObj: policy, selectedPolicyOption: type } = route.params;
  const { t } = useTranslation();
  const { theme, brand } = useLook();
  const amountText = useAmountText({ bareZero: true, exact: true });
  const { insured, loading } = useInsuredFamily(policy);
  const rows = policyRows(policy, amountText, insured);

  return (
    <RootView loading={loading}>
      <DefaultHeader label={t(i18Key.INSURANCE)} handleBack={() => pop()} />
      <ScrollView contentContainerStyle={styles.page}>
        <PolicyHead policy={policy} type={type} kind={type === INSURANCE.motor ? policy.PolicyName : policy.PolicyType} />
        {rows.length > 0 && (
          <Block>
            <View style={styles.rows}>
              <View style={styles.title}>
                <Text style={[styles.name, { color: theme.fontColor }]}>{policy.PolicyName}</Text>
                {policy.LifeInsuranceStatus ? (
                  <Text style={[styles.status, { backgroundColor: brand }]}>{policy.LifeInsuranceStatus}</Text>
                ) : null}
              </View>
              {rows.map(facts => (
                <PolicyFacts key={facts[0].label} facts={facts} />
              ))}
            </View>
          </Block>
        )}
      </ScrollView>
    </RootView>
  );
}

/** How many members of the family a health policy covers. */
function useInsuredFamily({ ID, InsuranceTypeId }: InsurancePolicy) {
  const siteId = useSelector(siteIdOf);
  const clientId = useSelector(clientIdOnView) ?? '';
  const isHealth = InsuranceTypeId === INSURANCE.mediclaim;
  const { answer, loading } = useLookUp(isHealth ? home.getFamilyInsuredCountRequest({ clientId, siteId, insuranceId: ID }) : undefined);
  return { insured: answer && (answer.data?.TotalMediclaimCount ?? 0), loading };
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  page: { gap: Matrics.ms(18), padding: Matrics.ms(15) },
  rows: { gap: Matrics.ms(18), paddingVertical: Matrics.ms(16) },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Matrics.ms(12) },
  name: { flexShrink: 1, fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs15 },
  status: {
    overflow: 'hidden',
    paddingHorizontal: Matrics.ms(10),
    paddingVertical: Matrics.ms(3),
    borderRadius: Matrics.ms(10),
    color: COLORS.WHITE,
    fontSize: fontSizes.fs11,
  },
});
