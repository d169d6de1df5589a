import { setPlatform } from '@host/testing/host';
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { KZText, type KZTextProps } from './KZText';

const text = 'Hello';
const plain = { color: '#242628', textAlign: 'left', fontVariant: ['tabular-nums'] };

test.each<[KZTextProps, object]>([
  [{}, { ...plain, fontSize: 12, lineHeight: 16, fontFamily: 'Karvel', fontWeight: '600' }],
  [
    { variant: 'h1', ink: 'KZStyleTextInkMuted' },
    { ...plain, color: '#a2a6a8' },
  ],
  [
    { variant: 'title', ink: 'pink' },
    { ...plain, color: undefined },
  ],
  [
    { variant: 'h1', style: { color: 'red', textAlign: 'center' } },
    { ...plain, color: 'red', textAlign: 'center' },
  ],
])('%j gives %j', (props, style) => {
  render(<KZText {...props}>{text}</KZText>);
  expect(StyleSheet.flatten(screen.getByText(text).props.style)).toEqual(style);
});

test.each`
  os           | variant          | own                              | role         | level
  ${'web'}     | ${'titleNormal'} | ${{}}                            | ${'heading'} | ${2}
  ${'web'}     | ${'titleNormal'} | ${{ accessibilityRole: 'text' }} | ${'text'}    | ${2}
  ${'web'}     | ${'titleHero'}   | ${{}}                            | ${undefined} | ${undefined}
  ${'android'} | ${'titleNormal'} | ${{}}                            | ${undefined} | ${undefined}
`('on $os a $variant with $own is a $role of level $level', ({ os, variant, own, role, level }) => {
  setPlatform(os);
  render(
    <KZText variant={variant} {...own}>
      {text}
    </KZText>,
  );
  const { props } = screen.getByText(text);
  expect([props.accessibilityRole, props['aria-level']]).toEqual([role, level]);
});
