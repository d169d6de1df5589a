import { StyleSheet, View } from 'react-native';
import { useKZTheme } from '../../theme/useKZTheme';
import { DoneMarker, Dots, NumberMarker } from './StepMarker';
import type { StepperColor } from './stepperColor';
import type { StepStatus } from './stepStatus';

export type StepMarkerType = 'DOTS' | 'NUMBER';

interface StepperMiddleContentProps {
  isFirst: boolean;
  isLast: boolean;
  status: StepStatus;
  markerType: StepMarkerType;
  color: StepperColor;
  label: string;
  testID?: string;
}

/** The marker of one step and its share of the line that runs through all. */
export function StepperMiddleContent({
  isFirst,
  isLast,
  status,
  markerType,
  color,
  label,
  testID,
}: StepperMiddleContentProps) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const line = { backgroundColor: color.lineColor };
  return (
    <View
      testID={testID}
      style={[
        styles.column,
        {
          paddingHorizontal: KZPrimitives.KZSize.md,
          backgroundColor: KZComponents.KZStyleSurfaceBgcolorInventory,
        },
      ]}
    >
      <View style={isFirst ? styles.topSpace : [styles.upperLine, line]} />
      {status === 'DONE' ? (
        <DoneMarker color={color} />
      ) : markerType === 'DOTS' ? (
        <Dots color={color} testID={testID && `${testID}-DotsMarker`} />
      ) : (
        <NumberMarker color={color} label={label} status={status} />
      )}
      <View style={isLast ? styles.bottomSpace : [styles.lowerLine, line]} />
    </View>
  );
}

const LINE_WIDTH = 2;
const LINE_RADIUS = 4;

const styles = StyleSheet.create({
  column: { width: 44, alignSelf: 'stretch', alignItems: 'center' },
  topSpace: { height: 12 },
  upperLine: {
    width: LINE_WIDTH,
    height: 10,
    borderBottomLeftRadius: LINE_RADIUS,
    borderBottomRightRadius: LINE_RADIUS,
  },
  lowerLine: {
    flex: 1,
    width: LINE_WIDTH,
    borderTopLeftRadius: LINE_RADIUS,
    borderTopRightRadius: LINE_RADIUS,
  },
  bottomSpace: { flex: 1 },
});
