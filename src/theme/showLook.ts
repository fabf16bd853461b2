import { Appearance } from 'react-native';

/** The system's own parts (keyboard, calendars, menus) follow the app's look. */
export const showLook = (dark: boolean) => Appearance.setColorScheme(dark ? 'dark' : 'light');
