import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { PostsPicture } from './PostsPicture';

interface ExploreEmptyStateProps {
  title: string;
  subtitle?: string;
}

/** Fills a page of explore, or what is left of it, where there is nothing to show. */
export const ExploreEmptyState = ({ title, subtitle }: ExploreEmptyStateProps) => (
  <View style={styles.page}>
    <PostsPicture size={80} />
    <ZNKText variant="title-2" style={styles.title}>
      {title}
    </ZNKText>
    <ZNKText variant="ui-small" style={styles.subtitle}>
      {subtitle}
    </ZNKText>
  </View>
);

const { color, spacing } = appResources;
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: '10%' },
  title: {
    marginTop: spacing.l,
    marginBottom: spacing.s,
    color: color.uiLightPrimary,
    textAlign: 'center',
  },
  subtitle: { marginBottom: spacing.s, color: color.uiLightSecondary, textAlign: 'center' },
});
