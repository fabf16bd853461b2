import { PermissionsAndroid, Platform, type Permission, type Rationale } from 'react-native';

/** Asks the client for an Android permission. Other systems ask by themselves, at first use. */
export const requestPermission = async (name: string, rationale?: Rationale) =>
  Platform.OS !== 'android' || (await PermissionsAndroid.request(name as Permission, rationale)) === PermissionsAndroid.RESULTS.GRANTED;
