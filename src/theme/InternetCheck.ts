import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { Platform } from 'react-native';

// What iPhones would find out by asking a foreign address every minute is of no use here.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** An Android that was not told of its line yet says "not connected, unknown" also when it is up: the request itself finds out. */
export const isOnline = ({ type, isConnected }: NetInfoState) => (Platform.OS === 'android' && type === 'unknown') || isConnected;

/** Whether a network connection is up; null while the device can't tell. It does not ask the back end. */
export const InternetCheck = async () => isOnline(await NetInfo.fetch());
