import { type ReactNode, use } from 'react';
import { Animated, View } from 'react-native';
import { CollapsingSceneContext, useCollapsingScene } from './collapsingScene';

/** Holds an error or a message in place of a scene's list, in the middle of what the header leaves free. */
export function CollapsingSceneView({ children }: { children: ReactNode }) {
  const minHeight = use(CollapsingSceneContext)?.freeHeight;
  return (
    <Animated.FlatList
      {...useCollapsingScene()}
      data={null}
      renderItem={null}
      ListEmptyComponent={<View style={{ minHeight }}>{children}</View>}
    />
  );
}
