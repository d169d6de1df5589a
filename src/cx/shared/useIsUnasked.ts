import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { BegunAnewContext } from '@/platform/customer';

/**
 * Whether a page shows only because its root began anew for somebody else, who hasn't asked for what its link does by
 * itself. That is the root's first page: whatever lies above it was opened by a press of theirs.
 */
export function useIsUnasked(): boolean {
  const isBegunAnew = useContext(BegunAnewContext);
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const [isUnasked] = useState(
    () => isBegunAnew && navigation?.getState().routes[0].key === route?.key,
  );
  return isUnasked;
}
