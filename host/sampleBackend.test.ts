/*
 * Checks how the sample backend picks an answer, what it remembers and how it reads a request.
 * Most tests use a small table of files in place of the real folder; the last one goes through the
 * real reader.
 */
import { type SampleRequest, sample } from './sample';
import { createSampleBackend } from './sampleBackend';
import { readSampleFile } from './sampleFiles';

/**
 * Echoes the request so that a test can see what a sample was given. `read` is left out because a
 * function has no place in JSON.
 */
const tell = sample(({ read: _, memory, ...request }) => {
  memory.asked = Number(memory.asked ?? 0) + 1;
  return { ...request, memory };
});

const files: Record<string, unknown> = {
  '/trip/v2/places': { from: 'everybody' },
  '/customers/frequent/trip/v2/places': { from: 'a customer' },
  '/trip/v2/tell': tell,
  '/trip/v2/any': tell,
  '/trip/v2/refuse': () => 403,
  '/trip/v2/plans': sample(({ data, read }) => read(String(data.product))),
  '/trip/v2/plans/FLIGHT': { plan: 'flight' },
};

/**
 * Each call makes a backend of its own, with fresh counts and memory. The `th-th` in the address
 * is absent from the table's paths and gives the country TH.
 */
const openPage = () => {
  const answer = createSampleBackend((file) => files[file]);
  return (path: string, request: object = {}) => {
    const { status, body } = answer({ address: `/trip/th-th/v2/${path}`, ...request });
    // A success gives the parsed body, a refusal the bare status.
    return status === 200 ? JSON.parse(body) : status;
  };
};
const carrying = (data: object) => ({ body: JSON.stringify({ data }) });

test('the nearest sample answers: the customer’s own, the exact one, the one for any path', () => {
  const ask = openPage();
  expect(ask('places')).toEqual({ from: 'everybody' });
  expect(ask('places', { customer: 'frequent' })).toEqual({ from: 'a customer' });
  expect(ask('tell', { customer: 'frequent' })).toMatchObject({ rest: '', customer: 'frequent' });
  expect(ask('deeper/down')).toMatchObject({ rest: 'deeper/down', country: 'TH' });
  expect(ask('refuse')).toBe(403);
  expect(ask('plans', carrying({ product: 'FLIGHT' }))).toEqual({ plan: 'flight' });
  // `read` finds no file for BOAT, so the sample gives undefined, which becomes 404.
  expect(ask('plans', carrying({ product: 'BOAT' }))).toBe(404);
});

test('a page’s requests are counted by address, and remembered apart from another page’s', () => {
  const ask = openPage();
  const timesAndMemory = ({ times, memory }: SampleRequest) => [times, memory.asked];
  // `other` is a new address, so its count starts at 0, yet it raises the shared memory to 3. The
  // last `tell` has been asked twice before and finds 4.
  expect(['tell', 'tell', 'other', 'tell'].map((path) => timesAndMemory(ask(path)))).toEqual([
    [0, 1],
    [1, 2],
    [0, 3],
    [2, 4],
  ]);
  expect(timesAndMemory(openPage()('tell'))).toEqual([0, 1]);
});

test('what was sent is read from a text, a header or a form with files', () => {
  const ask = openPage();
  const form = new FormData();
  const photo = { uri: 'file:///a.jpg', name: 'a.jpg', type: 'image/jpeg' };
  form.append('photo', photo as unknown as string);
  form.append('note', 'wet');
  // The fields of this JSON part and the plain text field `note` end up in one `data`, while the
  // photo goes to `files`.
  form.append('main-request', JSON.stringify({ data: { claim: 7 } }));
  const record = encodeURIComponent(carrying({ claim: 7 }).body);

  expect(ask('tell', carrying({ claim: 7 })).data).toEqual({ claim: 7 });
  expect(ask('tell', { record }).data).toEqual({ claim: 7 });
  expect(ask('tell', { body: form })).toMatchObject({
    data: { claim: 7, note: 'wet' },
    files: [{ field: 'photo', name: 'a.jpg', type: 'image/jpeg' }],
  });
});

test('no request reads a file outside the samples', () => {
  const answer = createSampleBackend(readSampleFile);
  const relatedTo = (productType: string) => ({
    address: '/cx/en-id/v2/helpCenter/getArticlesRelated',
    ...carrying({ productType }),
  });
  // Shows first that a plain product type finds its file, so the 404 below comes from the path and
  // not from a wrong address.
  expect(answer(relatedTo('FLIGHT')).status).toBe(200);
  expect(answer(relatedTo('../../../../../../package')).status).toBe(404);
  // The customer's name becomes a part of the path too, so it is tried as well.
  expect(answer({ address: '/package', customer: '../../..' }).status).toBe(404);
});
