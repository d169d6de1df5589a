/*
 * Draws a track, a highlighted part, one thumb for each value and a touch area above them, and
 * leaves values and drags to useThumbs. The container and the thumbs report their sizes through
 * onLayout, and until both are known the thumbs and the highlight are transparent. The geometry
 * then gives the length of the rail, along which each animated value becomes a shift. Fingers meet
 * the touch area and not the thumbs, while steps from thumbAccess go to moveBySteps.
 */
import { type ReactElement, useRef, useState } from 'react';
import {
  Animated,
  Image,
  type ImageSourcePropType,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import type { SliderValue } from '@/kits/common/slider/prepareValuesFromProps';
import { thumbAccess } from '@/kits/common/slider/thumbAccess';
import { usePageHold } from '@/kits/common/slider/usePageHold';
import { R } from '../../theme/R';
import type { Size } from './sliderGeometry';
import { type ThumbsOptions, useThumbs } from './useThumbs';

type OneOrMany<Item> = Item | readonly Item[];

export interface SliderProps<Value extends SliderValue = SliderValue> extends ThumbsOptions<Value> {
  minimumTrackTintColor?: string;
  maximumTrackTintColor?: string;
  /** These two are used where there is no tint colour. */
  trackHighlightColor?: string;
  trackColor?: string;
  thumbTintColor?: string;
  /**
   * By default 48 by 48 around a drawn thumb of 20, which lets the touch area reach (48 - 20) / 2
   * = 14 beyond the container on the left and on the right.
   */
  thumbTouchSize?: Size;
  /** What every thumb shows, or a list of what each does. */
  thumbView?: OneOrMany<ReactElement>;
  thumbImage?: OneOrMany<ImageSourcePropType>;
  /**
   * Tints the touch area and, inside it, the frame in which each thumb takes a touch.
   */
  debugTouchArea?: boolean;
  style?: StyleProp<ViewStyle>;
  trackStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  /** What a screen reader reads for a value, such as an amount for the place in a list. */
  describeValue?: (value: number) => string | undefined;
  /** Names the thumb for automation, where there is one. */
  thumbTestID?: string;
}

/**
 * Stands in the geometry for a size that has not been measured yet.
 */
const NO_SIZE: Size = { width: 0, height: 0 };

/**
 * A single item serves each thumb, while a list gives a thumb the item at its place, or undefined
 * past its end. An image source that is itself an array is therefore read as one image per thumb.
 */
const itemOf = <Item,>(items: OneOrMany<Item> | undefined, index: number) =>
  (Array.isArray(items) ? items[index] : items) as Item | undefined;

/**
 * Makes a layout handler for one size. All thumbs report into the same state, so the last report
 * counts for each of them.
 */
const measureInto =
  (setSize: (update: (known?: Size) => Size) => void) =>
  ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    // Keeping the known object when nothing has changed lets React skip the update, so repeated
    // reports of one size do not draw the slider again.
    setSize((known) =>
      known?.width === width && known.height === height ? known : { width, height },
    );
  };

/** A slider with one thumb or several, which never cross. */
export function Slider({
  minimumValue = 0,
  maximumValue = 100,
  disabled = false,
  minimumTrackTintColor,
  maximumTrackTintColor,
  trackHighlightColor = '#3f3f3f',
  trackColor = '#b3b3b3',
  thumbTintColor = R.color.uiLightPrimary,
  thumbTouchSize = { width: 48, height: 48 },
  thumbView,
  thumbImage,
  debugTouchArea = false,
  style,
  trackStyle,
  accessibilityLabel,
  describeValue,
  thumbTestID,
  ...options
}: SliderProps) {
  const [containerSize, setContainerSize] = useState<Size>();
  const [thumbSize, setThumbSize] = useState<Size>();
  const isMeasured = containerSize !== undefined && thumbSize !== undefined;
  // The thumbs are drawn but transparent at first. Left out instead, they would never report a
  // size, and the slider would stay unmeasured.
  const hidden = !isMeasured && styles.hidden;
  const thumbWidth = thumbSize?.width ?? 0;

  // The limits and disabled were taken out of the options to get their defaults, so they are put
  // back here. The touch size stays zero until both measurements are in.
  const { thumbs, geometry, drag, findThumb, railPosition, moveBySteps } = useThumbs(
    { ...options, minimumValue, maximumValue, disabled },
    {
      container: containerSize ?? NO_SIZE,
      thumb: thumbSize ?? NO_SIZE,
      touch: isMeasured ? thumbTouchSize : NO_SIZE,
    },
  );
  const touchArea = useRef<View>(null);
  // The answer is yes only for a touch that finds a thumb of an enabled slider.
  usePageHold(touchArea, (touch) => !disabled && findThumb(touch) !== undefined);
  // A shift by translateX does not turn round with the reading direction, so the thumbs take their
  // sign from forwards. The highlight uses start and width, which do turn round, and needs no
  // sign.
  const { railLength, forwards, laneOf, overflow, trackMargin, touchFrame } = geometry;

  /** Follows a thumb along the rail, from `start` on. */
  const along = (shown: Animated.Value, start = 0, direction = 1) =>
    shown.interpolate({
      inputRange: [minimumValue, Math.max(minimumValue, maximumValue)],
      outputRange: [direction * start, direction * (start + railLength)],
    });

  // The thumbs never cross, so the first always has the lowest value and the last the highest.
  const lowest = thumbs[0];
  const highest = thumbs[thumbs.length - 1];
  // Between thumbs, the highlight runs from the far edge of the lowest to the near edge of the
  // highest: values 20 and 60 on a rail of 260 with thumbs of 20 start it at 52 + 20 = 72 and make
  // it 156 - 52 = 104 wide. A lone thumb has it run from 0 to its middle: 50 on a rail of 280
  // gives 140 + 10 = 150.
  const highlight =
    thumbs.length > 1
      ? {
          start: along(lowest.shown, thumbWidth),
          width: Animated.subtract(along(highest.shown), along(lowest.shown)),
        }
      : { start: 0, width: along(lowest.shown, thumbWidth / 2) };

  // The order of the children matters: the touch area comes last and so lies above the thumbs.
  // With box-only it takes each touch itself, and the debug frames inside it take none.
  return (
    <View
      testID="slider-container"
      onLayout={measureInto(setContainerSize)}
      style={[styles.container, style]}
    >
      <View
        renderToHardwareTextureAndroid
        style={[
          { backgroundColor: maximumTrackTintColor || trackColor, marginHorizontal: trackMargin },
          styles.track,
          trackStyle,
        ]}
      />
      <Animated.View
        renderToHardwareTextureAndroid
        style={[
          styles.track,
          trackStyle,
          styles.highlight,
          { backgroundColor: minimumTrackTintColor || trackHighlightColor },
          highlight,
          hidden,
        ]}
      />
      {thumbs.map(({ value, shown }, index) => {
        // Shown only where thumbView has nothing for this thumb.
        const image = itemOf(thumbImage, index);
        return (
          <Animated.View
            // biome-ignore lint/suspicious/noArrayIndexKey: a thumb is its place in the order
            key={index}
            {...thumbAccess({
              value,
              minimum: minimumValue,
              maximum: maximumValue,
              label: accessibilityLabel,
              text: describeValue?.(value),
              isDisabled: disabled,
              onStep: (steps) => moveBySteps(index, steps),
            })}
            testID={thumbTestID ?? `slider-thumb-${index}`}
            renderToHardwareTextureAndroid
            onLayout={measureInto(setThumbSize)}
            style={[
              styles.thumb,
              {
                backgroundColor: thumbTintColor,
                transform: [{ translateX: along(shown, laneOf(index), forwards) }],
              },
              hidden,
            ]}
          >
            {itemOf(thumbView, index) ??
              (image && <Image source={image} style={StyleSheet.absoluteFill} />)}
          </Animated.View>
        );
      })}
      <View
        {...drag}
        ref={touchArea}
        renderToHardwareTextureAndroid
        pointerEvents="box-only"
        style={[
          styles.touchArea,
          { marginHorizontal: -overflow.width / 2, marginVertical: -overflow.height / 2 },
          debugTouchArea && styles.debugTouchArea,
        ]}
      >
        {debugTouchArea &&
          thumbs.map((_, index) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a thumb is its place in the order
              key={index}
              style={[styles.debugTouchFrame, touchFrame(index, railPosition(index))]}
            />
          ))}
      </View>
    </View>
  );
}

const TRACK_HEIGHT = 4;
/**
 * Only the styles use this number, with half of it as the radius that makes a circle. The geometry
 * works with the measured size.
 */
const THUMB_SIZE = 20;
const DEBUG_COLOR = R.opacity.translucent(R.color.uiOrangePrimary);

/**
 * The highlight's own entry comes after the caller's trackStyle, so a marginTop meant for the
 * track does not move the highlight.
 */
const styles = StyleSheet.create({
  container: { height: 40, justifyContent: 'center' },
  track: { height: TRACK_HEIGHT, borderRadius: TRACK_HEIGHT / 2 },
  highlight: { position: 'absolute', marginTop: 0 },
  thumb: {
    position: 'absolute',
    start: 0,
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: THUMB_SIZE / 2,
    // A light thumb must be seen on a light page too.
    boxShadow: '0 1px 4px rgba(3, 18, 26, 0.3)',
  },
  hidden: { opacity: 0 },
  touchArea: { ...StyleSheet.absoluteFill, userSelect: 'none' },
  debugTouchArea: { backgroundColor: DEBUG_COLOR },
  debugTouchFrame: { position: 'absolute', backgroundColor: DEBUG_COLOR },
});
