import NetInfo from '@react-native-community/netinfo';

/** Whether a network connection is up; null while the device can't tell. It does not ask the back end. */
export const InternetCheck = async () => (await NetInfo.fetch()).isConnected;
