import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pop } from '../../core/navigation/Navigation';
import { i18Key, useTranslation } from '../../i18n';
import { DefaultHeader } from '../../theme/controls/DefaultHeader';
import { FormScroll } from '../../theme/controls/FormScroll';
import { RootView } from '../../theme/controls/RootView';
import { SoftShadow } from '../../theme/controls/SoftShadow';
import { Text } from '../../theme/controls/Text';
import { IMAGES } from '../../theme/images';
import { Matrics } from '../../theme/metrics';
import { typography } from '../../theme/typography';
import { useLook } from '../../theme/useLook';
import { calculate, CALCULATORS, type CalculatorName } from './calculators';
import { InputRow } from './InputRow';
import { numberIn } from './inputs';
import { ModeSwitch } from './ModeSwitch';
import { PayoutFields } from './PayoutFields';
import { PeriodChart } from './PeriodChart';
import { ResultCard } from './ResultCard';
import { SipOffset } from './SipOffset';
import { useInputs } from './useInputs';

/** One calculator: its inputs, and what follows from them at once. */
export function Calculator({ route }: { route: { params: { title: string; type: CalculatorName } } }) {
  const { title, type } = route.params;
  const calculator = CALCULATORS[type];
  const { theme } = useLook();
  const { t } = useTranslation();
  const { texts, choices, write, choose, chooseMode, reset } = useInputs(calculator);
  const [held, setHeld] = useState(false);
  const { rows, points } = calculate(calculator, texts, choices);

  return (
    <RootView>
      <FormScroll bounces={false} overScrollMode="never" showsVerticalScrollIndicator={false} scrollEnabled={!held}>
        <DefaultHeader
          label={title}
          handleBack={() => pop()}
          isRightIcon={IMAGES.REFRESH}
          rightLabel={t(i18Key.RESET)}
          onNavigateTo={reset}
          customRightIconStyles={{ tintColor: theme.fontColor }}
        />
        <View style={styles.page}>
          {calculator.modes && <ModeSwitch isSip={choices.isSip} onChoose={chooseMode} />}
          <SoftShadow style={[styles.inputs, { backgroundColor: theme.loaderCard }]}>
            {calculator.inputs(choices).map(input => (
              <InputRow
                key={input.name}
                input={input}
                text={texts[input.name]}
                onChange={text => write({ [input.name]: text })}
                onHold={setHeld}
              />
            ))}
            {calculator.hasPayouts && <PayoutFields choices={choices} onChoose={choose} />}
          </SoftShadow>
          <ResultCard rows={rows} />
          {calculator.chart && <PeriodChart label={title} kind={calculator.chart.kind} points={points} margin={MARGIN} onHold={setHeld} />}
          {type === 'emi' && <SipOffset loan={rows} years={numberIn(texts.period)} onHold={setHeld} />}
          <Text style={[styles.disclaimer, { color: theme.fontColor }]}>
            {t(i18Key.DISCLAIMER)}: <Text style={styles.note}>{t(i18Key.CALCULATOR_NOTE).trim()}</Text>
          </Text>
        </View>
      </FormScroll>
    </RootView>
  );
}

const MARGIN = Matrics.ms(14);
const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  page: { gap: Matrics.ms(16), padding: MARGIN, paddingBottom: Matrics.ms(30) },
  inputs: { gap: Matrics.ms(14), padding: Matrics.ms(14) },
  disclaimer: { fontSize: fontSizes.fs11, fontFamily: fontFamily.GoogleSans.SemiBold },
  note: { fontFamily: fontFamily.GoogleSans.Regular },
});
