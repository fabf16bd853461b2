/*
 * Shows the platform's activity indicator in its default size and colour.
 */
import { ActivityIndicator } from 'react-native';

export const Spinner = () => <ActivityIndicator />;
