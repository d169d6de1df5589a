import { drawnStyles } from '@host/testing/drawnStyles';
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ThemeProvider } from '../theme/ThemeContext';
import { ThemeDefault } from '../theme/themeColorSets';
import { ZNKProgressBar } from './ZNKProgressBar';

const bar = (props: ComponentProps<typeof ZNKProgressBar>) => (
  <ThemeProvider value={{ ...ThemeDefault, tintPrimary: 'purple' }}>
    <ZNKProgressBar {...props} />
  </ThemeProvider>
);
const fill = () => drawnStyles(screen.getByRole('progressbar'))[1];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each`
  percentage   | width      | label
  ${undefined} | ${'0%'}    | ${'0%'}
  ${33.3}      | ${'33.3%'} | ${'33.3%'}
  ${150}       | ${'100%'}  | ${'150%'}
  ${-10}       | ${'0%'}    | ${'-10%'}
`('$percentage fills $width', ({ percentage, width, label }) => {
  render(bar({ currentPercentage: percentage }));
  expect(fill()).toMatchObject({ width, backgroundColor: 'purple' });
  expect(screen.getByText(label)).toBeTruthy();
});

test('the bar grows evenly with its percentage and shrinks at once', () => {
  const { rerender } = render(bar({ currentPercentage: 20 }));
  rerender(bar({ currentPercentage: 70 }));
  act(() => jest.advanceTimersByTime(250));
  expect(fill()).not.toMatchObject({ width: '70%' });
  act(() => jest.advanceTimersByTime(270));
  expect(fill()).toMatchObject({ width: '70%' });
  rerender(bar({ currentPercentage: 40 }));
  act(() => jest.advanceTimersByTime(20));
  expect(fill()).toMatchObject({ width: '40%' });
});

test('an error takes the place of the hint', () => {
  render(bar({ helperText: 'Uploading', errorText: 'Too large', showPercentage: false }));
  expect(screen.getByText('Too large')).toHaveStyle({ color: '#E7090E' });
  expect(fill()).toMatchObject({ backgroundColor: '#E7090E' });
  expect(screen.queryByText('Uploading')).toBeNull();
  expect(screen.queryByText('0%')).toBeNull();
});
