/*
 * Checks the assembled resources as a phone and as the browser get them. `kitOn` loads the modules
 * afresh on each call, once the platform is set, so that values fixed at load belong to that
 * platform. The imports above it bring in types only; a real one would load the kit before a
 * platform is chosen. The tests compare literal values, and also look at whether the application's
 * additions and a dark set leave the kit's own resources alone.
 */
import type { appResources as AppResources } from './appResources';
import type { createStyles as CreateStyles } from './createStyles';
import type { R as Resources } from './R';
import type { ThemeDark as Dark, ThemeDefault as Light } from './themeColorSets';

interface Kit {
  R: typeof Resources;
  appResources: typeof AppResources;
  createStyles: typeof CreateStyles;
  ThemeDark: typeof Dark;
  ThemeDefault: typeof Light;
}

/** The kit as it loads on a platform: some values are decided once, at that moment. */
function kitOn(os: 'android' | 'ios' | 'web'): Kit {
  // Filled from within the callback, whose result `isolateModules` does not hand back.
  const kit = {};
  jest.isolateModules(() => {
    // Required inside the isolated registry, so that the kit meets the same copy of the host that
    // is set up here.
    const { installHost, setPlatform } = require('@host/testing/host');
    installHost();
    setPlatform(os);
    // This has to come after `setPlatform`, since `ZNKUtil.isWeb()` is asked while these modules
    // load.
    for (const name of ['R', 'appResources', 'createStyles', 'themeColorSets']) {
      Object.assign(kit, require(`./${name}`));
    }
  });
  return kit as Kit;
}

test('hairlines, captions and the typeface differ between phones and the browser', () => {
  const phone = kitOn('android').R;
  const browser = kitOn('web').R;

  expect(phone.border.width.thin).toBe(0.5);
  // On a phone the caption spreads `false`, which adds no key, so there is no `lineHeight`.
  expect(phone.typography.captionTiny).toEqual({ fontSize: 12, fontWeight: '400' });
  expect(phone.KZTypography.fontFamily).toBe('Karvel');

  expect(browser.typography.captionTiny).toEqual({
    fontSize: 12,
    lineHeight: 12,
    fontWeight: '400',
  });
  expect(browser.KZTypography.titleSmall.fontFamily).toMatch(/^Karvel, -apple-system, /);
});

test('an alpha step appends its digits to a colour, and alone is the opacity itself', () => {
  const { color, opacity } = kitOn('ios').R;
  // Each step is called both ways. For `obscure`, 255 * 0.65 = 165.75 rounds to 166, which is
  // 'a6'.
  const steps = Object.entries(opacity).map(([name, step]) => [name, step(), step('#FFFFFF')]);
  expect(steps).toEqual([
    ['opaque', 0.8, '#FFFFFFcc'],
    ['obscure', 0.65, '#FFFFFFa6'],
    ['translucent', 0.5, '#FFFFFF80'],
    ['washedOut', 0.4, '#FFFFFF66'],
    ['seeThrough', 0.2, '#FFFFFF33'],
    ['clear', 0.15, '#FFFFFF26'],
  ]);
  expect(opacity.obscure('')).toBe(0.65);
  // `overlay` is a getter in the tokens; the spread into the colour set has run it and left a
  // plain value, or `value` would be undefined here.
  expect(Object.getOwnPropertyDescriptor(color, 'overlay')?.value).toBe('#03121A');
});

test('the application adds to the resources of the kit and leaves those alone', () => {
  const { appResources, R, ThemeDefault } = kitOn('ios');
  // `appResources` is loaded by now, so this shows that its merge wrote into fresh records and not
  // into `R`.
  expect(R.color).toEqual(ThemeDefault);
  expect(R.typography.uiBaseline).not.toHaveProperty('color');

  expect(appResources.color).toMatchObject({ uiLightPrimary: '#FFFFFF', border: '#F2F3F3' });
  expect(appResources.typography).toMatchObject({
    microLabel: { fontSize: 11, fontWeight: '600', color: '#03121A' },
    uiBaseline: { fontSize: 16, lineHeight: 24, fontWeight: '400', color: '#03121A' },
    uiSmall: { fontSize: 14, lineHeight: 20, fontWeight: '400', color: '#687176' },
    title1: R.typography.title1,
  });
  expect(appResources.opacity.clear('#FFFFFF')).toBe('#FFFFFF26');
  // Equal because the added colours touch neither `lightPrimary` nor `lightNeutral`, the two that
  // `createStyles` reads.
  expect(appResources.styles).toEqual(R.style);
});

test('only the floating button follows the colours that its presets are made from', () => {
  const { createStyles, R, ThemeDark } = kitOn('ios');
  const { buttonFloating, ...others } = createStyles(ThemeDark);
  expect(buttonFloating.buttonColors).toEqual({
    active: '#03121A',
    pressed: '#03121A',
    disabled: '#354148',
  });
  // With the floating button of the light set put back, the dark presets must equal the light
  // ones, so no other preset took a colour from the argument.
  expect(R.style).toEqual({ ...others, buttonFloating: R.style.buttonFloating });

  expect(R.style.buttonText.containerStyle).toEqual({
    paddingVertical: 8,
    paddingHorizontal: 0,
    borderRadius: 0,
  });
  // 255 * 0.8 = 204, which is 'cc', behind the disabled '#687176'.
  expect(R.style.buttonOutlineWhite.borderColors.disabled).toBe('#687176cc');
  expect(R.style.buttonCircularOutlineBlack.containerStyle).toEqual({
    paddingVertical: 7,
    paddingHorizontal: 11,
    borderWidth: 1,
    borderRadius: 24,
  });
});
