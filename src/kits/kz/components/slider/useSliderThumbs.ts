import { useLayoutEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { createTouchDrag } from '@/kits/common/slider/createTouchDrag';
import {
  prepareValuesFromProps,
  type SliderValue,
} from '@/kits/common/slider/prepareValuesFromProps';
import { useLatest } from '@/platform/useLatest';
import {
  calculatePosition,
  calculatePositionOnRelease,
  calculateValueOnMove,
  entryOf,
} from './sliderArithmetic';

interface SliderScale {
  minValue: number;
  maxValue: number;
  step: number;
}

interface SliderThumbsOptions extends SliderScale {
  value: SliderValue;
  trackWidth: number;
  disabled: boolean;
  onChange?: (value: SliderValue) => void;
}

/** The one that can leave the other where both stand at the same end of the scale. */
function movableThumb([lower, upper]: readonly number[], minimum: number, maximum: number) {
  if (lower !== upper) return undefined;
  if (lower === minimum) return 1;
  return lower === maximum ? 0 : undefined;
}

/**
 * Where the thumbs stand, from the left end of the track, and what drags them. A drag moves them without
 * drawing the slider again.
 */
export function useSliderThumbs(options: SliderThumbsOptions) {
  const { value, minValue, maxValue, trackWidth, onChange } = options;
  const latest = useLatest(options);
  const [topThumb, setTopThumb] = useState(0);
  const [offsets] = useState(() => [new Animated.Value(0), new Animated.Value(0)]);
  const state = useRef({
    positions: [0, 0] as readonly number[],
    lastValue: value,
    dragged: undefined as number | undefined,
  }).current;

  const [drags] = useState(() =>
    offsets.map((offset, thumb) =>
      createTouchDrag({
        findThumb: () =>
          latest.current.disabled || state.dragged !== undefined ? undefined : thumb,
        onMove: (_, dx) => {
          const { disabled, ...now } = latest.current;
          if (disabled) return;
          if (state.dragged !== thumb) {
            state.dragged = thumb;
            setTopThumb(thumb);
          }
          const { lastValue } = state;
          const next = calculateValueOnMove(
            { dx },
            thumb,
            state.positions,
            now.trackWidth,
            now.minValue,
            now.maxValue,
            now.step,
            lastValue,
          );
          if (next === undefined) return;
          const entry = entryOf(next, thumb);
          offset.setValue(calculatePosition(entry, now.minValue, now.maxValue, now.trackWidth));
          if (entry === entryOf(lastValue, thumb)) return;
          state.lastValue = next;
          now.onChange?.(next);
        },
        onRelease: () => {
          const now = latest.current;
          state.positions = calculatePositionOnRelease(
            offsets,
            state.positions,
            thumb,
            now.trackWidth,
            state.lastValue,
            now.maxValue,
            now.minValue,
          );
          offset.setValue(state.positions[thumb]);
          state.dragged = undefined;
        },
      }),
    ),
  );

  const given = [value].flat().slice(0, offsets.length);
  const values = prepareValuesFromProps(given, maxValue, minValue);

  const followValue = () => {
    state.lastValue = Array.isArray(value) ? values : values[0];
    state.positions = values.map((entry) =>
      Math.round(calculatePosition(entry, minValue, maxValue, trackWidth)),
    );
    for (const [thumb, position] of state.positions.entries()) offsets[thumb].setValue(position);

    const corrected = values.findIndex((entry, thumb) => entry !== given[thumb]);
    if (corrected < 0) return;
    if (values.length > 1) setTopThumb(corrected);
    onChange?.(state.lastValue);
  };

  const scale = [minValue, maxValue, trackWidth].join();
  const followedScale = useRef<string>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: follows the value and the scale, not each drawing
  useLayoutEffect(() => {
    const isRescaled = followedScale.current !== scale;
    followedScale.current = scale;
    // The finger goes first: it knows its own value.
    if (isRescaled || state.dragged === undefined) followValue();
  }, [scale, ...given]);

  return { values, offsets, drags, topThumb: movableThumb(values, minValue, maxValue) ?? topThumb };
}
