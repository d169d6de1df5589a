import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { buffer, text } from 'node:stream/consumers';
import { setTimeout as pause } from 'node:timers/promises';
import { createCompiler, forgetModules, requireTypeScript } from './typeScript.mjs';

const root = path.resolve(import.meta.dirname, '..');

const contentTypes = {
  '.css': 'text/css',
  '.html': 'text/html',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.webm': 'video/webm',
};

/** Where the screens lead a browser that leaves them; the web site would be there. */
const webSitePages = new Set(['/', '/destination']);

/** What the page reads beside its modules: its looks, and the descriptions, pictures and films of the samples. */
const pageFile = /^\/host\/.+\.(css|jpg|json|png|svg|webm)$/;

/** Browsers ask for films piece by piece. */
async function sendFile(request, response, address) {
  const content = await readFile(path.join(root, address)).catch(() => undefined);
  const headers = { 'content-type': contentTypes[path.extname(address)], 'accept-ranges': 'bytes' };
  const range = /^bytes=(\d+)-(\d*)$/.exec(request.headers.range);
  if (!content) {
    response.writeHead(404).end(`There is no ${address}`);
  } else if (range) {
    const [start, end] = [Number(range[1]), Number(range[2] || content.length - 1)];
    headers['content-range'] = `bytes ${start}-${end}/${content.length}`;
    response.writeHead(206, headers).end(content.subarray(start, end + 1));
  } else {
    response.writeHead(200, headers).end(content);
  }
}

/** The page's own modules: browsers read them as they are, but for their types. */
const pageModule = /^\/(host\/.+|src\/platform\/requests\/backendHosts)$/;

const compilePageModule = createCompiler({
  babelrc: false,
  configFile: false,
  plugins: ['@babel/plugin-transform-typescript'],
});

const { createSampleBackend } = requireTypeScript('host/sampleBackend.ts');

/** How many customers the backend remembers. One who was forgotten starts anew. */
const REMEMBERED_CUSTOMERS = 100;

const backends = new Map();

/** The backend as one customer of one page knows it. Those that asked last are remembered. */
function findBackend(page, customer = '') {
  const name = `${page}/${customer}`;
  const backend = backends.get(name) ?? createSampleBackend(readSample);
  backends.delete(name);
  backends.set(name, backend);
  if (backends.size > REMEMBERED_CUSTOMERS) backends.delete(backends.keys().next().value);
  return backend;
}

/** A sample may have changed since it was last read, or what it is made of. */
function readSample(name) {
  forgetModules('host');
  return requireTypeScript('host/sampleFiles.ts').readSampleFile(name);
}

/** A request's text, or the form of an upload. */
async function readBody(request) {
  const { 'content-type': type = '' } = request.headers;
  if (!type.startsWith('multipart/form-data')) return text(request);
  return new Response(await buffer(request), { headers: { 'content-type': type } }).formData();
}

async function answerBackend(request, response, address) {
  const {
    'x-backend-delay': delay,
    'x-backend-fail': fail,
    'x-backend-customer': customer,
    'x-backend-page': page,
    'x-request-record': record,
  } = request.headers;
  if (delay) await pause(Number(delay));
  if (fail === 'offline') {
    response.destroy();
    return;
  }
  const { status, body } = fail
    ? { status: Number(fail), body: '{}' }
    : findBackend(page, customer)({ address, body: await readBody(request), record, customer });
  response.writeHead(status, { 'content-type': contentTypes['.json'] }).end(body);
}

/**
 * Answers what the page that opens a root needs: itself, its modules and the backend. What it doesn't know,
 * packages above all, is left to `next`.
 */
export async function servePage(request, response, next) {
  const send = (body, type) => response.writeHead(200, { 'content-type': type }).end(body);
  try {
    const { pathname } = new URL(request.url, 'http://localhost');
    // Windows takes either slash for a step between folders.
    const address = path.posix.normalize(decodeURIComponent(pathname).replaceAll('\\', '/'));
    if (address.startsWith('/backend/')) {
      await answerBackend(request, response, address.slice('/backend'.length));
    } else if (webSitePages.has(address)) {
      send(await readFile(path.join(root, 'host/page/index.html')), contentTypes['.html']);
    } else if (pageFile.test(address)) {
      await sendFile(request, response, address);
    } else if (pageModule.test(address)) {
      send(
        compilePageModule(path.join(root, address.replace(/(\.ts)?$/, '.ts'))),
        contentTypes['.js'],
      );
    } else {
      next();
    }
  } catch (error) {
    response.writeHead(500).end(String(error.stack));
  }
}
