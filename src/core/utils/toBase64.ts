/** Bytes as base64 text. Taken in pieces: a function takes only so many arguments. */
export function toBase64(bytes: ArrayBuffer | Uint8Array) {
  const view = new Uint8Array(bytes);
  let text = '';
  for (let at = 0; at < view.length; at += 8192) text += String.fromCharCode(...view.subarray(at, at + 8192));
  return btoa(text);
}
