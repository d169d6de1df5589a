/*
 * Checks which typeface the drawn letters get for a platform and a language. GradientText draws
 * its picture once it knows its lines, and no real layout happens here, so the test sends the
 * textLayout event by hand.
 */
import { setPlatform } from '@host/testing/host';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text as SvgText } from 'react-native-svg';
import { setLanguage } from '@/localisation/i18nFacade';
import { GradientText } from './GradientText';

const line = { text: 'Refundable', x: 0, y: 0, width: 80, height: 20 };
const place = { x: 0, y: 0 };

// The language is kept outside the component and would otherwise carry over into the next case.
afterEach(() => setLanguage('en'));

test.each`
  os           | language | typeface
  ${'android'} | ${'th'}  | ${'karvel'}
  ${'ios'}     | ${'en'}  | ${'Karvel Text'}
  ${'ios'}     | ${'th'}  | ${'Karvel Thai'}
`('on $os the letters in $language are those of $typeface', ({ os, language, typeface }) => {
  setPlatform(os);
  setLanguage(language);
  render(
    <GradientText colors={['red', 'blue']} start={place} end={place}>
      {line.text}
    </GradientText>,
  );
  fireEvent(screen.getByText(line.text), 'textLayout', { nativeEvent: { lines: [line] } });
  expect(screen.UNSAFE_getByType(SvgText).props.fontFamily).toBe(typeface);
});
