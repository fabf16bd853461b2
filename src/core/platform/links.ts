import { Linking, Platform } from 'react-native';

const isIOS = Platform.OS === 'ios';

/** Hands an address to the system, which opens the app or the page behind it. Rejects when nothing can. */
export const openLink = async (address: string) => void (await Linking.openURL(address));

/** Opens an address if something on the device can, and is silent otherwise. */
export const openIfPossible = (address: string) => openLink(address).catch(() => {});

/**
 * Opens a "mailto:" address. Gives what to tell the client when no composer opened. Android hides from an app which
 * others are installed, so it is not asked beforehand.
 */
export async function openMail(address: string): Promise<string | undefined> {
  try {
    await openLink(address);
    return undefined;
  } catch (error) {
    if (isIOS) return 'No email app found or not configured on this device.';
    return String(error).includes('No Activity found')
      ? 'Email client is not supported on this device.'
      : 'An unexpected error occurred while opening the email client.';
  }
}

/** iOS asks before it calls when the address says so. */
export const dialAddress = (number: string) => `${isIOS ? 'telprompt' : 'tel'}:${number}`;

export const mapAddress = (latitude: number, longitude: number, label: string) =>
  isIOS
    ? `maps:0,0?q=${encodeURIComponent(label)}@${latitude},${longitude}`
    : `geo:0,0?q=${latitude},${longitude}(${encodeURIComponent(label)})`;

/** The address of an app where the system opens apps by their scheme, else of its web page. */
export const appOrPage = (scheme: string, page: string) => (isIOS ? scheme : page);
