import { removePicture, writePicture } from './temporaryPicture';

/** Makes a JPEG that fits into a box, in its own proportions. Takes and gives base64; `quality` goes from 0 to 100. */
export async function shrinkPicture(base64: string, quality: number, width: number, height: number) {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const written = [await writePicture(base64)];
  try {
    const picture = await ImageManipulator.manipulate(written[0]).renderAsync();
    const share = Math.min(1, width / picture.width, height / picture.height);
    const size = { width: Math.max(1, Math.round(picture.width * share)), height: Math.max(1, Math.round(picture.height * share)) };
    const smaller = await ImageManipulator.manipulate(picture).resize(size).renderAsync();
    const saved = await smaller.saveAsync({ format: SaveFormat.JPEG, compress: quality / 100, base64: true });
    written.push(saved.uri);
    return saved.base64 ?? '';
  } finally {
    written.forEach(removePicture);
  }
}
