import { createContext, useEffect, useRef, useState, type ReactNode } from 'react';
import { Storage } from '../core/utils/Storage';
import { CONST } from './constants';
import { Colors, type ThemePalette } from './palettes';
import { showLook } from './showLook';

export type Theme = {
  theme: ThemePalette;
  dark: boolean;
  /** Switches the look, and remembers the choice unless `persist` is false. */
  toggle: (isDark: boolean, persist?: boolean) => void;
};

export const ThemeContext = createContext<Theme>({ theme: Colors.light, dark: false, toggle: () => {} });

export function ThemeProvider({ children }: { children: ReactNode }) {
  const [dark, setDark] = useState(false);
  const chosen = useRef(false);

  const show = (isDark: boolean) => {
    setDark(isDark);
    showLook(isDark);
  };

  useEffect(() => {
    // A choice made while the stored one is being read is the newer one. What can't be read leaves the light look.
    Storage.getItem(CONST.THEME).then(
      stored => chosen.current || show(Boolean(stored)),
      () => {},
    );
  }, []);

  const toggle = (isDark: boolean, persist = true) => {
    chosen.current = true;
    show(Boolean(isDark));
    if (persist) Storage.setItem(CONST.THEME, isDark).catch(() => {});
  };

  return <ThemeContext value={{ theme: dark ? Colors.dark : Colors.light, dark, toggle }}>{children}</ThemeContext>;
}
