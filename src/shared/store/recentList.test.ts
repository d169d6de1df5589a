import phoneStorage from '@react-native-async-storage/async-storage';
import { recentList } from './recentList';

const searches = recentList<string>({ key: 'searches', limit: 3 });

test('the newest entry comes first, and the oldest goes', async () => {
  for (const text of ['bali', 'tokyo', 'seoul']) searches.add(text);
  expect(await searches.add('bali')).toEqual(['bali', 'seoul', 'tokyo']);
  expect(await searches.add('Bali')).toEqual(['Bali', 'bali', 'seoul']);
  expect(await searches.shorten(1)).toEqual(['Bali']);
  expect(JSON.parse(String(await phoneStorage.getItem('searches')))).toEqual(['Bali']);
  expect(await searches.clear()).toEqual([]);
});

test('an entry that comes again stays as it was stored', async () => {
  const viewed = recentList<{ id: number; picture: string }>({
    key: 'viewed',
    identify: ({ id }) => id,
  });
  await viewed.add({ id: 1, picture: 'old' });
  await viewed.add({ id: 2, picture: 'b' });
  const [first, second] = await viewed.add({ id: 1, picture: 'new' });
  expect([first, second]).toEqual([
    { id: 1, picture: 'old' },
    { id: 2, picture: 'b' },
  ]);
});

test.each([
  ['damaged', '["bal'],
  ['no list', '{"0":"bali"}'],
  ['a list of nothing', '[null]'],
])('a stored text that is %s counts as empty', async (_case, text) => {
  await phoneStorage.setItem('searches', text);
  expect(await searches.add('tokyo')).toEqual(['tokyo']);
  expect(await searches.read()).toEqual(['tokyo']);
});

test.each([
  ['refuses', () => Promise.reject(new Error('disk'))],
  ['never answers', () => new Promise<never>(() => {})],
])('a storage that %s stops nobody', async (_case, answer) => {
  jest.spyOn(phoneStorage, 'getItem').mockImplementation(answer);
  jest.spyOn(phoneStorage, 'setItem').mockImplementation(answer);
  jest.useFakeTimers();
  const added = searches.add('tokyo');
  await jest.advanceTimersByTimeAsync(4000);
  jest.useRealTimers();
  expect(await added).toEqual(['tokyo']);
});
