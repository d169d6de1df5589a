import { StyleSheet, View } from 'react-native';
import { ZNKLoadingIndicator, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

export const PromoLoadingView = ({ text }: { text?: string }) => (
  <View style={styles.place}>
    <ZNKLoadingIndicator />
    {text ? <ZNKText style={styles.text}>{text}</ZNKText> : null}
  </View>
);

const { spacing } = appResources;

const styles = StyleSheet.create({
  place: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: spacing.l,
  },
  text: { marginTop: spacing.s, paddingHorizontal: spacing.m, textAlign: 'center' },
});
