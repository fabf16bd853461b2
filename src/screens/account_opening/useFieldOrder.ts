import { useRef } from 'react';
import type { TextInputHandle } from '../../theme/controls/TextInput';

/** The keyboard's return key goes through the fields in this order, and then does `onLast`. */
export function useFieldOrder<Name extends string>(names: readonly Name[], onLast?: () => void) {
  const inputs = useRef<Partial<Record<Name, TextInputHandle | null>>>({});
  return (name: Name) => ({
    inputRef: (input: TextInputHandle | null) => void (inputs.current[name] = input),
    onSubmitEditing: () => {
      const next = names[names.indexOf(name) + 1];
      if (next) inputs.current[next]?.focus();
      else onLast?.();
    },
  });
}
