import NetInfo from '@react-native-community/netinfo';

// What iPhones would find out by asking a foreign address every minute is of no use here.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** Whether a network connection is up; null while the device can't tell. It does not ask the back end. */
export const InternetCheck = async () => (await NetInfo.fetch()).isConnected;
