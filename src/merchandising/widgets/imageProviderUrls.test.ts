/*
 * Checks how a drawn size and a query become the address of a picture, for imgix, for ImageKit and
 * for a host that is neither, and then the larger copies listed for sharper screens.
 */
import { getContentProviderImageUrl, getImageKitUrlV2 } from './imageProviderUrls';

const KIT = 'https://ik.imagekit.io/q/a.jpg';
const IMGIX = 'https://q.imgix.net/a.jpg';

// For imgix a query replaces the drawn size entirely, while for ImageKit it overrides side by
// side: a w of 64 leaves the drawn height of 32. A size of 0 adds nothing. Existing ImageKit
// transforms are kept, but move behind the other parameters.
test.each`
  address                              | size                | query                        | src
  ${IMGIX}                             | ${[300, 200]}       | ${undefined}                 | ${`${IMGIX}?h=200&w=300`}
  ${`${IMGIX}?fit=max`}                | ${[300, undefined]} | ${undefined}                 | ${`${IMGIX}?fit=max&w=300`}
  ${IMGIX}                             | ${[300, 200]}       | ${{ auto: 'format' }}        | ${`${IMGIX}?auto=format`}
  ${IMGIX}                             | ${[0, undefined]}   | ${undefined}                 | ${IMGIX}
  ${`${KIT}?tr=w-300,q-80&v=2`}        | ${[600, undefined]} | ${undefined}                 | ${`${KIT}?v=2&tr=w-600,q-80`}
  ${KIT}                               | ${[32, 32]}         | ${{ 'cm-pad_resize': true }} | ${`${KIT}?tr=cm-pad_resize,w-32,h-32`}
  ${KIT}                               | ${[32, 32]}         | ${{ w: 64 }}                 | ${`${KIT}?tr=w-64,h-32`}
  ${'https://img.quorvanta.com/a.jpg'} | ${[300, 200]}       | ${undefined}                 | ${'https://img.quorvanta.com/a.jpg'}
`('$address is asked for as $src', ({ address, size, query, src }) => {
  expect(getContentProviderImageUrl(address, '', size[0], size[1], query).src).toBe(src);
});

test('sharper screens find a larger copy', () => {
  expect(getContentProviderImageUrl(IMGIX, '', 300).srcSet).toBe(
    `${IMGIX}?w=300 1x, ${IMGIX}?w=300&dpr=2 2x, ${IMGIX}?w=300&dpr=3 3x`,
  );
  expect(getContentProviderImageUrl(KIT, '', 300).srcSet).toContain(`${KIT}?tr=dpr-2,w-300 2x`);
  // A density already in the address is replaced, not written twice.
  expect(getContentProviderImageUrl(`${KIT}?tr=dpr-1`).srcSet).toContain(`${KIT}?tr=dpr-3 3x`);
  // Null and the text "undefined" are skipped, so no empty tr parameter is left.
  expect(getImageKitUrlV2(KIT, { q: null, rt: 'undefined' })).toBe(KIT);
});
