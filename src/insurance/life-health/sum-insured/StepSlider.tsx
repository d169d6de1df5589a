import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKSlider } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { useFirmValue } from '../useFirmValue';
import { SliderLabels } from './SliderLabels';

interface StepSliderProps {
  /** The stop of the thumb. Without one it stands at the first. */
  value: number;
  minimumValue: number;
  maximumValue: number;
  step: number;
  /** Into how many parts marks divide the track. */
  numberOfPoints?: number;
  /** Two stand at the ends of the track, more stand each under its stop. */
  labels: readonly string[];
  /** Called with each stop that the thumb passes. */
  onValueChange?: (position: number) => void;
  /** Called with the stop at which the thumb was let go. The thumb returns unless `value` follows. */
  onSlidingComplete: (position: number) => void;
  accessibilityLabel?: string;
  /** What a screen reader reads for a stop. */
  describeValue?: (position: number) => string | undefined;
  /** These two name the slider and its thumb for automation. */
  smartKey: string;
  thumbSmartKey: string;
}

/** A slider whose thumb only rests at stops. */
export const StepSlider = memo(function StepSlider({
  value,
  numberOfPoints = 0,
  labels,
  onValueChange,
  onSlidingComplete,
  smartKey,
  thumbSmartKey,
  ...slider
}: StepSliderProps) {
  const [shown, show] = useFirmValue(value);
  return (
    <View testID={smartKey} style={styles.slider}>
      {numberOfPoints > 0 && (
        <View style={styles.marks}>
          {Array.from({ length: numberOfPoints + 1 }, (_, point) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a mark is its place.
            <View key={point} style={styles.mark} />
          ))}
        </View>
      )}
      <ZNKSlider
        {...slider}
        value={shown}
        thumbTestID={thumbSmartKey}
        onChange={onValueChange}
        onSlidingComplete={(position) => {
          show(position);
          onSlidingComplete(position);
        }}
      />
      <SliderLabels labels={labels} inset={THUMB_RADIUS} />
    </View>
  );
});

/** From an end of the track to the middle of a thumb that rests there. */
const THUMB_RADIUS = 10;
const MARK_WIDTH = 2;

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  /** Android goes back when a finger moves sideways from nearer to the edge. */
  slider: { marginHorizontal: spacing.l },
  /** Below the track, so that the thumb hides none. */
  marks: {
    position: 'absolute',
    top: 32,
    left: THUMB_RADIUS - MARK_WIDTH / 2,
    right: THUMB_RADIUS - MARK_WIDTH / 2,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  mark: { width: MARK_WIDTH, height: 6, backgroundColor: color.uiLightSecondary },
});
