import type { ComponentType, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { useKZTheme } from '../../theme/useKZTheme';
import { KZText } from '../KZText';
import type { StepperColor } from './stepperColor';

export interface StepperRightContentProps {
  title?: string;
  label?: string;
  Icon?: ComponentType<PictureProps>;
  CustomComponent?: ReactElement;
}

export function StepperRightContent({
  title,
  label,
  Icon,
  CustomComponent,
  color,
}: StepperRightContentProps & { color: StepperColor }) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const { KZSize } = KZPrimitives;
  return (
    <View
      style={[
        styles.column,
        { marginLeft: KZSize.sm, paddingVertical: KZSize.md, paddingRight: KZSize.md },
      ]}
    >
      <KZText ink={color.titleColor} style={{ marginBottom: KZSize.xs }}>
        {title}
      </KZText>
      <View style={styles.labelRow}>
        {Icon && (
          <View style={{ marginRight: KZSize.sm }}>
            <Icon width={16} height={16} accentColor={KZComponents[color.contentColor]} />
          </View>
        )}
        <KZText
          variant="paragraphSmall"
          ink={color.contentColor}
          numberOfLines={2}
          style={styles.label}
        >
          {label}
        </KZText>
      </View>
      {CustomComponent && <View style={{ marginTop: KZSize.md }}>{CustomComponent}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignSelf: 'flex-start' },
  labelRow: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1 },
});
