import { setPlatform } from '@host/testing/host';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ZNKModal } from '@/kits/znk';
import { OpenRoot } from '@/platform/OpenRoot';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

type Name = 'menu' | 'question' | 'time' | 'thanks' | 'above';

/** A root whose menu has a question inside it and two more windows beside it, and a root above that one. */
const roots = (...open: Name[]) => {
  const window = (name: Name, inner?: React.ReactNode) => (
    <ZNKModal isVisible={open.includes(name)}>
      <Text>{name}</Text>
      {inner}
    </ZNKModal>
  );
  return (
    <>
      <OpenRoot rootTag={1}>
        {window('thanks')}
        {window('time')}
        {window('menu', window('question'))}
      </OpenRoot>
      <OpenRoot rootTag={2}>{window('above')}</OpenRoot>
    </>
  );
};

const seen = () =>
  screen
    .queryAllByText(/./, { includeHiddenElements: true })
    .map(({ props }) => props.children)
    .sort();

test.each`
  os           | beside
  ${'ios'}     | ${[]}
  ${'android'} | ${['time']}
`('on $os, $beside opens beside a window, and others inside it and in another root', (row) => {
  setPlatform(row.os);
  const { rerender } = render(roots('menu'));
  rerender(roots('menu', 'question', 'time', 'above'));
  expect(seen()).toEqual(['above', 'menu', 'question', ...row.beside]);
});

test('on an iPhone those that wait come one by one, once the last has left the phone', () => {
  setPlatform('ios');
  const { rerender } = render(roots('menu'));
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
  rerender(roots('menu', 'time', 'thanks'));
  rerender(roots('time', 'thanks'));
  expect(seen()).toEqual(['menu']);
  pass(1000);
  expect(seen()).toEqual([]);
  pass(100);
  expect(seen()).toEqual(['thanks']);

  // Who no longer wants to come holds nobody up.
  rerender(roots('thanks', 'menu'));
  pass(1000);
  rerender(roots('menu'));
  pass(1000);
  pass(100);
  expect(seen()).toEqual(['menu']);
});
