import { StyleSheet } from 'react-native';
import type { Id } from '../../core/api/endpoint';
import { AmountRational, type AmountRationalProps } from './AmountRational';
import { SuitabilityCheck } from './SuitabilityCheck';
import type { OrderForm } from './useOrderForm';

type AmountFieldsProps = Omit<AmountRationalProps, 'rational' | 'setRational'> & { order: OrderForm; productRisk?: Id | null };

/** How much is ordered, why, and whether the scheme suits the client. */
export const AmountFields = ({ order: { scheme, risk, form, change }, productRisk, ...amount }: AmountFieldsProps) => (
  <>
    <SuitabilityCheck RiskId={productRisk} riskType={risk.risk?.RiskType} suitabilityMessage={scheme} containerStyle={styles.wide} />
    <AmountRational {...amount} rational={form.rationale} setRational={rationale => change({ rationale })} />
  </>
);

const styles = StyleSheet.create({ wide: { marginHorizontal: 0 } });
