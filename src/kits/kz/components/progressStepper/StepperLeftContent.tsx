import { View } from 'react-native';
import { useKZTheme } from '../../theme/useKZTheme';
import { KZText } from '../KZText';
import type { StepperColor } from './stepperColor';

export interface StepperLeftContentProps {
  title?: string;
  label?: string;
}

export function StepperLeftContent({
  title,
  label,
  color,
}: StepperLeftContentProps & { color: StepperColor }) {
  const { KZSize } = useKZTheme().KZPrimitives;
  return (
    <View
      style={{
        width: 59,
        marginTop: KZSize.md,
        marginLeft: KZSize.md,
        marginRight: KZSize.sm,
        paddingBottom: KZSize.md,
      }}
    >
      <KZText ink={color.titleColor} style={{ marginBottom: KZSize.xs }}>
        {title}
      </KZText>
      <KZText variant="paragraphSmall" ink={color.contentColor}>
        {label}
      </KZText>
    </View>
  );
}
