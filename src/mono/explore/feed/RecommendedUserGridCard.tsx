import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/kits/common/press/PressArea';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { RecommendedPerson } from './RecommendedPerson';
import { type RecommendedUserCardProps, useFollowUser } from './useFollowUser';

/** Somebody to follow, where there is nothing else to see. */
export function RecommendedUserGridCard(props: RecommendedUserCardProps) {
  const { isFollowed, isLoading, followLabel, handlePress, handlePressFollow } = useFollowUser({
    ...props,
    activeTab: 'FOLLOW EMPTY STATE',
  });
  return (
    <View style={styles.card}>
      <PressArea accessibilityRole="link" onPress={handlePress} style={styles.person}>
        <RecommendedPerson {...props} />
      </PressArea>
      <PressArea
        accessibilityRole="button"
        accessibilityLabel={`${followLabel}, ${props.username}`}
        disabled={isLoading}
        onPress={handlePressFollow}
        style={[styles.button, isFollowed && styles.followedButton]}
      >
        <ZNKText variant="title-3" style={[styles.label, isFollowed && styles.followedLabel]}>
          {followLabel}
        </ZNKText>
      </PressArea>
    </View>
  );
}

const { border, color, spacing, typography } = appResources;
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    paddingBottom: spacing.s,
    borderWidth: border.width.thin,
    borderRadius: border.radius.default,
    borderColor: color.uiLightPrimary,
    backgroundColor: color.uiDarkPrimary,
  },
  person: { flexGrow: 1, paddingTop: spacing.s, paddingHorizontal: spacing.s },
  button: {
    alignSelf: 'center',
    maxWidth: '100%',
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.s,
    borderRadius: 16,
    backgroundColor: color.uiBluePrimary,
  },
  followedButton: { backgroundColor: color.uiLightStain },
  label: { ...typography.weightMedium, color: color.uiLightPrimary, textAlign: 'center' },
  followedLabel: { color: color.uiBluePrimary },
});
