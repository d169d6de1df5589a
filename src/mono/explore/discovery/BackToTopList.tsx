import { type ComponentType, type Ref, useEffect, useRef, useState } from 'react';
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { useScrollRest } from '@/kits/common/scroll/useScrollRest';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { withVisibilityRootMonitor } from '@/platform/visibility/withVisibilityRootMonitor';
import { HashtagScrollToTopButton } from '../components/HashtagScrollToTopButton';

/** How long the way up takes at most, in milliseconds. */
const WAY_UP = 1000;

const MonitoredList = withVisibilityRootMonitor(FlatList as ComponentType<FlatListProps<unknown>>);

/** Fills a dark page with a list, and offers the way back to its top from more than a screen below. */
export function BackToTopList<Item>(props: FlatListProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  const arrival = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isFarDown, setIsFarDown] = useState(false);
  const rest = useScrollRest(({ nativeEvent }) => {
    clearTimeout(arrival.current);
    setIsFarDown(nativeEvent.contentOffset.y > ZNKUtil.getScreenHeight());
  });
  useEffect(() => () => clearTimeout(arrival.current), []);

  const goToTop = () => {
    list.current?.scrollToOffset({ offset: 0, animated: true });
    clearTimeout(arrival.current);
    arrival.current = setTimeout(() => setIsFarDown(false), WAY_UP);
  };

  return (
    <View style={styles.page}>
      <MonitoredList
        {...(props as FlatListProps<unknown>)}
        {...rest}
        forwardedRef={list as Ref<never>}
        removeClippedSubviews
        refreshing={false}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
      />
      {isFarDown && <HashtagScrollToTopButton onPress={goToTop} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appResources.color.uiDarkPrimary },
});
