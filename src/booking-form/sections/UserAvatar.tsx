import { StyleSheet, View } from 'react-native';
import { PersonIcon } from '@/kits/common/pictures/PersonIcon';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { CdnImage } from '@/shared/images/CdnImage';

const { color, typography } = appResources;

interface UserAvatarProps {
  name?: string;
  picture?: string;
  /** The picture can't be shown. */
  onError?: () => void;
}

const getInitials = (name?: string) => name?.match(/\b\w/g)?.slice(0, 2).join('').toUpperCase();

/** A customer's picture, or else their initials. Scripts without any, and nobody in particular, get an icon. */
export function UserAvatar({ name, picture, onError }: UserAvatarProps) {
  const initials = getInitials(name);
  return (
    <View style={styles.circle}>
      {picture ? (
        <CdnImage
          source={{ uri: picture }}
          resizeMode="contain"
          style={styles.picture}
          onError={onError}
        />
      ) : initials ? (
        <ZNKText style={styles.initials}>{initials}</ZNKText>
      ) : (
        <PersonIcon accentColor={color.uiDarkSecondary} />
      )}
    </View>
  );
}

const SIZE = 40;

const styles = StyleSheet.create({
  circle: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    overflow: 'hidden',
    backgroundColor: color.uiLightNeutral,
  },
  picture: { width: SIZE, height: SIZE },
  initials: { ...typography.uiSmall, color: color.uiDarkSecondary },
});
