import { useImperativeHandle, useLayoutEffect, useRef, useState, type Ref } from 'react';
import { groupIndian } from '../../core/utils/numbers';
import { typeRupees } from '../../core/utils/typedNumbers';
import { placeCaret, typedIn } from './caret';
import { TextInput, type TextInputHandle, type TextInputProps } from './TextInput';

export type RupeeInputProps = Omit<TextInputProps, 'value' | 'onChangeText' | 'onChange' | 'ref'> & {
  /** Without commas: "100500", or "100500.50" when the client typed paise. */
  value: string;
  onChangeText: (value: string) => void;
  ref?: Ref<TextInputHandle>;
};

/** A bare input for rupees, which stand in it in groups. Whatever is typed where, the caret stays behind its digit. */
export function RupeeInput({ value, onChangeText, maxLength, ref, ...rest }: RupeeInputProps) {
  const input = useRef<TextInputHandle>(null);
  useImperativeHandle(ref, () => input.current!, []);
  const [edit, setEdit] = useState<{ caret: number }>();
  useLayoutEffect(() => {
    if (edit && input.current) placeCaret(input.current, edit.caret);
  }, [edit]);

  return (
    <TextInput
      ref={input}
      keyboardType="decimal-pad"
      {...rest}
      value={groupIndian(value)}
      onChange={event => {
        const next = typeRupees(value, typedIn(event), maxLength);
        setEdit({ caret: next.caret });
        if (next.value !== value) onChangeText(next.value);
      }}
    />
  );
}
