/*
 * Opens the menu of a screen from its header. The button holds no state: a press sets a parameter
 * on the screen's route, and ContextualMenuDialog reads it there to show the menu.
 */
import { StyleSheet, View } from 'react-native';
import { MoreHorizontalIcon } from '@/kits/common/pictures/MoreHorizontalIcon';
import { MoreVerticalIcon } from '@/kits/common/pictures/MoreVerticalIcon';
import { type WithSmartKeyProps, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { isAndroid } from '@/platform/operatingSystem';
import type { CompatNavigation } from '@/shared/navigation/types';
import { openContextualMenu } from './contextualMenuActions';
import { useNextTurn } from './useNextTurn';

/**
 * The navigation must be that of the screen itself, since the parameter lands on its route.
 */
interface ContextualMenuButtonProps extends Pick<WithSmartKeyProps, 'smartKey'> {
  /** Of the screen whose menu the button opens. */
  navigation: Pick<CompatNavigation, 'setParams'>;
  /**
   * Called after the parameter has been set, once for each press.
   */
  onOpen?: () => void;
}

export function ContextualMenuButton({ navigation, onOpen, smartKey }: ContextualMenuButtonProps) {
  // Each press queues its own task, so two quick presses open twice; unmounting drops those still
  // waiting.
  const onNextTurn = useNextTurn();
  const handleOpenContextualMenu = () =>
    onNextTurn(() => {
      openContextualMenu(navigation);
      onOpen?.();
    });
  const MenuIcon = isAndroid() ? MoreVerticalIcon : MoreHorizontalIcon;

  return (
    <ZNKTouchableWrapper
      smartKey={smartKey}
      accessibilityLabel={getText('general_header_menu_accessibility_label')}
      onPress={handleOpenContextualMenu}
    >
      <View style={styles.box}>
        <MenuIcon accentColor={white} fillColor={white} />
      </View>
    </ZNKTouchableWrapper>
  );
}

/**
 * Declared below the component, yet ready in time: it is read on render, after the module has
 * loaded.
 */
const white = appResources.color.uiLightPrimary;
const styles = StyleSheet.create({
  box: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
