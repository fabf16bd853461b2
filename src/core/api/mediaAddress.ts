import { IMAGES_PATH } from './addresses';

/** Where the content service keeps a picture, a video or a document. */
export const mediaAddress = (file?: string | null) => (file ? IMAGES_PATH.KC_MEDIA + file : undefined);
