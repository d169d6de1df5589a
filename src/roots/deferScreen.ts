import { createElement } from 'react';
import type { ScreenComponent } from '@/shared/navigation/types';

/** A screen whose module runs when its route is first shown: a root has many routes and opens with one. */
export function deferScreen(load: () => ScreenComponent): ScreenComponent {
  return Object.defineProperties((props: object) => createElement(load(), props), {
    navigationOptions: { get: () => load().navigationOptions },
    trackedParams: { get: () => load().trackedParams },
  });
}
