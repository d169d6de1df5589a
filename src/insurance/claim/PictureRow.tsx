import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { CdnImage } from '@/shared/images/CdnImage';

interface PictureRowProps {
  title?: string;
  /** Their addresses. */
  pictures: readonly (string | undefined)[];
}

/** A question of a claim that was answered with photos. */
export const PictureRow = ({ title = '', pictures }: PictureRowProps) => (
  <View>
    <ZNKText variant="ui-small">{title}</ZNKText>
    {pictures.map((uri, index) => (
      <View
        // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may come twice.
        key={index}
        testID="fileInfoItem"
        style={[styles.picture, index > 0 && styles.divided]}
      >
        <CdnImage source={{ uri }} resizeMode="cover" style={styles.thumbnail} />
        <ZNKText variant="ui-small" ink="secondary" numberOfLines={2} style={styles.label}>
          {`${title} (${index + 1})`}
        </ZNKText>
      </View>
    ))}
  </View>
);

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  picture: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    paddingVertical: spacing.xs,
  },
  divided: { borderTopWidth: border.width.thin, borderColor: color.uiLightSecondary },
  thumbnail: { width: 44, height: 44, borderRadius: border.radius.default },
  label: { flex: 1 },
});
