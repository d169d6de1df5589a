import { drawnStyles } from '@host/testing/drawnStyles';
import { act, render, screen } from '@testing-library/react-native';
import { KZLineProgress } from './KZLineProgress';

const rail = () => screen.getByRole('progressbar');
const bars = () => drawnStyles(rail()).filter(({ width }) => width !== undefined);
const widths = () => bars().map(({ width }) => Math.round(Number.parseFloat(String(width))));
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each`
  percentage | width  | label
  ${42.6}    | ${43}  | ${'43%'}
  ${150}     | ${100} | ${'150%'}
  ${-10}     | ${0}   | ${'-10%'}
`('$percentage fills $width percent', ({ percentage, width, label }) => {
  const { rerender } = render(<KZLineProgress currentPercentage={20} customColor="accent" />);
  expect(widths()).toEqual([20]);
  rerender(<KZLineProgress currentPercentage={percentage} customColor="accent" />);
  pass(150);
  expect(widths()).toEqual([width]);
  expect(bars()[0].backgroundColor).toBe('#8be200');
  expect(screen.getByText(label)).toBeTruthy();
});

test('without a percentage two bars sweep across, one after the other', () => {
  render(<KZLineProgress />);
  expect(screen.queryByText(/%/)).toBeNull();
  for (let cycle = 0; cycle < 2; cycle++) {
    pass(540);
    expect(widths()).toEqual([45, 0]);
    pass(1660);
    expect(widths()[0]).toBe(90);
    expect(widths()[1]).toBeGreaterThan(50);
    pass(300);
  }
  screen.unmount();
  pass(50);
  expect(jest.getTimerCount()).toBe(0);
});
