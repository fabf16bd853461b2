import { joined } from '../utils/texts';
/** The browser's own dialog, with a message and one button. */
export const showAlert = (title: string, message?: string) => window.alert(joined([title, message], '\n\n'));
