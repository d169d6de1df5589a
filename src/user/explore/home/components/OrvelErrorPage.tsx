import { StyleSheet, View } from 'react-native';
import { ErrorStateView } from '@/shared/pageState/ErrorStateView';
import { OrvelNavigationBar } from './OrvelNavigationBar';

/** A page that has failed. Its bar leads back. */
export const OrvelErrorPage = () => (
  <View style={styles.page}>
    <OrvelNavigationBar />
    <View style={styles.page}>
      <ErrorStateView style={styles.error} />
    </View>
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1 }, error: { width: '100%' } });
