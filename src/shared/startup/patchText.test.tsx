import { setPlatform } from '@host/testing/host';
import { render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Animated, StyleSheet, Text, TextInput } from 'react-native';
import { setLanguage } from '@/localisation/i18nFacade';
import { patchText } from './patchText';

patchText();
afterEach(() => setLanguage('en'));

const ownStyle = { fontFamily: 'serif', fontSize: 20 };

test.each`
  os           | language | fontFamily       | allowFontScaling
  ${'android'} | ${'en'}  | ${'karvel'}      | ${true}
  ${'android'} | ${'th'}  | ${'karvel'}      | ${true}
  ${'ios'}     | ${'en'}  | ${'Karvel Text'} | ${false}
  ${'ios'}     | ${'th'}  | ${'Karvel Thai'} | ${false}
`(
  '$os draws every text in $fontFamily when the language is $language',
  ({ os, language, fontFamily, allowFontScaling }) => {
    setPlatform(os);
    setLanguage(language);
    const input = createRef<TextInput>();
    render(
      <>
        <Text testID="text" allowFontScaling style={ownStyle} />
        <Animated.Text testID="animated" allowFontScaling style={ownStyle} />
        <TextInput testID="input" allowFontScaling style={ownStyle} ref={input} />
      </>,
    );
    for (const name of ['text', 'animated', 'input']) {
      const { props } = screen.getByTestId(name);
      expect(StyleSheet.flatten(props.style)).toMatchObject({ fontFamily, fontSize: 20 });
      expect(props.allowFontScaling).toBe(allowFontScaling);
    }
    expect(input.current).not.toBeNull();
  },
);
