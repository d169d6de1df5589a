import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import type { ItemAttributes, ItemProperties } from '../MerchandisingSection';
import { FullBannerMobile } from './FullBannerMobile';

const show = (attributes: ItemAttributes, properties: ItemProperties = {}) =>
  render(
    <FullBannerMobile
      sectionId="banner"
      items={[{ id: 1, link: 'quorvanta://sale', attributes, style: { properties } }]}
    />,
  );

describe('the countdown of a picture', () => {
  beforeEach(() => jest.useFakeTimers({ now: 0 }));
  afterEach(() => jest.useRealTimers());

  const countdownLabel = ['a', 'b', 'c'];
  const countdownTimestamp = (((24 + 2) * 60 + 3) * 60 + 4) * 1000;

  test.each`
    given                                       | expected
    ${{ countdownLabel }}                       | ${'2 a 3 b 4 c'}
    ${{ countdownLabel, countdownType: 'DHM' }} | ${'1 a 2 b 3 c'}
    ${{ countdownLabel: ['a', 'b'] }}           | ${undefined}
  `('reads $expected with $given', ({ given, expected }) => {
    show({ countdownTimestamp, ...given });
    expect(screen.queryByRole('timer')?.props.accessibilityLabel).toBe(expected);
  });

  test('closes the link when it ends', () => {
    show({ title: 'Flash sale', countdownTimestamp: 2000, countdownLabel });
    screen.getByRole('link', { name: /Flash sale/ });
    jest.setSystemTime(2000);
    act(() => jest.advanceTimersByTime(1000));
    expect(screen.queryByRole('link')).toBeNull();
  });
});

const { uiDarkPrimary, uiLightPrimary } = appResources.color;

test.each`
  textPlacement | descriptionObject          | color
  ${'INSIDE'}   | ${undefined}               | ${uiLightPrimary}
  ${'OUTSIDE'}  | ${undefined}               | ${uiDarkPrimary}
  ${'OUTSIDE'}  | ${{ title: 'Flash sale' }} | ${uiDarkPrimary}
`('texts $textPlacement can be read', ({ textPlacement, descriptionObject, color }) => {
  show({ title: 'Flash sale', descriptionObject }, { textPlacement });
  expect(StyleSheet.flatten(screen.getByText('Flash sale').props.style).color).toBe(color);
});
