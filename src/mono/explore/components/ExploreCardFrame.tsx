import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GradientFill } from '@/kits/common/GradientFill';
import { ZNKImage, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { FeaturedInfo } from '../exploreItems';
import { convertHexToRGBA } from './convertHexToRGBA';

interface ExploreCardFrameProps {
  /** They run into each other from left to right; without any there is no border. */
  colors?: string[];
  featuredInfo?: FeaturedInfo;
  children: ReactNode;
}

/** Puts a coloured border around the picture of a post, and a badge over its upper left corner. */
export const ExploreCardFrame = ({
  colors = [],
  featuredInfo,
  children,
}: ExploreCardFrameProps) => (
  <View style={colors.length > 0 && styles.border}>
    {colors.length > 0 && (
      <GradientFill
        stops={colors.map((color, place) => ({
          color,
          at: place / Math.max(colors.length - 1, 1),
        }))}
      />
    )}
    <View>
      {children}
      <FeaturedBadge {...featuredInfo} />
    </View>
  </View>
);

function FeaturedBadge({ icon, label }: FeaturedInfo) {
  if (!icon && !label) return null;
  const backgroundColor = convertHexToRGBA(
    icon?.bgColor ?? label?.bgColor,
    icon?.bgAlpha ?? label?.bgAlpha,
  );
  return (
    <View pointerEvents="none" style={[styles.badge, { backgroundColor }]}>
      {icon?.url ? (
        <ZNKImage source={{ uri: icon.url }} resizeMode="contain" style={styles.icon} />
      ) : null}
      {label?.text ? (
        <ZNKText variant="ui-tiny" numberOfLines={1} style={[styles.label, { color: label.color }]}>
          {label.text}
        </ZNKText>
      ) : null}
    </View>
  );
}

const { border, spacing, typography } = appResources;
const styles = StyleSheet.create({
  border: { padding: 3, borderRadius: border.radius.default, overflow: 'hidden' },
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.xs,
    paddingVertical: 2,
    borderBottomRightRadius: border.radius.default,
  },
  icon: { width: 20, height: 20, marginRight: spacing.xxs },
  label: { ...typography.weightMedium, flexShrink: 1 },
});
