/*
 * Answers HTTP requests from one folder on disk. Where no file matches, index.html is sent
 * instead, so a reload at an address that only the app's own router knows still brings the app.
 * The caller starts and closes the server.
 */
import { existsSync, readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ttf': 'font/ttf',
  '.ico': 'image/x-icon',
  '.wav': 'audio/wav',
  '.wasm': 'application/wasm',
};

/** Serves a browser build: its files, and its page for every other address. */
export function serveFolder(folder: string) {
  return createServer((request, response) => {
    const path = decodeURIComponent((request.url ?? '/').split('?')[0]);
    const file = join(folder, normalize(path));
    const isFile = existsSync(file) && statSync(file).isFile();
    const served = isFile ? file : join(folder, 'index.html');
    // The type follows the file that is sent, not the address: /orders/5 without such a file gets
    // index.html and so text/html.
    response.writeHead(200, { 'content-type': TYPES[extname(served)] ?? 'application/octet-stream' });
    response.end(readFileSync(served));
  });
}
