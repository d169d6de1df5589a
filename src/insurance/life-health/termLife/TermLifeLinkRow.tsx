import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { ZNKCardView, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface TermLifeLinkRowProps {
  title?: string;
  icon: ReactNode;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

export const TermLifeLinkRow = ({ title, icon, style, onPress }: TermLifeLinkRowProps) => (
  <ZNKTouchableWrapper onPress={onPress}>
    <ZNKCardView style={[styles.row, style]}>
      {icon}
      <ZNKText variant="title-3" style={styles.title}>
        {title}
      </ZNKText>
      <ChevronRightIcon accentColor={color.uiBluePrimary} />
    </ZNKCardView>
  </ZNKTouchableWrapper>
);

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, padding: spacing.m },
  title: { flex: 1, color: color.uiDarkNeutral },
});
