import { StyleSheet } from 'react-native';
import { useKZTheme } from '@/kits/kz';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

export const SectionTitle = ({ text }: { text: string }) => (
  <ZNKText
    variant="title-3"
    style={[styles.title, { color: useKZTheme().KZComponents.KZStyleTextInkSecondary }]}
  >
    {text}
  </ZNKText>
);

const { spacing } = appResources;

const styles = StyleSheet.create({
  title: { marginHorizontal: spacing.m, marginBottom: spacing.xs },
});
