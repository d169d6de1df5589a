import { fireEvent, render, screen } from '@testing-library/react-native';
import { OrvelNumberedPagination } from './OrvelNumberedPagination';

test.each`
  total | active | cells
  ${3}  | ${2}   | ${'< 1 [2] 3 >'}
  ${4}  | ${4}   | ${'< 1 2 3 [4]'}
  ${5}  | ${1}   | ${'[1] 2 ... 5 >'}
  ${5}  | ${3}   | ${'< 1 2 [3] 4 5 >'}
  ${5}  | ${4}   | ${'< 1 ... 3 [4] 5 >'}
  ${7}  | ${4}   | ${'< 1 ... 3 [4] 5 ... 7 >'}
  ${10} | ${10}  | ${'< 1 ... 9 [10]'}
`('page $active of $total', ({ total, active, cells }) => {
  const turnTo = jest.fn();
  render(<OrvelNumberedPagination totalData={total} activeIndex={active} onPress={turnTo} />);
  const steps: Record<string, string> = { Previous: '<', Next: '>' };
  const drawn = screen
    .getAllByText(/./)
    .map(({ props }) => String(props.children))
    .map((text) => (text === String(active) ? `[${text}]` : text));
  const buttons = screen.getAllByRole('button').map(({ props }) => steps[props.accessibilityLabel]);
  const shown = [buttons[0], ...drawn, buttons.at(-1)].filter(Boolean).join(' ');
  expect(shown).toBe(cells);

  for (const button of screen.getAllByRole('button')) fireEvent.press(button);
  const pages = cells.match(/\d+/g).map(Number);
  if (active > 1) pages.unshift(active - 1);
  if (active < total) pages.push(active + 1);
  expect(turnTo.mock.calls.flat()).toEqual(pages);
});
