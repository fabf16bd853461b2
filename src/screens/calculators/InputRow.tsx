import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS } from '../../theme/colors';
import { InputFrame } from '../../theme/controls/InputFrame';
import { RupeeInput } from '../../theme/controls/RupeeInput';
import { Text } from '../../theme/controls/Text';
import { TextInput, type TextInputHandle } from '../../theme/controls/TextInput';
import { Matrics } from '../../theme/metrics';
import { typography } from '../../theme/typography';
import { useLook } from '../../theme/useLook';
import { edited, numberIn, type Input } from './inputs';
import { Slider } from './Slider';

type InputRowProps = {
  input: Input<string>;
  text: string;
  onChange: (text: string) => void;
  /** True while the slider is dragged: the page must not scroll meanwhile. */
  onHold: (held: boolean) => void;
};

/** A value that is typed or set with the slider below it. */
export function InputRow({ input, text, onChange, onHold }: InputRowProps) {
  const { theme, dark } = useLook();
  const { t } = useTranslation();
  const typing = useRef<TextInputHandle>(null);
  const title = t(input.title) + (input.note ? `(${t(input.note)})` : '');
  const unit = input.unit && <Text style={[styles.text, { color: theme.cardTitles }]}>{t(input.unit)}</Text>;
  const isAmount = input.unit === i18Key.RS;
  const Input = isAmount ? RupeeInput : TextInput;

  return (
    <View style={styles.row}>
      <View style={styles.head}>
        <Text style={[styles.title, { color: dark ? COLORS.WHITE : COLORS.MATEBLACK }]}>{title}</Text>
        <InputFrame input={typing} style={[styles.box, { backgroundColor: theme.blackBlockBg, borderColor: theme.overlay_dark_2 }]}>
          {isAmount && unit}
          <Input
            ref={typing}
            aria-label={title}
            value={text}
            onChangeText={next => onChange(edited(input, next, text))}
            keyboardType={isAmount ? 'number-pad' : 'decimal-pad'}
            style={[styles.text, styles.input, { color: theme.cardTitles }]}
          />
          {!isAmount && unit}
        </InputFrame>
      </View>
      <Slider
        label={title}
        valueText={`${text} ${t(input.unit)}`.trim()}
        value={numberIn(text)}
        min={input.min}
        max={input.max}
        step={input.step}
        onChange={value => onChange(String(value))}
        onHold={onHold}
      />
    </View>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  row: { gap: Matrics.ms(4) },
  head: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(12) },
  title: { flex: 1, fontSize: fontSizes.fs13 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Matrics.ms(3),
    width: Matrics.ms(95),
    height: Matrics.ms(30),
    paddingHorizontal: Matrics.ms(6),
    borderWidth: 1,
    borderRadius: Matrics.ms(5),
  },
  text: { fontSize: fontSizes.fs12, fontFamily: fontFamily.GoogleSans.Medium },
  input: { flex: 1, minWidth: 0, height: '100%', textAlign: 'right' },
});
