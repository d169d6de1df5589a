import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { isSecondTap } from '@/platform/taps/secondTap';
import { SlideStrip } from './SlideStrip';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const reachable = () => screen.getAllByText(/./).map(({ props }) => props.children);

test('arrows lead from one end of the slides to the other, where more are asked for once', () => {
  const onEndReached = jest.fn();
  const strip = (count: number) => (
    <SlideStrip visibleItems={2.5} onEndReached={onEndReached}>
      {Array.from({ length: count }, (_, place) => `Slide ${place + 1}`).map((text) => (
        <Text key={text}>{text}</Text>
      ))}
    </SlideStrip>
  );
  const { rerender } = render(strip(4));
  expect(screen.queryByRole('button', { name: 'Previous' })).toBeNull();
  expect(reachable()).toEqual(['Slide 1', 'Slide 2']);

  press('Next');
  expect(onEndReached).not.toHaveBeenCalled();
  press('Next');
  expect(reachable()).toEqual(['Slide 3', 'Slide 4']);
  expect(screen.queryByRole('button', { name: 'Next' })).toBeNull();
  expect(onEndReached).toHaveBeenCalledTimes(1);

  rerender(strip(5));
  press('Next');
  expect(reachable()).toEqual(['Slide 4', 'Slide 5']);
  press('Previous');
  expect(reachable()).toEqual(['Slide 3', 'Slide 4']);
});

test('a second click doesn’t press the slide that an arrow has given way to', () => {
  render(
    <SlideStrip visibleItems={1}>
      <Text>Slide 1</Text>
      <Text>Slide 2</Text>
    </SlideStrip>,
  );
  isSecondTap({ pageX: 300, pageY: 40, time: 0 });
  press('Next');
  expect(isSecondTap({ pageX: 300, pageY: 40, time: 150 })).toBe(true);
});

test('more is asked for until the strip is full', () => {
  const onEndReached = jest.fn();
  const strip = (total: number) => (
    <SlideStrip visibleItems={2} total={total} onEndReached={onEndReached} />
  );
  const { rerender } = render(strip(0));
  rerender(strip(1));
  expect(onEndReached).toHaveBeenCalledTimes(2);
  rerender(strip(1));
  rerender(strip(3));
  expect(onEndReached).toHaveBeenCalledTimes(2);
});
