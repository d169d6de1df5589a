import { type PropsWithChildren, useLayoutEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type BannerHandle, KZNotificationBannerManager } from './KZNotificationBannerManager';

interface KZNotificationBannerProviderProps {
  style?: StyleProp<ViewStyle>;
}

/** Wraps a page, whose banners then show above it. */
export function KZNotificationBannerProvider({
  style,
  children,
}: PropsWithChildren<KZNotificationBannerProviderProps>) {
  const container = useRef<BannerHandle>(null);

  useLayoutEffect(() => {
    if (KZNotificationBannerManager.instance) {
      throw new Error('Notification Banner instance should be only one instance within one page');
    }
    KZNotificationBannerManager.instance = container.current;
    return () => {
      KZNotificationBannerManager.instance = null;
    };
  }, []);

  return (
    <View style={[styles.page, style]}>
      {children}
      <KZNotificationBannerManager ref={container} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
