import { R } from '../../theme/R';

export interface Size {
  width: number;
  height: number;
}

export interface SliderSizes {
  container: Size;
  thumb: Size;
  /** Of the area around each thumb that takes touches. */
  touch: Size;
}

/**
 * The measures of a slider. One thumb runs across the whole container. Several run in lanes, so that the first
 * and the last stand side by side at the same value.
 */
export function sliderGeometry(
  { container, thumb, touch }: SliderSizes,
  thumbCount: number,
  isRTL: boolean,
) {
  const isRange = thumbCount > 1;
  const overflow = {
    width: Math.max(0, touch.width - thumb.width),
    height: Math.max(0, touch.height - container.height),
  };
  /** How far a thumb's lane lies from the start. */
  const laneOf = (index: number) => {
    if (!isRange || index === 0) return 0;
    return index === thumbCount - 1 ? thumb.width : thumb.width / 2;
  };
  return {
    /** Which way the values grow: 1 to the right, -1 to the left. */
    forwards: isRTL ? -1 : 1,
    /** The distance over which a thumb passes all values. */
    railLength: Math.max(0, container.width - (isRange ? 2 : 1) * thumb.width),
    trackMargin: isRange ? thumb.width - R.spacing.xxs : 0,
    laneOf,
    /** How far the area that takes the touches reaches beyond the container, both sides together. */
    overflow,
    /** The part of that area that belongs to a thumb. */
    touchFrame(index: number, railPosition: number) {
      const distance = railPosition + laneOf(index);
      const left = isRTL ? container.width - thumb.width - distance : distance;
      return {
        left: overflow.width / 2 + left + (thumb.width - touch.width) / 2,
        top: overflow.height / 2 + (container.height - touch.height) / 2,
        ...touch,
      };
    },
  };
}
