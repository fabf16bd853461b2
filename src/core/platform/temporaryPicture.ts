import { File, Paths } from 'expo-file-system';
import { generateUUID } from '../utils/uuid';

/** Puts a picture where the image library reads it. Gives its address. */
export async function writePicture(base64: string) {
  const file = new File(Paths.cache, `temp_image_${Date.now()}_${generateUUID()}.jpg`);
  await file.write(base64, { encoding: 'base64' });
  return file.uri;
}

export function removePicture(uri: string) {
  try {
    new File(uri).delete();
  } catch {
    // The system empties the folder by itself.
  }
}
