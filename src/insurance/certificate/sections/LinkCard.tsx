import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { detailStyles } from '@/insurance/certificate/details/detailStyles';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { ZNKCardView, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface LinkCardProps {
  Icon: ComponentType<PictureProps>;
  description?: string;
  link?: string;
  onPress: () => void;
}

/** Says something in a few words, and what can be done about it. */
export const LinkCard = ({ Icon, description, link, onPress }: LinkCardProps) => (
  <ZNKCardView style={[detailStyles.card, styles.card]}>
    <Icon accentColor={color.uiBluePrimary} />
    <View style={styles.texts}>
      <ZNKText variant="ui-small">{description}</ZNKText>
      <ZNKTouchableWrapper accessibilityRole="link" hitSlop={spacing.xs} onPress={onPress}>
        <View style={styles.link}>
          <ZNKText style={styles.linkText}>{link}</ZNKText>
        </View>
      </ZNKTouchableWrapper>
    </View>
  </ZNKCardView>
);

const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: spacing.s, marginTop: spacing.s, padding: spacing.m },
  texts: { flex: 1, gap: spacing.xs },
  link: { alignSelf: 'flex-start' },
  linkText: { ...typography.title3, color: color.uiBluePrimary },
});
