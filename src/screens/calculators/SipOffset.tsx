/*
 * Shows which monthly SIP would earn back a loan's interest, and which one the whole repayment, at
 * a rate that is set here. The loan's figures come from outside and are looked up by title; the
 * rate is kept as the text of its box and read as a number on each render. Both cards therefore
 * follow every edit of the rate or the loan at once.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { i18Key, useTranslation } from '../../i18n';
import { SoftShadow } from '../../theme/controls/SoftShadow';
import { Text } from '../../theme/controls/Text';
import { Matrics } from '../../theme/metrics';
import { typography } from '../../theme/typography';
import { useLook } from '../../theme/useLook';
import { InputRow } from './InputRow';
import { numberIn, percent } from './inputs';
import { ResultCard, ResultRow } from './ResultCard';
import { sipTowards, type Figure } from './results';

type SipOffsetProps = {
  /** What the loan costs, and how long it runs. */
  loan: readonly Figure[];
  years: number;
  onHold: (held: boolean) => void;
};

/**
 * The name is none of the calculators' own input names: this rate lives in the state below and
 * never reaches `calculate`.
 */
const RATE = percent('sipRate', i18Key.RATE_OF_INTEREST_ANNUM);

/** The SIPs that would earn a loan's interest, or all that is paid back, while the loan runs. */
export function SipOffset({ loan, years, onHold }: SipOffsetProps) {
  const { theme, accent } = useLook();
  const { t } = useTranslation();
  const [rate, setRate] = useState('7');
  // Compares untranslated titles. A figure that is not found counts as 0, for which `sipTowards`
  // gives rows of 0, as it does for an empty rate. Interest of 7,99,840 at 7 % over 5 years gives
  // a SIP of 11,107, which grows to 7,99,821 because the SIP is rounded to whole rupees.
  const sipFor = (cost: string) => sipTowards(loan.find(({ title }) => title === cost)?.amount ?? 0, numberIn(rate), years);
  const heading = [styles.heading, { color: theme.fontColor }];

  return (
    <>
      <SoftShadow style={[styles.box, { backgroundColor: theme.loaderCard }]}>
        <Text role="heading" style={[styles.heading, { color: accent }]}>
          {t(i18Key.SIP_CALCULATOR)}
        </Text>
        <InputRow input={RATE} text={rate} onChange={setRate} onHold={onHold} />
      </SoftShadow>
      <Text role="heading" style={heading}>
        {t(i18Key.SIP_OFFSET_INTEREST)}
      </Text>
      <ResultCard rows={sipFor(i18Key.TOTAL_INTEREST)}>
        <ResultRow title={t(i18Key.TENURE)} text={`${years} ${t(i18Key.YEARS)}`} />
      </ResultCard>
      <Text role="heading" style={heading}>
        {t(i18Key.SIP_OFFSET_TOTAL)}
      </Text>
      <ResultCard rows={sipFor(i18Key.TOTAL_VALUE)} />
    </>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  box: { gap: Matrics.ms(10), padding: Matrics.ms(14) },
  heading: { fontSize: fontSizes.fs14, fontFamily: fontFamily.GoogleSans.Medium },
});
