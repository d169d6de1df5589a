import { Dimensions } from 'react-native';
import type { Measurable, Region } from './Region';

/** Where an element can be seen at all: on a phone the whole screen. */
export function getScreenRegion(_element: Measurable): Region | undefined {
  const { width, height } = Dimensions.get('window');
  return { startX: 0, startY: 0, endX: width, endY: height };
}
