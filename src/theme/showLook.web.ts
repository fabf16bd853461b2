/** The browser's own parts (calendars, scroll bars, the ground below the app) follow the app's look. */
export const showLook = (dark: boolean) => {
  document.documentElement.style.colorScheme = dark ? 'dark' : 'light';
};
