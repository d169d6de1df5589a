import { setPlatform } from '@host/testing/host';
import { render, screen } from '@testing-library/react-native';
import { ThemeProvider } from '../theme/ThemeContext';
import { ThemeDark } from '../theme/themeColorSets';
import { ZNKText, type ZNKTextProps } from './ZNKText';

test('a text takes its type from the variant and its colour from the theme; its own style wins', () => {
  const examples: ZNKTextProps[] = [
    { children: 'known', variant: ZNKText.VARIANT.TITLE_3, ink: 'secondary' },
    { children: 'unknown', variant: 'title2', ink: 'pink' },
    { children: 'own', variant: 'hero', style: { color: 'red', textAlign: 'center', fontSize: 9 } },
  ];
  render(
    <ThemeProvider value={ThemeDark}>
      {examples.map((props) => (
        <ZNKText key={props.variant} {...props} />
      ))}
    </ThemeProvider>,
  );
  expect(screen.getByText('known')).toHaveStyle({
    fontSize: 14,
    lineHeight: 16,
    fontWeight: '600',
    textAlign: 'left',
    color: '#CDD0D1',
  });
  expect(screen.getByText('unknown')).toHaveStyle({
    fontSize: 16,
    lineHeight: 24,
    fontWeight: '400',
    color: '#FFFFFF',
  });
  expect(screen.getByText('own')).toHaveStyle({
    fontSize: 9,
    lineHeight: 56,
    textAlign: 'center',
    color: 'red',
  });
});

test.each`
  os           | variant       | own                              | role         | level
  ${'web'}     | ${'headline'} | ${{}}                            | ${'heading'} | ${1}
  ${'web'}     | ${'title-3'}  | ${{ accessibilityRole: 'link' }} | ${'link'}    | ${4}
  ${'web'}     | ${'hero'}     | ${{}}                            | ${undefined} | ${undefined}
  ${'android'} | ${'headline'} | ${{}}                            | ${undefined} | ${undefined}
`('on $os a $variant with $own is a $role of level $level', ({ os, variant, own, role, level }) => {
  setPlatform(os);
  render(<ZNKText variant={variant} {...own} smartKey="Title" />);
  const text = screen.getByText('Title');
  expect(text.props.accessibilityRole).toBe(role);
  expect(text.props['aria-level']).toBe(level);
});
