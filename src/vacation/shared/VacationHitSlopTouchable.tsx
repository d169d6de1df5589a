import {
  ZNKTouchableWrapper,
  type ZNKTouchableWrapperProps,
} from '@/kits/znk/controls/ZNKTouchableWrapper';

/** For a small sign: a finger that misses it by 8 points still presses it. */
export const VacationHitSlopTouchable = (props: ZNKTouchableWrapperProps) => (
  <ZNKTouchableWrapper hitSlop={8} {...props} />
);
