import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/kits/common/press/PressArea';
import { appResources } from '@/kits/znk/theme/appResources';
import { FOLLOWING_TAB } from '../exploreFeedConstants';
import { FollowIcon } from './FollowIcon';
import { RecommendedPerson } from './RecommendedPerson';
import { type RecommendedUserCardProps, useFollowUser } from './useFollowUser';

/** Somebody to follow, in the row above the posts of those who are followed already. */
export function RecommendedUserCard(props: RecommendedUserCardProps) {
  const { isFollowed, isLoading, followLabel, handlePress, handlePressFollow } = useFollowUser({
    ...props,
    activeTab: FOLLOWING_TAB,
  });
  return (
    <View style={styles.place}>
      <PressArea accessibilityRole="link" onPress={handlePress} style={styles.card}>
        <RecommendedPerson {...props} isInRow />
      </PressArea>
      <PressArea
        accessibilityRole="button"
        accessibilityLabel={`${followLabel}, ${props.username}`}
        disabled={isLoading}
        onPress={handlePressFollow}
        style={styles.button}
      >
        <FollowIcon
          isFollowed={isFollowed}
          width={20}
          height={20}
          accentColor={color.uiLightPrimary}
        />
      </PressArea>
    </View>
  );
}

const { border, color, elevation, spacing } = appResources;
const styles = StyleSheet.create({
  /** Holds all of the button: what reaches out of its parent can't be touched on every phone. */
  place: { width: 110, paddingTop: spacing.s, paddingBottom: spacing.l },
  card: {
    ...elevation.container,
    flexGrow: 1,
    padding: spacing.s,
    borderRadius: border.radius.default,
    backgroundColor: color.uiDarkStain,
  },
  button: {
    position: 'absolute',
    bottom: spacing.l - spacing.ml,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 1,
    // As high as the card, which Android would draw over it otherwise.
    elevation: 2,
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: color.uiBluePrimary,
  },
});
