import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TentativeSummary } from '../../core/api/families/orders';
import { formatValue } from '../../core/utils/numbers';
import { i18Key, useTranslation } from '../../i18n';
import { IMAGES, Matrics, typography } from '../../theme';
import { Icon } from '../../theme/controls/Icon';
import { SoftShadow } from '../../theme/controls/SoftShadow';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { useLook } from '../../theme/useLook';

type RedeemComponentProps = {
  /** "Gains & Taxes" or "Exit Load", in the client's language: it says which part of the estimate unfolds. */
  label: string;
  /** Absent when there is no estimate. */
  data?: TentativeSummary;
};

/** What redeeming a holding today would bring or cost. */
export function RedeemComponent({ label, data }: RedeemComponentProps) {
  const { theme, brand } = useLook();
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const lines = {
    [t(i18Key.GAIN_TAXES)]: [
      { title: i18Key.GAINS },
      { title: i18Key.LONG_TERM_GAINS, text: amountText(data, 'GainLT') },
      { title: i18Key.TOTAL_TAX },
      { title: i18Key.STCG_TAX, text: amountText(data, 'TaxST') },
      { title: i18Key.LTCG_TAX, text: amountText(data, 'TaxLT') },
    ],
    [t(i18Key.EXIT_LOAD)]: [{ title: i18Key.EXIT_LOAD, text: data ? `${t(i18Key.RS)} ${formatValue(data.ExitLoad)}` : '-' }],
  }[label];

  return (
    <SoftShadow style={[styles.card, { borderColor: brand, backgroundColor: theme.backgroundCard }]}>
      <Touchable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.content}>
        <View style={styles.line}>
          <Text style={[styles.label, { color: theme.fontColor }]}>{label}</Text>
          <Icon source={IMAGES.DOWN_ARROW} size={Matrics.ms(12)} tint={theme.fontColor} style={isOpen && styles.up} />
        </View>
        {isOpen && lines?.map(line => <GainAndTaxesComponent key={line.title} {...line} title={t(line.title)} />)}
      </Touchable>
    </SoftShadow>
  );
}

/** As the back end has it. A loss is no gain, and is not told here. */
function amountText(summary: TentativeSummary | undefined, field: 'GainLT' | 'TaxST' | 'TaxLT') {
  if (!summary) return '-';
  const amount = summary[field] ?? 0;
  return amount < 0 ? '' : `₹ ${amount}`;
}

/** Without a text it heads the lines that follow. */
function GainAndTaxesComponent({ title, text }: { title: string; text?: string }) {
  const { theme } = useLook();
  const look = [styles.text, text === undefined && styles.bold, { color: theme.investmentOptions }];
  return (
    <View style={styles.line}>
      <Text style={look}>{title}</Text>
      <Text style={look}>{text}</Text>
    </View>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderTopWidth: 0, borderRadius: Matrics.ms(10) },
  content: { gap: Matrics.ms(8), padding: Matrics.ms(12) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Matrics.ms(12) },
  label: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs13 },
  up: { transform: [{ rotate: '180deg' }] },
  text: { fontSize: fontSizes.fs12 },
  bold: { fontFamily: fontFamily.GoogleSans.Bold },
});
