/*
 * Patches one map at load and reads it under two languages, without patching again, because the
 * getters ask for the language at each read. The language is shared module state, so it goes back
 * to 'en' after each test.
 */
import { setLanguage } from '@/localisation/i18nFacade';
import { patchTypography } from './patchTypography';

afterEach(() => setLanguage('en'));

/**
 * Measured against 14 * 1.5 = 21, one line height is too low, one is high enough and one is
 * missing, which counts as 0.
 */
const styles = {
  low: { fontSize: 14, lineHeight: 20 },
  high: { fontSize: 14, lineHeight: 24 },
  free: { fontSize: 14, color: '#03121A' },
};
/**
 * The spread makes a map of its own, so the patch leaves `styles` plain for the comparisons.
 */
const typography = { ...styles, fontSize: { small: 14 }, fontFamily: 'Karvel' };
patchTypography(typography);

test('Vietnamese lines are never lower than one and a half times their letters', () => {
  const readBefore = typography.low;
  setLanguage('vi');
  expect(typography).toEqual({
    low: { fontSize: 14, lineHeight: 21 },
    high: { fontSize: 14, lineHeight: 24 },
    free: { fontSize: 14, lineHeight: 21, color: '#03121A' },
    fontSize: { small: 14 },
    fontFamily: 'Karvel',
  });
  // A style that was read earlier is a copy and does not follow the language.
  expect(readBefore).toEqual(styles.low);
});

test('another language keeps the styles as they are', () => {
  expect(typography).toEqual({ ...styles, fontSize: { small: 14 }, fontFamily: 'Karvel' });
  expect(typography.free).not.toHaveProperty('lineHeight');
  expect(typography.low).not.toBe(typography.low);
});
