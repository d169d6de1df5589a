import { StyleSheet, View } from 'react-native';
import { ZNKLoadingIndicator } from '@/kits/znk';

export const CenteredLoadingView = () => (
  <View style={styles.place}>
    <ZNKLoadingIndicator />
  </View>
);

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
