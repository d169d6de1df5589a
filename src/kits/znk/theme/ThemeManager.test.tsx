/*
 * Renders a manager over two texts, one fed by the colour context and one by the theme API, and
 * checks that both change together. `Switch` stores the API of its latest render in `api`, which
 * the tests then call from outside the tree, within `act` so that the new state is rendered before
 * the texts are read.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { withTheme } from './ThemeContext';
import { type ThemeAPI, ThemeManager, withThemeAPI } from './ThemeManager';

let api: ThemeAPI;

const Ink = withTheme(({ theme }) => <Text>{theme.textPrimary}</Text>);
const Switch = withThemeAPI(({ themeAPI }) => {
  api = themeAPI;
  return <Text>{`${themeAPI.name} ${themeAPI.color.textPrimary}`}</Text>;
});

// In the first two rows the manager decides; 'sunset' keeps its own name but gets the dark
// colours. In the third the owner holds on to 'light', so the wish gets no further than
// `onChange`.
test.each`
  themeName    | wanted      | name        | ink
  ${undefined} | ${'dark'}   | ${'dark'}   | ${'#FFFFFF'}
  ${undefined} | ${'sunset'} | ${'sunset'} | ${'#FFFFFF'}
  ${'light'}   | ${'dark'}   | ${'light'}  | ${'#03121A'}
`('a manager given $themeName shows $name after a wish for $wanted', (example) => {
  const onChange = jest.fn();
  render(
    <ThemeManager themeName={example.themeName} onChange={onChange}>
      <Ink />
      <Switch />
    </ThemeManager>,
  );
  expect(screen.getByText('light #03121A')).toBeOnTheScreen();

  act(() => api.set(example.wanted));

  expect(onChange).toHaveBeenCalledWith(example.wanted);
  // A string has to match the whole text, so this finds `Ink` alone.
  expect(screen.getByText(example.ink)).toBeOnTheScreen();
  expect(screen.getByText(`${example.name} ${example.ink}`)).toBeOnTheScreen();
});

test('without a manager the light theme stays, with a warning', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  render(<Switch />);
  act(() => api.set('dark'));
  expect(screen.getByText('light #03121A')).toBeOnTheScreen();
  expect(warn).toHaveBeenCalledWith(expect.stringMatching(/^setTheme: cannot find closest/));
});
