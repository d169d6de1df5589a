import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { text } from 'node:stream/consumers';
import { setTimeout as pause } from 'node:timers/promises';
import { transformAsync } from '@babel/core';

const root = path.resolve(import.meta.dirname, '..');

const contentTypes = {
  '.css': 'text/css',
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.json': 'application/json',
};

/** Where the screens lead a browser that leaves them; the web site would be there. */
const webSitePages = new Set(['/', '/destination']);

/** What the page reads beside its modules: its looks and the sample descriptions. */
const pageFile = /^\/host\/.+\.(css|json)$/;

/** The page's own modules: browsers read them as they are, but for their types. */
const pageModule = /^\/(host\/.+|src\/platform\/requests\/backendHosts)$/;

async function readPageModule(address) {
  const file = path.join(root, address.replace(/(\.ts)?$/, '.ts'));
  const { code } = await transformAsync(await readFile(file, 'utf8'), {
    filename: file,
    babelrc: false,
    configFile: false,
    plugins: ['@babel/plugin-transform-typescript'],
  });
  return code;
}

/** The locale is a part of a production address, but the sample answers serve every locale. */
const localeInPath = /^(\/[^/]+)\/[a-z]{2}-[a-z]{2}(?=\/)/;

async function readSample(address, customer) {
  // A customer's own answer comes before the one that everybody gets.
  const places = customer ? [`customers/${path.basename(customer)}${address}`, address] : [address];
  for (const place of places) {
    try {
      return JSON.parse(await readFile(path.join(root, 'host/backend', `${place}.json`), 'utf8'));
    } catch (error) {
      if (error.code !== 'ENOENT') throw error;
    }
  }
  return undefined;
}

/** A sample may hold an answer for each value of a field that the request carries: {"$by": "type", …}. */
async function chooseAnswer(sample, request) {
  if (!sample?.$by) return sample;
  const { data } = JSON.parse(await text(request));
  return sample[data[sample.$by]];
}

async function answerBackend(request, response, address) {
  const {
    'x-backend-delay': delay,
    'x-backend-fail': fail,
    'x-backend-customer': customer,
  } = request.headers;
  if (delay) await pause(Number(delay));
  if (fail === 'offline') {
    response.destroy();
    return;
  }
  response.setHeader('content-type', contentTypes['.json']);
  if (fail) {
    response.writeHead(Number(fail)).end('{}');
    return;
  }
  const sample = address.replace(localeInPath, '$1');
  const answer = await chooseAnswer(await readSample(sample, customer), request);
  if (answer === undefined) {
    const message = `There is no sample answer host/backend${sample}.json for this request`;
    response.writeHead(404).end(JSON.stringify({ message }));
  } else {
    response.end(JSON.stringify(answer));
  }
}

/**
 * Answers what the page that opens a root needs: itself, its modules and the backend. What it doesn't know,
 * packages above all, is left to `next`.
 */
export async function servePage(request, response, next) {
  const { pathname } = new URL(request.url, 'http://localhost');
  const address = path.posix.normalize(decodeURIComponent(pathname));
  const send = (body, type) => response.writeHead(200, { 'content-type': type }).end(body);
  try {
    if (address.startsWith('/backend/')) {
      await answerBackend(request, response, address.slice('/backend'.length));
    } else if (webSitePages.has(address)) {
      send(await readFile(path.join(root, 'host/page/index.html')), contentTypes['.html']);
    } else if (pageFile.test(address)) {
      send(await readFile(path.join(root, address)), contentTypes[path.extname(address)]);
    } else if (pageModule.test(address)) {
      send(await readPageModule(address), contentTypes['.js']);
    } else {
      next();
    }
  } catch (error) {
    response.writeHead(500).end(String(error.stack));
  }
}
