import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import path from 'node:path';
import { servePage } from './pageServer.mjs';

const built = path.resolve(import.meta.dirname, '../dist/web');

/** Serves the page with the packages as they were built. Resolves with the server and its address. */
export async function startPackageServer() {
  const server = createServer((request, response) =>
    servePage(request, response, async () => {
      const { pathname } = new URL(request.url, 'http://localhost');
      const file = path.posix.normalize(pathname).replace(/^\/packages/, '');
      try {
        response.end(await readFile(path.join(built, file)));
      } catch {
        response.writeHead(404).end(`There is no ${file}. "npm run build" makes the packages.`);
      }
    }),
  );
  await new Promise((resolve) => server.listen(0, '127.0.0.1', resolve));
  return { server, address: `http://127.0.0.1:${server.address().port}` };
}
