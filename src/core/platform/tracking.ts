import { getTrackingPermissionsAsync, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';

/** The system asks the client once whether he may be recognised in other apps. */
export async function askToTrack() {
  await getTrackingPermissionsAsync();
  await requestTrackingPermissionsAsync();
}
