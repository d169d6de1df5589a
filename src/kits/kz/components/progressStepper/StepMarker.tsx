import { StyleSheet, View } from 'react-native';
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { doneStepAccess } from '@/kits/common/stepAccess';
import { useKZTheme } from '../../theme/useKZTheme';
import { KZText } from '../KZText';
import type { StepperColor } from './stepperColor';
import type { StepStatus } from './stepStatus';

interface MarkerProps {
  color: StepperColor;
}

export function DoneMarker({ color }: MarkerProps) {
  const { KZRadius } = useKZTheme().KZPrimitives;
  return (
    <View
      {...doneStepAccess()}
      style={[
        styles.box,
        { borderRadius: KZRadius.rounded, backgroundColor: color.doneMarkerBgColor },
      ]}
    >
      <CheckIcon width={16} height={16} accentColor={color.doneIconColor} />
    </View>
  );
}

export function Dots({ color, testID }: MarkerProps & { testID?: string }) {
  const { KZRadius } = useKZTheme().KZPrimitives;
  return (
    <View testID={testID} style={styles.box}>
      <View
        style={[styles.ring, { borderRadius: KZRadius.sm, borderColor: color.activeMarkerBgColor }]}
      >
        <View
          style={[
            styles.dot,
            { borderRadius: KZRadius.rounded, backgroundColor: color.activeMarkerBgColor },
          ]}
        />
      </View>
    </View>
  );
}

export function NumberMarker({
  color,
  label,
  status,
}: MarkerProps & { label: string; status: StepStatus }) {
  const { KZRadius } = useKZTheme().KZPrimitives;
  const state = status === 'IN_PROGRESS' ? 'active' : 'inactive';
  return (
    <View
      style={[
        styles.box,
        { borderRadius: KZRadius.sm, backgroundColor: color[`${state}MarkerBgColor`] },
      ]}
    >
      <KZText variant="uiNormalEm" ink={color[`${state}MarkerFontColor`]}>
        {label}
      </KZText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 20,
    height: 20,
    marginVertical: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ring: {
    width: 10,
    height: 10,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 4, height: 4 },
});
