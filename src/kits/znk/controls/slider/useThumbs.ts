import { useEffect, useLayoutEffect, useReducer, useRef, useState } from 'react';
import { Animated, Easing, I18nManager, type NativeTouchEvent } from 'react-native';
import { clamp } from '@/kits/common/clamp';
import { createTouchDrag } from '@/kits/common/slider/createTouchDrag';
import {
  prepareValuesFromProps,
  type SliderValue,
} from '@/kits/common/slider/prepareValuesFromProps';
import { useLatest } from '@/platform/useLatest';
import { type SliderSizes, sliderGeometry } from './sliderGeometry';

const transitions = {
  timing: { duration: 150, easing: Easing.inOut(Easing.ease) },
  spring: { friction: 7, tension: 100 },
};

export interface ThumbsOptions<Value extends SliderValue = SliderValue> {
  /** A list gives a thumb for each of its values. Their number stays as it was at first. */
  value?: Value;
  minimumValue?: number;
  maximumValue?: number;
  step?: number;
  /** Whether the thumbs glide to values that are given from outside. */
  animateTransitions?: boolean;
  animationType?: keyof typeof transitions | '';
  animationConfig?: Partial<Animated.TimingAnimationConfig & Animated.SpringAnimationConfig>;
  disabled?: boolean;
  /** These are called with one number for one thumb, else with the list of all values. */
  onSlidingStart?: (value: Value) => void;
  onChange?: (value: Value) => void;
  onSlidingComplete?: (value: Value) => void;
}

type TouchPlace = Pick<NativeTouchEvent, 'locationX' | 'locationY'>;

interface Thumb {
  value: number;
  /** The value that the slider shows. */
  shown: Animated.Value;
}

/** The thumbs with their values, which fingers change without drawing the slider again. */
export function useThumbs(
  {
    value,
    minimumValue,
    maximumValue,
    step = 1,
    animateTransitions = false,
    animationType = 'timing',
    animationConfig,
    disabled,
    onSlidingStart,
    onChange,
    onSlidingComplete,
  }: ThumbsOptions & Required<Pick<ThumbsOptions, 'minimumValue' | 'maximumValue'>>,
  sizes: SliderSizes,
) {
  const [thumbs] = useState(() =>
    prepareValuesFromProps(value, maximumValue, minimumValue).map(
      (start): Thumb => ({ value: start, shown: new Animated.Value(start) }),
    ),
  );
  /** A screen reader learns a value when the slider is drawn, which a drag puts off to its end. */
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);

  const geometry = sliderGeometry(sizes, thumbs.length, I18nManager.getConstants().isRTL);
  const { railLength, forwards } = geometry;
  const span = maximumValue - minimumValue;
  const railPosition = (index: number) =>
    span > 0 ? ((thumbs[index].value - minimumValue) / span) * railLength : 0;

  const report = (listener?: (value: SliderValue) => void) =>
    listener?.(thumbs.length > 1 ? thumbs.map((thumb) => thumb.value) : thumbs[0].value);

  const lowestOf = (index: number) => thumbs[index - 1]?.value ?? minimumValue;
  const highestOf = (index: number) => thumbs[index + 1]?.value ?? maximumValue;

  /** Brings a thumb to the closest step that its neighbours leave it. */
  const slideTo = (index: number, wanted: number) => {
    const stepped =
      step > 0 ? Math.round((wanted - minimumValue) / step) * step + minimumValue : wanted;
    const next = clamp(
      clamp(stepped, minimumValue, maximumValue),
      lowestOf(index),
      highestOf(index),
    );
    const thumb = thumbs[index];
    if (next === thumb.value) return;
    thumb.value = next;
    thumb.shown.setValue(next);
    report(onChange);
  };

  const settle = () => {
    report(onSlidingComplete);
    drawAgain();
  };

  const starts = useRef<number[]>([]);
  /** The thumb under a touch. Of several it is the first that has somewhere to go. */
  const findThumb = ({ locationX: x, locationY: y }: TouchPlace) => {
    const touched = [...thumbs.keys()].filter((index) => {
      const { left, top, width, height } = geometry.touchFrame(index, railPosition(index));
      return x >= left && x <= left + width && y >= top && y <= top + height;
    });
    return touched.find((index) => lowestOf(index) < highestOf(index)) ?? touched[0];
  };

  const latest = useLatest({
    findThumb,
    onGrab(thumb: number) {
      starts.current[thumb] = railPosition(thumb);
      report(onSlidingStart);
    },
    onMove(thumb: number, distance: number) {
      if (disabled || railLength === 0) return;
      const position = starts.current[thumb] + forwards * distance;
      slideTo(thumb, minimumValue + (position / railLength) * span);
    },
    onRelease() {
      if (!disabled) settle();
    },
  });
  const [drag] = useState(() =>
    createTouchDrag({
      findThumb: (touch) => latest.current.findThumb(touch),
      onGrab: (thumb) => latest.current.onGrab(thumb),
      onMove: (thumb, distance) => latest.current.onMove(thumb, distance),
      onRelease: () => latest.current.onRelease(),
    }),
  );

  const followed = useRef({ value, span, minimumValue });
  const follow = () => {
    const before = followed.current;
    followed.current = { value, span, minimumValue };
    const isRescaled = before.span !== span || before.minimumValue !== minimumValue;
    const given = [value].flat();
    const old = [before.value].flat();
    if (given.length !== thumbs.length) return;

    const targets = prepareValuesFromProps(value, maximumValue, minimumValue);
    let isMoved = false;
    for (const [index, thumb] of thumbs.entries()) {
      const isGiven = typeof given[index] === 'number' && given[index] !== old[index];
      const toValue = targets[index];
      if (toValue === thumb.value || !(isGiven || isRescaled)) continue;
      isMoved = true;
      thumb.value = toValue;
      if (animateTransitions && animationType) {
        const config = { ...animationConfig, toValue, useNativeDriver: false };
        const transition =
          animationType === 'spring'
            ? Animated.spring(thumb.shown, { ...transitions.spring, ...config })
            : Animated.timing(thumb.shown, { ...transitions.timing, ...config });
        transition.start();
      } else {
        thumb.shown.setValue(toValue);
      }
    }
    if (isMoved) drawAgain();
  };
  useLayoutEffect(follow);

  useEffect(
    () => () => {
      for (const { shown } of thumbs) shown.stopAnimation();
    },
    [thumbs],
  );

  return {
    thumbs,
    geometry,
    drag,
    findThumb,
    railPosition,
    moveBySteps(index: number, steps: number) {
      slideTo(index, thumbs[index].value + steps * step);
      settle();
    },
  };
}
