/*
 * Draws the menu over a screen and carries out the row that is tapped. It keeps no visibility of
 * its own: the owner passes it in, and each way out calls closeButtonAction, which has to make the
 * owner hide the menu. A row either pushes a route or opens a link, and the platform decides
 * whether a link waits until the menu has gone.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { ZNKModal, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { deviceInfo } from '@/platform/deviceInfo';
import { interactionHelpers } from '@/platform/interactionHelpers';
import { isiOS } from '@/platform/operatingSystem';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { navigationService } from '@/shared/navigation/navigationService';
import type { push } from '@/shared/navigation/push';
import type { RouteData } from '@/shared/navigation/types';
import type { ContextualMenuEntry } from './contextualMenuActions';

export interface TopMenuProps {
  /** Null shows the head of the menu alone. */
  routes: ContextualMenuEntry[] | null;
  push: typeof push;
  /** Every way out of the menu calls it. */
  closeButtonAction: () => void;
  visibility: boolean;
}

/** The menu that slides down over a screen. */
export function TopMenu({ routes, closeButtonAction, visibility }: TopMenuProps) {
  // However often rows are tapped while the menu leaves, one target opens: HOME, HOME, HELP in
  // quick succession opens home alone.
  const handleMenuItemPress = useOpeningPress((entry: ContextualMenuEntry) => {
    const open = () => {
      // A route name wins over a link when an entry has both. The whole entry is handed on, so its
      // params reach the new screen. Without clearTop the host is told false.
      if (entry.routeName) navigationService.push(entry as RouteData);
      else deepLinkOpener.openURL(entry.url, entry.clearTop ?? false);
    };
    // Routes don't wait, not even on iOS, because they are pushed inside the application and not
    // opened by the host.
    if (!entry.routeName && isiOS()) {
      // The phone would close what the host opens in the place of the menu that is leaving.
      interactionHelpers.runAfterModalClose(closeButtonAction, open);
    } else {
      // The dialog's close action merely queues its change for the next turn, so open runs while
      // the menu is still marked visible.
      closeButtonAction();
      open();
    }
  });

  // Version 5.12.0 reads "V5.12.0"; an unknown one leaves the bare "V".
  const version = `V${deviceInfo.getApplicationVersion() ?? ''}`;

  // The pressable fills the screen, so a tap beside the panel or on plain text such as the version
  // closes the menu. It stays out of the accessibility tree and the tab order, or it would hide
  // the rows inside it from a screen reader. Rows and the close button take their own presses.
  return (
    <ZNKModal
      isVisible={visibility}
      animationIn="slideInDown"
      animationOut="slideOutUp"
      backdropOpacity={0.5}
      hideOnBack
      accessibilityLabel={getText('general_header_menu_accessibility_label')}
      onBackButtonPress={closeButtonAction}
      style={styles.modal}
    >
      <Pressable accessible={false} tabIndex={-1} style={styles.screen} onPress={closeButtonAction}>
        <View style={styles.panel}>
          <View style={[styles.head, { marginTop: ZNKUtil.getStatusBarHeight() }]}>
            <ZNKText style={styles.headText}>{version}</ZNKText>
            <ZNKTouchableWrapper isFeedbackEnabled={false} onPress={closeButtonAction}>
              <View>
                <ZNKText style={styles.headText}>
                  {getText('general_button_close').toUpperCase()}
                </ZNKText>
              </View>
            </ZNKTouchableWrapper>
          </View>
          <View style={styles.divider} />
          {routes?.map((entry, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a row is known by its place alone.
            <ZNKTouchableWrapper key={position} onPress={() => handleMenuItemPress(entry)}>
              <View style={styles.row}>
                <ZNKText style={isiOS() ? styles.labelOniOS : styles.label}>{entry.label}</ZNKText>
              </View>
            </ZNKTouchableWrapper>
          ))}
        </View>
      </Pressable>
    </ZNKModal>
  );
}

/**
 * Read once when the module loads; the component uses the styles only on render, so they may stand
 * below it.
 */
const { color, spacing } = appResources;
const styles = StyleSheet.create({
  modal: { margin: 0 },
  screen: { flex: 1, justifyContent: 'flex-start' },
  panel: { backgroundColor: color.brandKarvelBlue },
  head: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: color.brandKarvelBlue,
  },
  headText: { marginHorizontal: spacing.m, color: color.uiLightPrimary },
  divider: { height: 0.5, backgroundColor: color.uiBlueDark, opacity: 0.3 },
  row: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.brandKarvelBlue,
  },
  label: { color: color.uiLightPrimary, fontSize: 14, fontWeight: 'normal' },
  labelOniOS: { color: color.uiLightPrimary, fontSize: 16, fontWeight: 'bold' },
});
