import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { NodeProps } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';

/** A part of the page that other nodes, and the page itself, can scroll to. */
function ScrollToContainer({ id, registerScrollableComponent, children }: NodeProps) {
  const view = useRef<View>(null);
  useEffect(() => {
    if (id) registerScrollableComponent?.(id)(view);
  }, [id, registerScrollableComponent]);
  return (
    <View ref={view} nativeID={id}>
      {children}
    </View>
  );
}

export default withStyleProvider()(ScrollToContainer);
