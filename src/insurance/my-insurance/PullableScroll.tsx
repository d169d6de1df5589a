import { type Ref, useState } from 'react';
import { RefreshControl, ScrollView, type ScrollViewProps } from 'react-native';

interface PullableScrollProps extends ScrollViewProps {
  /** Asks for what the page shows anew, and resolves when that is settled. */
  onPull: () => Promise<unknown>;
  ref?: Ref<ScrollView>;
}

/** A page that loads anew when it is pulled down. */
export function PullableScroll({ onPull, ...rest }: PullableScrollProps) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = async () => {
    setIsRefreshing(true);
    await onPull();
    setIsRefreshing(false);
  };
  return (
    <ScrollView
      {...rest}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
    />
  );
}
