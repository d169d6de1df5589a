import { drawnStyles } from '@host/testing/drawnStyles';
import { moveByScript } from '@host/testing/moveByScript';
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { MotionHandle } from '@/kits/common/motion/useMotionControl';
import { ZNKNewIndicator } from './ZNKNewIndicator';

const scales = () =>
  drawnStyles().flatMap(({ transform }) => (transform as { scale: number }[])?.[0].scale ?? []);

moveByScript();

test('circles leave the dot while its owner lets them', () => {
  const handle = createRef<MotionHandle>();
  render(<ZNKNewIndicator ref={handle} autoplay={false} />);
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
  pass(1000);
  expect(scales()).toEqual([0.33, 0, 0]);

  act(() => handle.current?.start());
  for (let cycle = 0; cycle < 2; cycle++) {
    pass(1000);
    const [dot, first, second] = scales();
    expect([dot, first > second, second > 0]).toEqual([0.33, true, false]);
    pass(900);
    expect(scales()[2]).toBeGreaterThan(0.5);
    pass(100);
  }
  pass(1500);
  act(() => handle.current?.stop());
  expect(scales()).toEqual([0.33, 0, 0]);
  screen.unmount();
  pass(50);
  expect(jest.getTimerCount()).toBe(0);
});
