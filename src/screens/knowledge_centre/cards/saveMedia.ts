import { mediaAddress } from '../../../core/api/mediaAddress';
import { downloadFile } from '../../../core/platform/files';
import { Popup } from '../../../theme/Popup';

/** Keeps an item's video or document where the client finds it, and tells him how that goes. */
export async function saveMedia(file: string) {
  Popup.success('Downloading...');
  try {
    await downloadFile(mediaAddress(file)!, file);
    Popup.success('Downloaded Successfully');
  } catch {
    Popup.error('Download Failed');
  }
}
