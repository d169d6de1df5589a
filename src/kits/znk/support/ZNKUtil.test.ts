import { setPlatform } from '@host/testing/host';
import { NativeModules } from 'react-native';
import { ColorConverter } from './ColorConverter';
import { ZNKUtil } from './ZNKUtil';

let mockInsets: { top: number; bottom: number } | undefined;
jest.mock('react-native-safe-area-context', () => ({
  get initialWindowMetrics() {
    return mockInsets ? { insets: mockInsets } : null;
  },
}));

test.each`
  os           | insets                     | statusBar | appBar | raw   | bottom | isIphoneX
  ${'ios'}     | ${{ top: 59, bottom: 34 }} | ${59}     | ${103} | ${59} | ${34}  | ${true}
  ${'ios'}     | ${{ top: 20, bottom: 0 }}  | ${20}     | ${64}  | ${20} | ${0}   | ${false}
  ${'android'} | ${{ top: 30, bottom: 48 }} | ${0}      | ${56}  | ${42} | ${0}   | ${false}
  ${'ios'}     | ${undefined}               | ${0}      | ${44}  | ${0}  | ${0}   | ${false}
  ${'web'}     | ${undefined}               | ${0}      | ${56}  | ${0}  | ${0}   | ${false}
`('$os with the insets $insets', ({ os, insets, ...metrics }) => {
  setPlatform(os);
  mockInsets = insets;
  expect({
    statusBar: ZNKUtil.getStatusBarHeight(),
    appBar: ZNKUtil.getAppBarHeight(),
    raw: ZNKUtil.getRawStatusBarHeight(),
    bottom: ZNKUtil.getBottomInsetHeight(),
    isIphoneX: ZNKUtil.isIphoneX(),
  }).toEqual(metrics);
});

test('an iPhone that has no window when the application starts is asked again until it has one', () => {
  setPlatform('ios');
  mockInsets = undefined;
  const getConstants = jest.fn(() => ({ initialWindowMetrics: null as object | null }));
  NativeModules.RNCSafeAreaContext = { getConstants };
  expect(ZNKUtil.getStatusBarHeight()).toBe(0);

  getConstants.mockReturnValue({ initialWindowMetrics: { insets: { top: 59, bottom: 34 } } });
  expect(ZNKUtil.getStatusBarHeight()).toBe(59);
  expect(ZNKUtil.getBottomInsetHeight()).toBe(34);
});

test.each([
  [undefined, true],
  [null, true],
  [{}, true],
  [[], true],
  ['', true],
  [{ a: undefined }, false],
  ['https://pictures.example/a.png', false],
])('%p is empty: %p', (value, isEmpty) => {
  expect(ZNKUtil.isObjectEmpty(value)).toBe(isEmpty);
  expect(ZNKUtil.isObjectNotNullUndefinedEmpty(value)).toBe(!isEmpty);
});

test.each([
  ['#FFFFFF00', 'rgba(255, 255, 255, 0)'],
  ['#0194f366', 'rgba(1, 148, 243, 0.4)'],
])('%s reads %s in a gradient', (hex, rgba) => {
  expect(ColorConverter.convertHexToRgba(hex)).toBe(rgba);
});
