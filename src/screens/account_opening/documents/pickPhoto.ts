import { pickPicture } from '../../../core/platform/pick';
import { i18Key, i18n } from '../../../i18n';
import { Popup } from '../../../theme/Popup';

const TYPES = ['image/jpg', 'image/jpeg', 'image/png'];
/** Large enough to read a cheque by. */
const SIZE = { width: 1600, height: 1600, quality: 0.8 };

/** Lets the client choose a photo of a document, and makes it small enough to send. */
export async function pickPhoto() {
  const photo = await pickPicture(SIZE).catch(() => null); // not a picture at all
  if (photo && TYPES.includes(photo.type)) return { ...photo, name: `photo_${Date.now()}.jpg` };
  if (photo !== undefined) Popup.error(i18n.t(i18Key.VALIDATIONS.SIGNATURE_IMAGE));
  return undefined;
}
