import { fileAddress, fileName, fileType } from './fileNames';
import { openLink } from './links';

/** The bytes of a file, or their base64 text. */
export type FileContent = string | ArrayBuffer;

// A page has no folders: its files live in memory, under addresses that the browser gives them.
const downloaded = new Set<string>();

async function hold(name: string, content: FileContent | Blob) {
  const type = fileType(name);
  const bytes = typeof content === 'string' ? await (await fetch(`data:${type};base64,${content}`)).blob() : new Blob([content], { type });
  return URL.createObjectURL(bytes);
}

function download(uri: string, name: string) {
  const link = document.createElement('a');
  link.href = uri;
  link.download = name;
  link.click();
  downloaded.add(uri);
  return uri;
}

/** Hands a file to the browser's downloads. Gives its address, which `openFile` and `shareFile` take. */
export async function saveFile(name: string, content: FileContent | Blob) {
  const plain = fileName(name);
  return download(await hold(plain, content), plain);
}

/** Keeps a file that only the app itself needs. Gives its address. */
export const writeFile = async (name: string, content: FileContent) => hold(fileName(name), content);

async function read(address: string) {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`The file answered ${answer.status}`);
  return answer.blob();
}

/** Downloads a file that came with the app (`require('./letter.pdf')`). */
export async function saveAsset(asset: number, name: string) {
  const { Asset } = await import('expo-asset');
  return saveFile(name, await read(Asset.fromModule(asset).uri));
}

/** Fetches a file into the browser's downloads. */
export const downloadFile = async (address: string, name: string) => saveFile(name, await read(fileAddress(address)));

/** Shows a file in a tab of its own. What a browser can't show it would download a second time. */
export async function openFile(uri: string) {
  const { type } = await read(uri);
  if (type === 'application/pdf' || type.startsWith('image/')) await openLink(uri);
  else if (!downloaded.has(uri)) download(uri, '');
}

/** Shows a file from the network in a tab of its own. */
export const viewFile = (address: string, _name: string) => openLink(fileAddress(address));

/** The browser's share sheet; where it has none, the file is downloaded. */
export async function shareFile(uri: string, { title, name, type }: { title: string; name: string; type: string }) {
  const files = [new File([await read(uri)], name, { type })];
  if (navigator.canShare?.({ files })) await navigator.share({ title, files });
  else if (!downloaded.has(uri)) download(uri, name);
}

/** Adds a file to a form that is sent to the back end. */
export async function attachFile(form: FormData, field: string, { uri, name, type }: { uri: string; name: string; type: string }) {
  form.append(field, new File([await read(uri)], name, { type }));
}
