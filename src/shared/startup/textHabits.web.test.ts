import { textHabits } from './textHabits.web';

const onPress = jest.fn();
const [text, linkInside] = ['text', 'link inside'];
const press = (key: string, target: string, props: object) => {
  const habits = textHabits('en', { onPress, ...props }) as
    | { onKeyDown?: (event: object) => void }
    | undefined;
  habits?.onKeyDown?.({ key, target, currentTarget: text, preventDefault: () => {} });
};

test.each`
  key        | target        | props                          | presses
  ${'Enter'} | ${text}       | ${{}}                          | ${1}
  ${'Tab'}   | ${text}       | ${{}}                          | ${0}
  ${'Enter'} | ${linkInside} | ${{}}                          | ${0}
  ${'Enter'} | ${text}       | ${{ disabled: true }}          | ${0}
  ${'Enter'} | ${text}       | ${{ href: 'https://a.test/' }} | ${0}
`('$key on the $target of a text with $props presses it $presses times', (row) => {
  press(row.key, row.target, row.props);
  expect(onPress).toHaveBeenCalledTimes(row.presses);
});
