/*
 * Checks that an id full of quotes, script tags and a line separator stays plain text in the page.
 */
import { videoPlayerPage } from './videoPlayerPage';

test('an id can neither end the script nor its own text', () => {
  const id = '"); alert(1); //</script><script>alert(2)</script>\u2028';
  const page = videoPlayerPage(id);

  // The player's own script is made with `createElement`, so only the inline tag matches.
  expect(page.match(/<script/g)).toHaveLength(1);
  const written = /videoId: (".*"),/.exec(page)?.[1] ?? '';
  expect(JSON.parse(written)).toBe(id);
});
