import { existsSync, readFileSync, statSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { gzipSync } from 'node:zlib';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css',
  '.json': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.gif': 'image/gif',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.woff2': 'font/woff2',
  '.ttf': 'font/ttf',
  '.pdf': 'application/pdf',
  '.mp4': 'video/mp4',
  '.map': 'application/json',
};
const COMPRESSED = ['.html', '.js', '.css', '.json', '.svg', '.map', '.ttf'];

const ready = new Map<string, Buffer>();

/** Sends a file of the folder, compressed as a real server would, if there is one of that name. */
export function sendFile(folder: string, path: string, response: ServerResponse) {
  const name = join(folder, normalize(`/${path}`));
  if (!existsSync(name) || !statSync(name).isFile()) return false;
  const type = extname(name);
  const compressed = COMPRESSED.includes(type);
  const key = `${name} ${statSync(name).mtimeMs}`;
  if (!ready.has(key)) ready.set(key, compressed ? gzipSync(readFileSync(name)) : readFileSync(name));
  const bytes = ready.get(key)!;
  const lasting = path.startsWith('_expo/') || path.startsWith('assets/');
  response.writeHead(200, {
    'Content-Type': TYPES[type] ?? 'application/octet-stream',
    'Content-Length': String(bytes.length),
    'Cache-Control': lasting ? 'max-age=31536000, immutable' : 'no-cache',
    ...(compressed && { 'Content-Encoding': 'gzip' }),
  });
  response.end(bytes);
  return true;
}
