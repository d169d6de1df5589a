/*
 * Checks which addresses yield a video id: a missing `v`, plain http or another host gives
 * undefined.
 */
import { getYoutubeVideoId } from './merchandisingHelpers';

test.each([
  ['https://www.youtube.com/watch?list=bali&v=lake-1', 'lake-1'],
  ['https://www.youtube.com/watch?list=bali', undefined],
  ['https://youtu.be/lake-1?t=30', 'lake-1'],
  ['http://youtu.be/lake-1', undefined],
  ['https://quorvanta.com/watch?v=lake-1', undefined],
])('%s shows %s', (url, id) => {
  expect(getYoutubeVideoId(url)).toBe(id);
});
