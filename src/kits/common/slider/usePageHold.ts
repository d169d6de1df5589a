import type { RefObject } from 'react';
import type { NativeTouchEvent, View } from 'react-native';

/**
 * For a surface on which only some touches drag something. In a browser those don't scroll the page, while all
 * others still do; on a phone the surface itself decides that.
 */
export function usePageHold(
  _surface: RefObject<View | null>,
  _isDrag: (touch: Pick<NativeTouchEvent, 'locationX' | 'locationY'>) => boolean,
): void {}
