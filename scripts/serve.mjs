// Serves the built browser app together with a fresh local cloud, both on free ports.
import { globSync, readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join } from 'node:path';
import { brotliCompressSync, constants, gzipSync } from 'node:zlib';
import { buildWeb } from './build.mjs';
import { startCloud } from './cloud.mjs';

const types = {
  '.css': 'text/css',
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.webp': 'image/webp',
  '.wasm': 'application/wasm',
};
const alreadyCompressed = new Set(['.png', '.jpg', '.webp', '.woff2', '.mp4']);
const namedByContent = /[-.][0-9a-f]{32}[./]/;

const encodings = {
  br: (bytes) => brotliCompressSync(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
  gzip: (bytes) => gzipSync(bytes),
};

/** Reads all files into memory, so that a later build doesn't change what is being served. */
function readFiles(folder, change) {
  const names = globSync('**/*', { cwd: folder, withFileTypes: true }).filter((entry) => entry.isFile());
  return new Map(
    names.map((entry) => {
      const path = join(entry.parentPath, entry.name);
      const name = path.slice(folder.length).replaceAll('\\', '/');
      return [name, { bytes: change(name, readFileSync(path)), encoded: {} }];
    }),
  );
}

function pathOf(request) {
  try {
    return decodeURIComponent(new URL(request.url, 'http://localhost').pathname);
  } catch {
    return undefined;
  }
}

/**
 * A static server as any host of the app would be: compression and caching.
 * Compressing takes many times as long as sending the files to a browser on the same machine.
 */
export async function serveFolder(folder, { change = (_name, bytes) => bytes, isCompressed = true } = {}) {
  const files = readFiles(folder, change);
  const server = createServer((request, response) => {
    const path = pathOf(request);
    if (path === undefined) return void response.writeHead(400).end();
    // All paths without a file belong to the app, which handles them itself.
    const name = files.has(path) || extname(path) ? path : '/index.html';
    const file = files.get(name);
    if (!file) return void response.writeHead(404).end();

    const type = extname(name);
    const accepted = request.headers['accept-encoding'] ?? '';
    const mayCompress = isCompressed && !alreadyCompressed.has(type);
    const encoding = mayCompress ? Object.keys(encodings).find((e) => accepted.includes(e)) : undefined;
    if (encoding) file.encoded[encoding] ??= encodings[encoding](file.bytes);
    response.writeHead(200, {
      'Content-Type': types[type] ?? 'application/octet-stream',
      'Cache-Control': namedByContent.test(name) ? 'public, max-age=31536000, immutable' : 'no-cache',
      Vary: 'Accept-Encoding',
      ...(encoding && { 'Content-Encoding': encoding }),
    });
    response.end(encoding ? file.encoded[encoding] : file.bytes);
  });
  await new Promise((resolve) => server.listen(0, '127.0.0.1', resolve));
  return { url: `http://127.0.0.1:${server.address().port}`, close: () => server.close() };
}

/** The app as it was last built and a cloud of its own, for people, browser tests and measurements. */
export async function serveApp() {
  const { cloud, email, password, close } = await startCloud();
  const nameTheCloud = `<script>KUV_CLOUD_URL = ${JSON.stringify(cloud)}</script>`;
  const pages = await serveFolder(join(import.meta.dirname, '../dist/web'), {
    change: (name, bytes) =>
      name === '/index.html' ? Buffer.from(bytes.toString().replace('<head>', `<head>${nameTheCloud}`)) : bytes,
  });
  return {
    app: pages.url,
    cloud,
    email,
    password,
    close() {
      pages.close();
      close();
    },
  };
}

if (import.meta.main) {
  await buildWeb();
  const { close: _close, ...addresses } = await serveApp();
  console.log(JSON.stringify(addresses));
}
