import { StyleSheet, View } from 'react-native';
import { ZNKImage, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { ImageWithFallback } from '@/shared/images/ImageWithFallback';
import type { RecommendedUser } from '../exploreFeedApi';

type RecommendedPersonProps = Omit<RecommendedUser, 'profileLink'> & {
  /** Whether the button to follow reaches into the room below. */
  isInRow?: boolean;
};

/** Who is recommended: a picture with a badge, the name and a few words. */
export const RecommendedPerson = ({
  username,
  bioData,
  profilePicture,
  userIcon,
  isInRow = false,
}: RecommendedPersonProps) => (
  <View style={styles.person}>
    <View style={styles.pictureBox}>
      <ImageWithFallback
        source={{ uri: profilePicture }}
        resizeMode="cover"
        style={styles.picture}
        containerStyle={styles.rounded}
      />
      {userIcon && (
        <ZNKImage
          source={{ uri: userIcon }}
          resizeMode="cover"
          style={[styles.badge, isInRow && styles.shiftedBadge]}
        />
      )}
    </View>
    <ZNKText variant="ui-tiny" ink="white" numberOfLines={1} style={styles.name}>
      {username}
    </ZNKText>
    {Boolean(bioData) && (
      <ZNKText
        variant="caption-micro"
        numberOfLines={2}
        style={[styles.biography, isInRow && styles.aboveButton]}
      >
        {bioData}
      </ZNKText>
    )}
  </View>
);

const { color, spacing, typography } = appResources;
const styles = StyleSheet.create({
  person: { alignItems: 'center' },
  pictureBox: { marginBottom: spacing.xs },
  picture: { width: 56, height: 56, borderRadius: 21 },
  rounded: { overflow: 'hidden' },
  badge: { position: 'absolute', right: 0, bottom: 0, width: 16, height: 16 },
  shiftedBadge: { right: -spacing.xxs },
  name: { ...typography.weightMedium, marginBottom: spacing.xxs, textAlign: 'center' },
  biography: {
    ...typography.weightRegular,
    lineHeight: 12,
    marginBottom: spacing.s,
    color: color.uiLightSecondary,
    textAlign: 'center',
  },
  aboveButton: { marginBottom: spacing.l },
});
