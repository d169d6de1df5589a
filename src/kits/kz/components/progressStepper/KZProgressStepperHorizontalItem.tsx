import { type DimensionValue, StyleSheet, View, type ViewProps } from 'react-native';
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { doneStepAccess, stepAccess } from '@/kits/common/stepAccess';
import type { KZComponents } from '../../theme/componentTokens';
import { useKZTheme } from '../../theme/useKZTheme';
import { KZDivider } from '../KZDivider';
import { KZText } from '../KZText';
import type { StepStatus } from './stepStatus';

/** On a light background and, inverted, on a dark or coloured one. */
type Tokens = [plain: keyof KZComponents, inverted: keyof KZComponents];

interface StepLook {
  fill: Tokens;
  border?: keyof KZComponents;
  labelInk: Tokens;
  connector: Tokens;
}

const doneFill: Tokens = [
  'KZUiIndicatorStepperBgcolorDone',
  'KZUiIndicatorStepperBgcolorDoneInverted',
];

const looks: Record<StepStatus, StepLook> = {
  DONE: {
    fill: doneFill,
    labelInk: ['KZUiIndicatorStepperInkDone', 'KZUiIndicatorStepperInkDoneInverted'],
    connector: doneFill,
  },
  IN_PROGRESS: {
    fill: ['KZUiIndicatorStepperBgcolorCurrent', 'KZUiIndicatorStepperBgcolorCurrentInverted'],
    border: 'KZStyleLineBordercolorActive',
    labelInk: ['KZStyleTextInkPrimary', 'KZStyleTextInkPrimaryInvert'],
    connector: ['KZStyleLineBordercolorSubtleInvert', 'KZStyleLineBordercolorSubtleInvert'],
  },
  INACTIVE: {
    fill: ['KZStyleSurfaceBgcolorDisabled', 'KZUiIndicatorStepperBgcolorNextInverted'],
    border: 'KZStyleLineBordercolorBold',
    labelInk: ['KZStyleTextInkSecondary', 'KZStyleTextInkSecondaryInvert'],
    connector: ['KZStyleLineBordercolorBold', 'KZStyleLineBordercolorBold'],
  },
};

const pictureInk: Tokens = ['KZStyleIconInkAccent', 'KZStyleIconInkHighlightGreen'];

interface KZProgressStepperHorizontalItemProps {
  label: string;
  index: number;
  status: StepStatus;
  inverted: boolean;
  isLast: boolean;
  labelMaxWidth: DimensionValue;
  onLayout: ViewProps['onLayout'];
}

export function KZProgressStepperHorizontalItem({
  label,
  index,
  status,
  inverted,
  isLast,
  labelMaxWidth,
  onLayout,
}: KZProgressStepperHorizontalItemProps) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const { KZSize } = KZPrimitives;
  const side = inverted ? 1 : 0;
  const color = (tokens: Tokens) => KZComponents[tokens[side]] as string;
  const look = looks[status];
  return (
    <View {...stepAccess(status === 'IN_PROGRESS')} onLayout={onLayout} style={styles.item}>
      <View
        {...(status === 'DONE' && doneStepAccess())}
        style={[
          styles.indicator,
          {
            marginRight: KZSize.sm,
            backgroundColor: color(look.fill),
            borderColor: look.border ? (KZComponents[look.border] as string) : 'transparent',
          },
        ]}
      >
        {status === 'DONE' ? (
          <CheckIcon width={16} height={16} accentColor={color(pictureInk)} />
        ) : (
          <KZText
            variant="uiNormalEm"
            ink={
              status === 'IN_PROGRESS'
                ? 'KZStyleTextInkPrimaryInvert'
                : 'KZStyleTextInkSecondaryInvert'
            }
          >
            {index + 1}
          </KZText>
        )}
      </View>
      <KZText ink={look.labelInk[side]} numberOfLines={1} style={{ maxWidth: labelMaxWidth }}>
        {label}
      </KZText>
      {!isLast && (
        <View style={{ marginHorizontal: KZSize.sm }}>
          <KZDivider
            length="FIXED"
            lineLength={20}
            orientation="HORIZONTAL"
            type="CUSTOM"
            borderColor={color(look.connector)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center' },
  indicator: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    borderWidth: 1,
  },
});
