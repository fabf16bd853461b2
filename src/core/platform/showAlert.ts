import { Alert } from 'react-native';

/** The system's own dialog, with a message and one button. */
export const showAlert = (title: string, message?: string) => Alert.alert(title, message);
