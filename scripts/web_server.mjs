// Serves a built browser app the way a content network would: compressed, and cached by name.
import { createReadStream, existsSync, readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { pathToFileURL } from 'node:url';
import { gzipSync } from 'node:zlib';
import { ports } from './machine.mjs';
import { webFolder } from './web_build.mjs';

const types = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};
const compressible = new Set(['.html', '.js', '.css', '.json', '.svg', '.ttf']);

/** The path as a file's name would be written; nothing when it is not written correctly. */
function readPath({ url }) {
  try {
    return normalize(decodeURIComponent(new URL(`http://localhost${url}`).pathname));
  } catch {
    return undefined;
  }
}

/** Serves to this machine only; port 0 takes any free one. */
export function serveWeb(folder, port) {
  const compressed = new Map();
  const compressNamed = (file) => {
    if (!compressed.has(file)) compressed.set(file, gzipSync(readFileSync(file)));
    return compressed.get(file);
  };
  const server = createServer((request, response) => {
    const path = readPath(request);
    const asked = join(folder, path ?? '');
    const isFile = existsSync(asked) && statSync(asked).isFile();
    // Every address of the app itself is answered by its one page, once that has been built.
    const page = join(folder, 'index.html');
    if (!isFile && (path === undefined || extname(path) || !existsSync(page))) {
      response.writeHead(404, { 'Cache-Control': 'no-cache' }).end();
      return;
    }
    const file = isFile ? asked : page;
    const kind = extname(file);
    const named = isFile && path.startsWith('/_expo/');
    response.setHeader('Content-Type', types[kind] ?? 'application/octet-stream');
    response.setHeader('Cache-Control', named ? 'public, max-age=31536000, immutable' : 'no-cache');
    if (compressible.has(kind) && /\bgzip\b/.test(request.headers['accept-encoding'] ?? '')) {
      response.setHeader('Content-Encoding', 'gzip');
      // Only what has its content in its name stays the same when the app is built again.
      response.end(named ? compressNamed(file) : gzipSync(readFileSync(file)));
    } else {
      createReadStream(file).pipe(response);
    }
  });
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', () =>
      resolve({
        address: `http://localhost:${server.address().port}`,
        close: () => server.close().closeAllConnections(),
      }),
    );
  });
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  const { address } = await serveWeb(webFolder, Number(process.argv[2] ?? ports.app));
  console.log(`\nTavolen is at ${address}\n`);
}
