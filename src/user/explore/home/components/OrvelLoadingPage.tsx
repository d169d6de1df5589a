import { StyleSheet, View } from 'react-native';
import { getText } from '@/localisation/i18nFacade';
import { FullScreenLoading } from '@/shared/pageState/FullScreenLoading';
import { OrvelNavigationBar } from './OrvelNavigationBar';

/** A page that is on its way. Its bar leads back. */
export const OrvelLoadingPage = () => (
  <View style={styles.page}>
    <OrvelNavigationBar />
    <View style={styles.page}>
      <FullScreenLoading
        title={getText('orvel_loading_general')}
        message={getText('orvel_loading_fullscreen_title')}
        style={styles.loading}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1 }, loading: { position: 'absolute' } });
