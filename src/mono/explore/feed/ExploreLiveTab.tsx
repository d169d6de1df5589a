import { useImperativeHandle, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { NativeMerchandisingView } from '@/merchandising/NativeMerchandisingView';
import type { FeedTabProps } from './FeedTabProps';

/** Streams that run just now. The host draws them. */
export function ExploreLiveTab({ ref }: FeedTabProps) {
  const scroller = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => ({
    scrollToTop: () => scroller.current?.scrollTo({ y: 0, animated: true }),
  }));
  return (
    <ScrollView ref={scroller} style={styles.dark}>
      <NativeMerchandisingView
        storefront="livestream"
        pageName="explorefeed-livestream-DLP"
        style={styles.dark}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  dark: { backgroundColor: appResources.color.uiDarkPrimary },
});
