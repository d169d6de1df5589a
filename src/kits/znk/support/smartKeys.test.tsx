import { render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text, View, type ViewProps } from 'react-native';
import { type SmartKeyContextValue, SmartKeyProvider, withSmartKey } from './smartKeys';

interface FieldProps extends ViewProps {
  label?: string;
  hint?: string;
}

function Field({ label, hint, ...rest }: FieldProps) {
  return (
    <View accessible {...rest} testID={rest.testID ?? 'no id'}>
      <Text>{`[${label}] [${hint}]`}</Text>
    </View>
  );
}
Field.smartKeyName = ['label', 'hint'];
Field.SIZE = 'small';

const SmartField = withSmartKey(Field);
const SmartBox = withSmartKey(View);

const texts: Record<string, string> = { ins_continue: 'Continue', ins_days: '{{days}} days' };
const t: SmartKeyContextValue['i18n']['t'] = (key, params) =>
  texts[key]?.replace('{{days}}', String(params?.days)) ?? key;
const translators: SmartKeyContextValue = { i18n: { t }, a11y: { t }, isDev: false };

test.each`
  smartKey                                                        | own                                | shown                          | testID            | spoken
  ${undefined}                                                    | ${{ hint: 'h' }}                   | ${'[undefined] [h]'}           | ${'no id'}        | ${undefined}
  ${'ins_days'}                                                   | ${{ smartKeyParams: { days: 3 } }} | ${'[3 days] [undefined]'}      | ${'ins_days'}     | ${undefined}
  ${'header_title'}                                               | ${{ label: '' }}                   | ${'[] [undefined]'}            | ${'header_title'} | ${undefined}
  ${'no_such_key'}                                                | ${{}}                              | ${'[no_such_key] [undefined]'} | ${'no_such_key'}  | ${undefined}
  ${{ hint: 'ins_continue', accessibilityLabel: 'ins_continue' }} | ${{ label: 'l' }}                  | ${'[l] [Continue]'}            | ${'ins_continue'} | ${'Continue'}
  ${{ label: 'ins_continue', accessibilityLabel: 'list_item_1' }} | ${{}}                              | ${'[Continue] [undefined]'}    | ${'list_item_1'}  | ${undefined}
`('the key $smartKey beside $own shows $shown', ({ smartKey, own, shown, testID, spoken }) => {
  render(
    <SmartKeyProvider value={translators}>
      <SmartField {...own} smartKey={smartKey} />
    </SmartKeyProvider>,
  );
  expect(screen.getByText(shown)).toBeOnTheScreen();
  expect(screen.getByTestId(testID).props.accessibilityLabel).toBe(spoken);
});

test('a control without a text takes its key as its name', () => {
  render(
    <SmartKeyProvider value={{ ...translators, isDev: true }}>
      <SmartBox smartKey="header_left" />
      <SmartBox smartKey="ins_continue" testID="mine" />
    </SmartKeyProvider>,
  );
  expect(screen.getByTestId('header_left')).toHaveProp('accessibilityLabel', 'header_left');
  expect(screen.getByTestId('mine')).toHaveProp('accessibilityLabel', 'Continue');
});

test('without a provider a key is its own text', () => {
  render(<SmartField smartKey="Maybe later" />);
  expect(screen.getByText('[Maybe later] [undefined]')).toBeOnTheScreen();
});

test('the wrapped control keeps its statics, passes a reference on and survives a copy', () => {
  const Copy = Object.assign({ ...SmartBox }, { Extra: Field }) as unknown as typeof SmartBox;
  const box = createRef<View>();
  render(<Copy ref={box} smartKey="copied" />);
  expect(box.current).not.toBeNull();
  expect(screen.getByTestId('copied')).toBeOnTheScreen();
  expect(SmartField.SIZE).toBe('small');
});
