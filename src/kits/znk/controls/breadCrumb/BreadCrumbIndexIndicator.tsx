import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { doneStepAccess } from '@/kits/common/stepAccess';
import { R } from '../../theme/R';
import type { ThemeColorSet } from '../../theme/themeColorSets';
import { ZNKText } from '../ZNKText';
import { INDEX_INDICATOR_DIMENSION, isActive, isCompleted } from './breadCrumbLayout';

/** What every part of a step is drawn from. */
export interface BreadCrumbStepProps {
  theme: ThemeColorSet;
  index: number;
  activeEventIndex?: number;
}

export function BreadCrumbIndexIndicator({
  theme,
  index,
  activeEventIndex,
  style,
}: BreadCrumbStepProps & { style?: StyleProp<ViewStyle> }) {
  const isDone = isCompleted(index, activeEventIndex);
  const isCurrent = isActive(index, activeEventIndex);
  const surface = isDone
    ? { backgroundColor: R.color.uiGreenPrimary, borderColor: R.color.uiGreenPrimary }
    : {
        backgroundColor: isCurrent ? theme.lightPrimary : theme.brand,
        borderColor: theme.lightPrimary,
      };
  return (
    <View {...(isDone && doneStepAccess())} style={[styles.circle, surface, style]}>
      {isDone ? (
        <CheckIcon width={16} height={16} accentColor={theme.lightPrimary} />
      ) : (
        <ZNKText
          style={[
            styles.number,
            { color: isCurrent ? theme.textPrimaryInteractive : theme.borderSubtle },
          ]}
        >
          {index + 1}
        </ZNKText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: INDEX_INDICATOR_DIMENSION,
    height: INDEX_INDICATOR_DIMENSION,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: INDEX_INDICATOR_DIMENSION / 2,
    borderWidth: R.border.width.thick,
  },
  number: { lineHeight: 22 },
});
