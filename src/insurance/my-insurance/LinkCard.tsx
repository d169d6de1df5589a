import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { ZNKCardView, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface LinkCardProps {
  Icon: ComponentType<PictureProps>;
  text: string;
  onPress: () => void;
}

/** Leads to another page, above a list. */
export const LinkCard = ({ Icon, text, onPress }: LinkCardProps) => (
  <ZNKCardView style={styles.card}>
    <ZNKTouchableWrapper onPress={onPress}>
      <View style={styles.row}>
        <Icon accentColor={color.uiBluePrimary} />
        <ZNKText style={styles.text}>{text}</ZNKText>
        <ChevronRightIcon accentColor={color.uiDarkSecondary} />
      </View>
    </ZNKTouchableWrapper>
  </ZNKCardView>
);

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  card: { marginHorizontal: spacing.m, marginTop: spacing.m },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, padding: spacing.m },
  text: { flex: 1 },
});
