import { useState } from 'react';
import { LayoutAnimation } from 'react-native';

/** Of several things that unfold, the one that is open. A press on it closes it, a press on another opens that one. */
export function useOpenOne<Key>() {
  const [open, setOpen] = useState<Key>();
  const toggle = (key: Key) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setOpen(key === open ? undefined : key);
  };
  return [open, toggle] as const;
}
