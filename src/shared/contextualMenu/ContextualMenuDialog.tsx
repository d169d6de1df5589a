import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { type NavigationProps, withNavigation } from '@/shared/navigation/navigationCompat';
import { push } from '@/shared/navigation/push';
import {
  type ContextualMenuEntry,
  closeContextualMenu,
  setContextualMenuConfig,
} from './contextualMenuActions';
import { getConfigContextualMenu, getIsContextualMenuVisible } from './contextualMenuReaders';
import { createTopMenu } from './createTopMenu';
import { useNextTurn } from './useNextTurn';

interface MenuOverScreenProps extends NavigationProps {
  /** The rows of this screen's menu; without any it has the default ones. */
  initialConfig?: ContextualMenuEntry[] | null;
  children?: ReactNode;
}

function MenuOverScreen({ navigation, initialConfig, children }: MenuOverScreenProps) {
  const onNextTurn = useNextTurn();
  const handleCloseContextualMenu = () => onNextTurn(() => closeContextualMenu(navigation));

  // biome-ignore lint/correctness/useExhaustiveDependencies: the rows are set once, when the screen opens.
  useEffect(() => {
    setContextualMenuConfig(navigation, initialConfig);
  }, []);

  return (
    <View style={styles.screen}>
      {children}
      {createTopMenu(
        getConfigContextualMenu(navigation),
        push,
        handleCloseContextualMenu,
        getIsContextualMenuVisible(navigation),
      )}
    </View>
  );
}

/** Holds a screen and the menu that its header opens over it. */
export const ContextualMenuDialog = withNavigation(MenuOverScreen);

const styles = StyleSheet.create({ screen: { flex: 1 } });
