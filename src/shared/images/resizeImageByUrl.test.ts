import { IMAGE_CDN_HOST, resizeImageByUrl } from './resizeImageByUrl';

const imgix = 'https://quorvanta.imgix.net/a.jpg';
const cdn = `https://${IMAGE_CDN_HOST}/b.jpg`;
const imageKit = 'https://ik.imagekit.io/c.jpg';

test.each([
  [undefined, `${imgix}?w=300`, `${cdn}_w=300`, `${imageKit}?tr=w-300`],
  [{ width: 30 }, `${imgix}?w=30`, `${cdn}_w=300`, `${imageKit}?tr=w-30`],
  [{ width: 500, height: 400 }, `${imgix}?w=500`, `${cdn}_w=500`, `${imageKit}?tr=w-500`],
  [{ width: 0, height: 187.5 }, `${imgix}?h=187.5`, `${cdn}_w=300`, `${imageKit}?tr=h-187.5`],
])('a picture of size %j', (size, ...addresses) => {
  expect([imgix, cdn, imageKit].map((url) => resizeImageByUrl(url, size))).toEqual(addresses);
});

test('an address keeps its query, and what no service scales stays as it is', () => {
  expect(resizeImageByUrl(`${cdn}?v=2?`)).toBe(`${cdn}_w=300?v=2?`);
  expect(resizeImageByUrl(`${cdn}_w=640`)).toBe(`${cdn}_w=640`);
  expect(resizeImageByUrl('https://example.com/d.jpg', { width: 30 })).toBe(
    'https://example.com/d.jpg',
  );
  expect(resizeImageByUrl(7)).toBe(7);
});
