import { StyleSheet, View } from 'react-native';
import { copyStatics } from '@/platform/copyStatics';
import { withContextualMenuDialog } from '@/shared/contextualMenu/withContextualMenuDialog';
import type { ScreenComponent } from '@/shared/navigation/types';

/** Makes a screen fill its place and puts the contextual menu over it. */
export function wrapScreen<Screen extends ScreenComponent>(Component: Screen): Screen {
  const Inner: ScreenComponent = Component;
  const FillingScreen = (props: object) => (
    <View style={styles.slot}>
      <Inner {...props} style={styles.screen} />
    </View>
  );
  return withContextualMenuDialog()(copyStatics(FillingScreen, Component)) as unknown as Screen;
}

const styles = StyleSheet.create({
  slot: { flex: 1 },
  screen: { top: 0, left: 0, flex: 1 },
});
