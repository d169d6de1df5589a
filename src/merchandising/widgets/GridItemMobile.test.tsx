import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import type { MerchandisingSectionItem } from '../MerchandisingSection';
import { GridItemMobile } from './GridItemMobile';
import { OnSectionPictureContext } from './SectionBackground';

const { uiDarkPrimary: DARK, uiLightPrimary: LIGHT } = appResources.color;

const texts = { title: 'Ubud', subtitle: 'Bali' };

const show = (
  attributes: MerchandisingSectionItem['attributes'],
  properties: NonNullable<MerchandisingSectionItem['style']>['properties'] = {},
  isOnPicture = false,
) =>
  render(
    <OnSectionPictureContext value={isOnPicture}>
      <GridItemMobile item={{ attributes, style: { properties } }} width={150} ratio="1:1" />
    </OnSectionPictureContext>,
  );

test.each`
  where                            | properties                                                         | isOnPicture | color
  ${'on the picture'}              | ${{}}                                                              | ${false}    | ${LIGHT}
  ${'below it'}                    | ${{ textPlacement: 'OUTSIDE' }}                                    | ${false}    | ${DARK}
  ${'on the picture behind all'}   | ${{ textPlacement: 'OUTSIDE' }}                                    | ${true}     | ${LIGHT}
  ${'on a white card before that'} | ${{ textPlacement: 'OUTSIDE', outsideContentBackground: 'WHITE' }} | ${true}     | ${DARK}
`('texts $where can be read', ({ properties, isOnPicture, color }) => {
  show(texts, properties, isOnPicture);
  for (const text of ['Ubud', 'Bali']) {
    expect(StyleSheet.flatten(screen.getByText(text).props.style).color).toBe(color);
  }
});

test.each`
  attributes                                             | properties                     | expected
  ${texts}                                               | ${{}}                          | ${['Bali', 'Ubud']}
  ${texts}                                               | ${{ titleType: 'TYPE_2' }}     | ${['Ubud', 'Bali']}
  ${texts}                                               | ${{ titleType: 'TYPE_9' }}     | ${[]}
  ${texts}                                               | ${{ textPlacement: 'BESIDE' }} | ${[]}
  ${{ subtitle: 'Bali' }}                                | ${{}}                          | ${[]}
  ${{ ...texts, descriptionObject: null }}               | ${{}}                          | ${[]}
  ${{ ...texts, descriptionObject: { title: 'Hotel' } }} | ${{}}                          | ${['Hotel']}
`('$attributes with $properties reads $expected', ({ attributes, properties, expected }) => {
  show(attributes, properties);
  expect(screen.queryAllByText(/./).map(({ props }) => props.children)).toEqual(expected);
});
