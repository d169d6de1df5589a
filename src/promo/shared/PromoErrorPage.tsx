import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { useLatest } from '@/platform/useLatest';
import { BackTouchable } from '@/shared/navigation/headers/BackTouchable';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';
import { getCoveredHeight } from './headerMetrics';
import { PromoFailure } from './PromoFailure';

/** A screen of promotions that has failed, under the navigator's own header. */
export function PromoErrorPage({ onRetry }: { onRetry: () => void }) {
  const navigation = useNavigationCompat();
  const latest = useLatest(navigation);
  useLayoutEffect(() => {
    latest.current.setOptions({
      headerShown: true,
      title: '',
      headerLeft: () => <PromoHeaderBackButton onPress={() => latest.current.goBack()} />,
      headerRight: () => null,
    });
    return () => latest.current.setOptions({ headerShown: false });
  }, [latest]);

  return (
    <View style={styles.page}>
      <PromoFailure onRetry={onRetry} />
    </View>
  );
}

const PromoHeaderBackButton = ({ onPress }: { onPress: () => void }) => (
  <BackTouchable onPress={onPress} style={{ marginTop: getCoveredHeight() }} />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appResources.color.uiLightPrimary },
});
