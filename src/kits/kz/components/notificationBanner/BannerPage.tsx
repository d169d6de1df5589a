import { type PropsWithChildren, useLayoutEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BannerHandle, BannerManager } from './createBannerManager';

export type BannerPageProps = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

/** A page that holds the one container of a manager above its content. */
export function BannerPage<Options>({
  style,
  Manager,
  children,
}: BannerPageProps & { Manager: BannerManager<Options> }) {
  const container = useRef<BannerHandle<Options>>(null);

  useLayoutEffect(() => {
    if (Manager.instance) {
      throw new Error('Notification Banner instance should be only one instance within one page');
    }
    Manager.instance = container.current;
    return () => {
      Manager.instance = null;
    };
  }, [Manager]);

  return (
    <View style={[styles.page, style]}>
      {children}
      <Manager ref={container} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
