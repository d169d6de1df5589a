import { SafeAreaProviderCompat } from '@react-navigation/elements';
import type { PropsWithChildren } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import {
  SafeAreaInsetsContext,
  SafeAreaProvider,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import { appResources } from '@/kits/znk/theme/appResources';
import { isDrawnUnderStatusBar } from '@/platform/isDrawnUnderStatusBar';

interface RoomForSystemProps extends PropsWithChildren {
  /** Where the screens mind by themselves what the system's bars cover. */
  ownEdges?: ('top' | 'bottom')[];
}

/**
 * Until Android 15 the system kept its bars and its keyboard beside a root. Now it lays them over the root, where pages
 * have their headers, their fields and their last buttons.
 */
export const RoomForSystem = (props: RoomForSystemProps) =>
  isDrawnUnderStatusBar() ? (
    // Known from the start where it can be, so that no page moves as it opens. Then measured: a host may make room, too.
    <SafeAreaProvider initialMetrics={SafeAreaProviderCompat.initialMetrics}>
      <Room {...props} />
    </SafeAreaProvider>
  ) : (
    props.children
  );

function Room({ ownEdges = [], children }: RoomForSystemProps) {
  const covered = useSafeAreaInsets();
  /** What is left for the screens to mind. */
  const remaining = {
    ...covered,
    top: ownEdges.includes('top') ? covered.top : 0,
    bottom: ownEdges.includes('bottom') ? covered.bottom : 0,
  };
  return (
    <>
      <View style={[styles.statusBar, { height: covered.top - remaining.top }]} />
      <KeyboardAvoidingView
        behavior="padding"
        style={[styles.screens, { marginBottom: covered.bottom - remaining.bottom }]}
      >
        {/* Otherwise the headers of navigators would make the same room once more. */}
        <SafeAreaInsetsContext value={remaining}>{children}</SafeAreaInsetsContext>
      </KeyboardAvoidingView>
    </>
  );
}

const styles = StyleSheet.create({
  statusBar: { backgroundColor: appResources.color.brandKarvelBlue },
  screens: { flex: 1 },
});
