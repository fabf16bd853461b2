/** The browser's own dialog, with a message and one button. */
export const showAlert = (title: string, message?: string) => window.alert([title, message].filter(Boolean).join('\n\n'));
