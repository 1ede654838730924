import { createReadStream } from 'node:fs';
import { readFile, stat } from 'node:fs/promises';
import { createServer, type Server } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { createGzip } from 'node:zlib';
import { forwardToBackend } from './forward.cjs';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.ico': 'image/x-icon',
  '.svg': 'image/svg+xml',
};

function pathOf(address: string): string | null {
  try {
    // Decoding comes before normalizing, so that an encoded slash counts as well: `/a/..%2Fb.js`
    // becomes `/b.js`. A broken escape such as `/%E0` throws and ends as null.
    return normalize(decodeURIComponent(new URL(address, 'http://localhost').pathname));
  } catch {
    return null;
  }
}

/** Serves a web build. Addresses that name no file get the page itself: the app knows its own addresses. */
export async function serveBuild(folder: string, port: number, backendPort: number): Promise<Server> {
  const page = await readFile(join(folder, 'index.html'));
  const forward = forwardToBackend(backendPort);
  const server = createServer((request, response) =>
    forward(request, response, async () => {
      const path = pathOf(request.url ?? '/');
      if (path === null) return response.writeHead(400).end('This address is malformed.');
      const file = join(folder, path);
      const type = types[extname(path)];
      const isFile =
        type && file.startsWith(normalize(folder)) && (await stat(file).catch(() => null))?.isFile();
      // The extension decides: `/gone.js` gets an empty 404 rather than HTML in place of a script,
      // while `/settings` has no known type and gets the page.
      if (!isFile) {
        response.writeHead(type ? 404 : 200, { 'content-type': 'text/html; charset=utf-8' });
        return response.end(type ? '' : page);
      }
      // 31536000 seconds are 365 days in which a browser needn't ask again, so a changed file
      // under `/_expo/` needs a new name.
      const headers = {
        'content-type': type,
        'cache-control': path.startsWith('/_expo/') ? 'public, max-age=31536000, immutable' : 'no-cache',
      };
      if (!/gzip/.test(String(request.headers['accept-encoding']))) {
        response.writeHead(200, headers);
        return createReadStream(file).pipe(response);
      }
      response.writeHead(200, { ...headers, 'content-encoding': 'gzip' });
      createReadStream(file).pipe(createGzip()).pipe(response);
    }),
  );
  await new Promise<void>((resolve) => server.listen(port, '127.0.0.1', resolve));
  return server;
}
