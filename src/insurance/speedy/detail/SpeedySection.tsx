import type { ReactElement } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { KZText } from '@/kits/kz';
import { KZPrimitives } from '@/kits/kz/theme/KZPrimitives';

interface SpeedySectionProps extends ViewProps {
  title?: string;
  headerRight?: ReactElement;
}

export const SpeedySection = ({ title, headerRight, children, ...view }: SpeedySectionProps) => (
  <View {...view} style={styles.section}>
    <View style={styles.header}>
      <KZText variant="titleSmall" style={styles.title}>
        {title}
      </KZText>
      {headerRight}
    </View>
    {children}
  </View>
);

const { KZSize } = KZPrimitives;

const styles = StyleSheet.create({
  section: { gap: KZSize.sm, padding: KZSize.lg },
  header: { flexDirection: 'row', alignItems: 'center', gap: KZSize.md },
  title: { flex: 1 },
});
