import { typedDate } from '../../core/utils/days';
import { IMAGES } from '../../theme';
import type { FieldProps } from '../../theme/controls/Field';
import { useLook } from '../../theme/useLook';
import { StepInput } from './StepInput';

/** Takes a day as "DD/MM/YYYY". */
export function DateInput({ onChangeText, ...props }: FieldProps) {
  const { accent } = useLook();
  return (
    <StepInput
      isRequired
      {...props}
      placeholder="DD/MM/YYYY"
      keyboardType="number-pad"
      leftImage={IMAGES.DATEIMAGE}
      leftImageStyle={{ tintColor: accent }}
      onChangeText={text => onChangeText?.(typedDate(text))}
    />
  );
}
