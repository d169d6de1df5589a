import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { ThemeProvider } from '../theme/ThemeContext';
import { ThemeDark } from '../theme/themeColorSets';
import { ZNKCardView, type ZNKCardViewProps } from './ZNKCardView';

const base = { borderRadius: 6, overflow: 'hidden', backgroundColor: '#03121A' };

test.each<[ZNKCardViewProps, object]>([
  [{}, { ...base, elevation: 2 }],
  [{ elevation: ZNKCardView.Elevation.hover }, { ...base, elevation: 16 }],
  [{ elevation: 'flat' }, base],
  [
    { elevation: 'flat', style: { backgroundColor: 'red' } },
    { ...base, backgroundColor: 'red' },
  ],
])('a card with %p is drawn with %p under the dark theme', (props, style) => {
  render(
    <ThemeProvider value={ThemeDark}>
      <ZNKCardView testID="card" {...props} />
    </ThemeProvider>,
  );
  expect(StyleSheet.flatten(screen.getByTestId('card').props.style)).toEqual(style);
});
