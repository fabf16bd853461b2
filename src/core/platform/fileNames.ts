/** Android opens no file with one of these signs in its name. */
const PLAIN = new Map([
  ['[', '('],
  [']', ')'],
  ['|', '-'],
  ['^', '-'],
]);

/**
 * The name under which the device keeps a file from outside: the last segment of what the back end calls it, so that
 * no file lands in another folder.
 */
export function fileName(path: string) {
  const name = path
    .split(/[/\\]/)
    .at(-1)!
    .trim()
    .replace(/[[\]|^]/g, sign => PLAIN.get(sign)!);
  if (['', '.', '..'].includes(name)) throw new Error('The file has no name');
  return name;
}

const TYPES = new Map([
  ['pdf', 'application/pdf'],
  ['xls', 'application/vnd.ms-excel'],
  ['xlsx', 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet'],
  ['docx', 'application/vnd.openxmlformats-officedocument.wordprocessingml.document'],
  ['jpg', 'image/jpeg'],
  ['jpeg', 'image/jpeg'],
  ['png', 'image/png'],
  ['gif', 'image/gif'],
  ['mp4', 'video/mp4'],
]);

export const fileType = (name: string) => TYPES.get(name.split('.').at(-1)!.toLowerCase()) ?? 'application/octet-stream';

/** Back ends name files with blanks and other signs in their addresses; what is already encoded stays as it is. */
export const fileAddress = (address: string) => encodeURI(address).replace(/%25(?=[\da-f]{2})/gi, '%');
