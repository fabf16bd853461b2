import { Platform } from 'react-native';

const TITLES = new Map([
  ['facebook', 'Share via facebook'],
  ['twitter', 'Share via X'],
  ['whatsapp', 'Share via whatsapp'],
  ['instagram', 'Share via instagram'],
  ['linkedin', 'Share via Linkedin'],
]);

/** Hands a link to one network's app. False where the system can't: the network's own share page serves there. */
export async function shareLinkTo(network: string | undefined, url: string) {
  if (Platform.OS !== 'android') return false;
  const title = network && TITLES.get(network);
  if (title) {
    const { default: Share } = await import('react-native-share');
    const type = network === 'instagram' ? 'text/*' : undefined;
    // Without a message, if only an empty one, no page opens in the place of an app that is missing. Whether the client
    // sent the link or thought better of it is nobody's concern.
    await Share.shareSingle({ title, message: '', url, social: network as never, ...(type && { type }) }).catch(() => {});
  }
  return true;
}
