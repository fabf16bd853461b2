import { File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import { fileAddress, fileName, fileType } from './fileNames';
import { NotAllowed } from './NotAllowed';
import { noViewer } from './noViewer';
import { requestPermission } from './permission';

/** The bytes of a file, or their base64 text. */
export type FileContent = string | ArrayBuffer;

const isAndroid = Platform.OS === 'android';
/** Up to Android 9 an app asks before it writes into the public folders. */
const asksToSave = isAndroid && Number(Platform.Version) < 29;

const write = async (file: File, content: FileContent) =>
  typeof content === 'string' ? file.write(content, { encoding: 'base64' }) : file.write(new Uint8Array(content));

/**
 * Where a client finds a file again: the public Downloads on Android, the app's documents on iOS. Android lets no app
 * write there directly, so the file is copied from the cache, and opened and shared from it.
 */
const wanted = (name: string) => new File(isAndroid ? Paths.cache : Paths.document, fileName(name));

/** Where the client doesn't look, until the system needs the room. */
const passing = (name: string) => new File(Paths.cache, fileName(name));

async function publish(file: File) {
  if (asksToSave && !(await requestPermission('android.permission.WRITE_EXTERNAL_STORAGE'))) {
    throw new NotAllowed('Allow the app to save files, and try again.');
  }
  if (isAndroid) {
    const { default: BlobUtil } = await import('react-native-blob-util');
    const path = decodeURIComponent(new URL(file.uri).pathname);
    // There `copyToMediaStore` would leave an empty file.
    if (asksToSave) await BlobUtil.fs.cp(path, `${BlobUtil.fs.dirs.LegacyDownloadDir}/${file.name}`);
    else
      await BlobUtil.MediaCollection.copyToMediaStore(
        { name: file.name, parentFolder: '', mimeType: fileType(file.name) },
        'Download',
        path,
      );
  }
  return file.uri;
}

/** Keeps a file where the client finds it. Gives its address, which `openFile` and `shareFile` take. */
export async function saveFile(name: string, content: FileContent) {
  const file = wanted(name);
  await write(file, content);
  return publish(file);
}

/** Keeps a file that only the app itself needs, and soon. Gives its address. */
export async function writeFile(name: string, content: FileContent) {
  const file = passing(name);
  await write(file, content);
  return file.uri;
}

/** Keeps a file that came with the app (`require('./letter.pdf')`) where the client finds it. */
export async function saveAsset(asset: number, name: string) {
  const { Asset } = await import('expo-asset');
  const { localUri } = await Asset.fromModule(asset).downloadAsync();
  return saveFile(name, await new File(localUri!).arrayBuffer());
}

/** Fetches a file to where the client finds it. iOS, which has no place that everybody knows, shows it at once. */
export async function downloadFile(address: string, name: string) {
  const file = await File.downloadFileAsync(fileAddress(address), wanted(name), { idempotent: true });
  const uri = await publish(file);
  if (!isAndroid) await openFile(uri).catch(() => {});
  return uri;
}

/** Shows a file in the system's viewer. Rejects when nothing on the device opens it. */
export function openFile(uri: string) {
  const file = new File(uri);
  // Android finds no type by itself in a name with a blank.
  return file.preview({ mimeType: fileType(file.name) });
}

/** Fetches a file and shows it in the system's viewer, without handing it to the client's own folders. */
export async function viewFile(address: string, name: string) {
  const { uri } = await File.downloadFileAsync(fileAddress(address), passing(name), { idempotent: true });
  await openFile(uri).catch(noViewer);
}

export async function shareFile(uri: string, { title, type }: { title: string; name: string; type: string }) {
  const { default: Share } = await import('react-native-share');
  await Share.open({ url: uri, title, type, failOnCancel: false });
}

/** Adds a file to a form that is sent to the back end. */
export async function attachFile(form: FormData, field: string, { uri, name, type }: { uri: string; name: string; type: string }) {
  const file = new File(uri);
  form.append(field, { name, type, bytes: () => file.bytes() } as unknown as Blob);
}
