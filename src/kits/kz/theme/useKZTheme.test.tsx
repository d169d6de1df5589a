import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { View } from 'react-native';
import { KZComponents } from './componentTokens';
import { KZThemedStoryContainer } from './KZThemedStoryContainer';
import { kzTokens } from './kzTokens';
import { useKZTheme } from './useKZTheme';

const themes: Record<string, ReturnType<typeof useKZTheme>> = {};

function Probe({ name }: { name: string }) {
  themes[name] = useKZTheme();
  return null;
}

test('each provider is switched on its own, and without one the theme stays light', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  render(
    <>
      <Probe name="outside" />
      {['first', 'second'].map((name) => (
        <View key={name} testID={name}>
          <KZThemedStoryContainer>
            <Probe name={name} />
          </KZThemedStoryContainer>
        </View>
      ))}
    </>,
  );
  const second = within(screen.getByTestId('second'));
  expect(second.getByText('\u2714\ufe0f Light Theme')).toHaveStyle({
    color: '#f0f1f2',
    fontWeight: '600',
  });
  fireEvent.press(second.getByText('Dark Theme'));
  expect(second.getByText('\u2714\ufe0f Dark Theme')).toHaveStyle({ color: '#242628' });
  act(() => themes.outside.setTheme('dark'));

  const seen = ['outside', 'first', 'second'].map((name) => [
    themes[name].activeTheme,
    themes[name].KZComponents.KZStyleTextInkPrimary,
    themes[name].KZElevation.elevation1.borderColor,
  ]);
  const light = ['light', '#242628', '#c1c4c6'];
  expect(seen).toEqual([light, light, ['dark', '#f0f1f2', '#4f5254']]);
  expect(warn.mock.calls).toEqual([
    [expect.stringMatching(/^setTheme: cannot find closest Provider\./)],
  ]);
  warn.mockRestore();
});

test('both themes have the same tokens, sizes alike and colours of the palette', () => {
  const { light, dark } = KZComponents;
  const palette = Object.values(kzTokens.KZPrimitives.KZColor);
  const keys = Object.keys(light) as (keyof KZComponents)[];
  expect(Object.keys(dark)).toEqual(keys);
  expect(keys).toHaveLength(225);
  for (const key of keys) {
    if (typeof light[key] === 'number') expect(dark[key]).toBe(light[key]);
    else
      for (const color of [light[key], dark[key]])
        expect(palette).toContain(`${color}`.slice(0, 7));
  }
});
