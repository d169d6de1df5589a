import { moveByScript } from '@host/testing/moveByScript';
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { MotionHandle } from '@/kits/common/motion/useMotionControl';
import { ZNKLoadingIndicator } from './ZNKLoadingIndicator';

moveByScript();

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

const scales = () =>
  screen
    .getByRole('progressbar')
    .findAll((part) => typeof part.type === 'string' && part.props.style.width === 12)
    .map((dot) => Number(dot.props.style.transform[0].scale.toFixed(1)));

test('the dots swell in turn, again and again', () => {
  render(<ZNKLoadingIndicator accessible />);
  expect(scales()).toEqual([0.3, 0.3, 0.3]);
  for (let cycle = 0; cycle < 2; cycle++) {
    pass(300);
    expect(scales()).toEqual([1, 0.5, 0.3]);
    pass(200);
    expect(scales()).toEqual([0.5, 1, 0.5]);
    pass(500);
    expect(scales()).toEqual([0.3, 0.3, 0.3]);
  }
});

test('the owner starts and stops the dots', () => {
  const dots = createRef<MotionHandle>();
  render(<ZNKLoadingIndicator accessible autoplay={false} ref={dots} />);
  pass(300);
  expect(scales()).toEqual([0.3, 0.3, 0.3]);

  act(() => dots.current?.start());
  pass(300);
  expect(scales()).toEqual([1, 0.5, 0.3]);

  act(() => dots.current?.start());
  expect(scales()).toEqual([1, 0.5, 0.3]);
  pass(1300);
  expect(scales()).toEqual([1, 0.5, 0.3]);

  act(() => dots.current?.stop());
  expect(scales()).toEqual([0.3, 0.3, 0.3]);
  screen.unmount();
  pass(50);
  expect(jest.getTimerCount()).toBe(0);
});
