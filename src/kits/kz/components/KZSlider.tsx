import { useState } from 'react';
import { Animated, View } from 'react-native';
import { clamp } from '@/kits/common/clamp';
import { dragSurface } from '@/kits/common/slider/createTouchDrag';
import type { SliderValue } from '@/kits/common/slider/prepareValuesFromProps';
import { thumbAccess } from '@/kits/common/slider/thumbAccess';
import { replaceEntry, snapToStep, THUMB_SIZE } from './slider/sliderArithmetic';
import { useSliderStyle } from './slider/useSliderStyle';
import { useSliderThumbs } from './slider/useSliderThumbs';

interface KZSliderProps<Value extends SliderValue> {
  minValue: number;
  maxValue: number;
  step?: number;
  /** One number, or the lower and the upper end of a range. */
  value: Value;
  onChange?: (value: Value) => void;
  disabled?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

/** Lets the user choose a number or a range on a scale. Its owner keeps the value. */
export function KZSlider<Value extends SliderValue>({
  minValue,
  maxValue,
  step = 1,
  value,
  onChange,
  disabled = false,
  accessibilityLabel,
  testID,
}: KZSliderProps<Value>) {
  /** A new value is of the same kind as the old one. */
  const report = onChange as ((next: SliderValue) => void) | undefined;
  const styles = useSliderStyle();
  const [trackWidth, setTrackWidth] = useState(0);
  const { values, offsets, drags, topThumb } = useSliderThumbs({
    minValue,
    maxValue,
    step,
    value,
    onChange: report,
    disabled,
    trackWidth,
  });

  const isRange = values.length > 1;
  const start = isRange ? values[0] - minValue : 0;
  const end = (values.at(-1) ?? minValue) - minValue;
  const span = maxValue - minValue;
  const pointsPerUnit = span > 0 ? Math.max(trackWidth - THUMB_SIZE / 2, 0) / span : 0;

  const moveBySteps = (thumb: number, steps: number) => {
    const snapped = snapToStep(values[thumb] + steps * step, minValue, maxValue, step);
    const entry = clamp(snapped, values[thumb - 1] ?? minValue, values[thumb + 1] ?? maxValue);
    const next = replaceEntry(isRange ? values : values[0], thumb, entry);
    if (next !== undefined && entry !== values[thumb]) report?.(next);
  };

  const markerCount = step > 1 ? Math.max(Math.ceil(span / step) - 1, 0) : 0;
  const markers = Array.from({ length: markerCount }, (_, index) => step * (index + 1));

  return (
    <View testID={testID} style={styles.container}>
      <View
        onLayout={({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width)}
        style={disabled ? styles.trackDisabled : styles.track}
      >
        <Animated.View
          style={[
            disabled ? styles.fillDisabled : styles.fill,
            { width: pointsPerUnit * (end - start) },
            isRange && {
              transform: [
                {
                  translateX: offsets[0].interpolate({
                    inputRange: [0, trackWidth],
                    outputRange: [0, trackWidth],
                    extrapolate: 'clamp',
                  }),
                },
              ],
            },
          ]}
        />
        {markers.map((at) => {
          const isInside = at > start && at < end;
          if (disabled && !isInside) return null;
          return (
            <View
              key={at}
              style={[
                isInside && !disabled ? styles.stepMarkerActive : styles.stepMarker,
                { transform: [{ translateX: Math.round(pointsPerUnit * at) }] },
              ]}
            />
          );
        })}
        {values.map((entry, thumb) => (
          <Animated.View
            // biome-ignore lint/suspicious/noArrayIndexKey: a thumb is the end of the range that it moves
            key={thumb}
            {...drags[thumb]}
            {...thumbAccess({
              value: entry,
              minimum: minValue,
              maximum: maxValue,
              label: accessibilityLabel,
              isDisabled: disabled,
              onStep: (steps) => moveBySteps(thumb, steps),
            })}
            testID={testID && `${testID}-thumb${thumb}`}
            style={[
              styles.thumb,
              !disabled && dragSurface,
              { zIndex: thumb === topThumb ? 2 : 1, transform: [{ translateX: offsets[thumb] }] },
            ]}
          >
            <View style={styles.thumbGridWrapper}>
              <View style={styles.thumbGrid} />
              <View style={styles.thumbGrid} />
              <View style={styles.thumbGrid} />
            </View>
          </Animated.View>
        ))}
      </View>
    </View>
  );
}
