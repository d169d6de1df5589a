import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { NoSearchResultPicture } from './NoSearchResultPicture';

interface NothingFoundProps {
  title?: string;
  message?: string;
}

/** Stands where there are no articles. */
export const NothingFound = ({ title, message }: NothingFoundProps) => (
  <View style={styles.place}>
    <NoSearchResultPicture width={143} height={150} />
    {title ? (
      <ZNKText variant="title-2" style={styles.text}>
        {title}
      </ZNKText>
    ) : null}
    <ZNKText ink="secondary" style={styles.text}>
      {message}
    </ZNKText>
  </View>
);

const { spacing } = appResources;

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: spacing.xs, padding: spacing.xl },
  text: { maxWidth: '100%', textAlign: 'center' },
});
