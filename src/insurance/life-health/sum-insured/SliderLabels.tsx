import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { clamp } from '@/kits/common/clamp';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface SliderLabelsProps {
  labels: readonly string[];
  /** From an end of the track to its first stop. */
  inset: number;
}

/** Two labels stand at the ends of a slider. More stand each under its stop, as far as there is room. */
export const SliderLabels = ({ labels, inset }: SliderLabelsProps) =>
  labels.length > 2 ? (
    <StopLabels key={labels.join()} labels={labels} inset={inset} />
  ) : (
    <View style={styles.ends}>
      {labels.map((label) => (
        <ZNKText key={label} variant="ui-tiny" ink="secondary" style={styles.end}>
          {label}
        </ZNKText>
      ))}
    </View>
  );

function StopLabels({ labels, inset }: SliderLabelsProps) {
  const [rowWidth, setRowWidth] = useState(0);
  const [widths, setWidths] = useState<Readonly<Record<number, number>>>({});
  const isMeasured = rowWidth > 0 && Object.keys(widths).length === labels.length;
  const places = isMeasured ? placeLabels(Object.values(widths), rowWidth, inset) : [];
  return (
    <View
      onLayout={({ nativeEvent }) => setRowWidth(nativeEvent.layout.width)}
      style={styles.stops}
    >
      {labels.map((label, index) => {
        const place = places[index];
        if (isMeasured && place === undefined) return null;
        return (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a label belongs to its stop.
            key={index}
            onLayout={({ nativeEvent }) => {
              const { width } = nativeEvent.layout;
              setWidths((known) => ({ [index]: width, ...known }));
            }}
            style={[
              styles.stop,
              place === undefined ? styles.hidden : { transform: [{ translateX: place }] },
            ]}
          >
            <ZNKText variant="ui-tiny" ink="secondary" numberOfLines={1}>
              {label}
            </ZNKText>
          </View>
        );
      })}
    </View>
  );
}

const GAP = 6;

/**
 * Where each label begins: centred under its stop, within the row. If they don't all fit, those at equal distances from
 * each other do, and the others have no place.
 */
export function placeLabels(widths: readonly number[], rowWidth: number, inset: number) {
  const last = widths.length - 1;
  const distance = (rowWidth - 2 * inset) / last;
  const starts = widths.map((width, index) =>
    clamp(inset + index * distance - width / 2, 0, rowWidth - width),
  );
  const fits = (stride: number) =>
    last % stride === 0 &&
    starts.every(
      (start, index) =>
        index % stride > 0 ||
        index === 0 ||
        starts[index - stride] + widths[index - stride] + GAP <= start,
    );
  const stride = widths.findIndex((_, index) => index > 0 && fits(index));
  return starts.map((start, index) => (index % (stride > 0 ? stride : last) ? undefined : start));
}

const styles = StyleSheet.create({
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: appResources.spacing.m },
  end: { flexShrink: 1 },
  stops: { height: appResources.typography.uiTiny.lineHeight },
  stop: { position: 'absolute', maxWidth: '48%' },
  hidden: { opacity: 0 },
});
