import { ScrollView, StyleSheet, View } from 'react-native';
import { useKZTheme } from '../../theme/useKZTheme';
import { StepperLeftContent, type StepperLeftContentProps } from './StepperLeftContent';
import { type StepMarkerType, StepperMiddleContent } from './StepperMiddleContent';
import { StepperRightContent, type StepperRightContentProps } from './StepperRightContent';
import { getStepperColor, type StepperColorVariant } from './stepperColor';
import { stepStatus } from './stepStatus';

interface KZProgressStepperVerticalProps {
  steps: readonly { left?: StepperLeftContentProps; right?: StepperRightContentProps }[];
  activeStepIndex: number;
  colorVariant?: StepperColorVariant;
  /** How the steps that are not done are marked. */
  markerType?: StepMarkerType;
  enableLeftContent?: boolean;
  testID?: string;
}

/** The steps of a process below each other, with what belongs to each beside its marker. */
export function KZProgressStepperVertical({
  steps,
  activeStepIndex,
  colorVariant = 'GREY',
  markerType = 'DOTS',
  enableLeftContent = false,
  testID,
}: KZProgressStepperVerticalProps) {
  const { KZSize } = useKZTheme().KZPrimitives;
  const color = getStepperColor(colorVariant);
  return (
    <ScrollView testID={testID}>
      {steps.map(({ left, right }, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a step is its place in the process
          key={index}
          style={[styles.row, { marginBottom: KZSize.xs }]}
        >
          {enableLeftContent && <StepperLeftContent {...left} color={color} />}
          <StepperMiddleContent
            isFirst={index === 0}
            isLast={index === steps.length - 1}
            status={stepStatus(index, activeStepIndex)}
            markerType={markerType}
            color={color}
            label={`${index + 1}`}
            testID={testID && `${testID}-MiddleComponent`}
          />
          <StepperRightContent {...right} color={color} />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'flex-start' } });
