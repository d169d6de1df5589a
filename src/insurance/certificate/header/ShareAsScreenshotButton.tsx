/*
 * Shows a share button that first offers its one choice and then calls the function the screen
 * left in its parameters. Where the system has a sheet of its own, that sheet makes the offer and
 * the modal stays closed; elsewhere `isOpen` brings up the modal. Both ways end in `share`, so the
 * check of `takeScreenshot` is made in one place.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ShareIcon } from '@/kits/common/pictures/ShareIcon';
import { ZNKModal, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { isiOS } from '@/platform/operatingSystem';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { showActionSheet } from './showActionSheet';

interface ShareAsScreenshotButtonProps {
  /** A link can bring a text of this name. */
  takeScreenshot: unknown;
}

/** Offers to share what the screen shows as a picture. */
export function ShareAsScreenshotButton({ takeScreenshot }: ShareAsScreenshotButtonProps) {
  // Only the modal depends on this; on an iPhone it stays false.
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  // Pressing the modal's row and choosing from the iPhone's sheet both lead here. For the sheet,
  // closing changes nothing.
  const share = () => {
    close();
    // The value comes from navigation parameters, so it may be missing or a text. Then the press
    // just closes the offer.
    if (typeof takeScreenshot === 'function') takeScreenshot();
  };

  // An iPhone would put a second sheet upon the first.
  const offer = useOpeningPress(() => {
    // `showActionSheet` is undefined outside the iOS variant of its module, so testing it also
    // tells TypeScript that it can be called below.
    if (!isiOS() || !showActionSheet) {
      setIsOpen(true);
      return;
    }
    showActionSheet(
      getText('ins_itinerary_certificate_share_as'),
      [getText('ins_cancel'), getText('ins_itinerary_certificate_send_as_screenshot')],
      (index) => {
        // Follows the order of the texts above: 0 is cancel and does nothing, 1 is the screenshot.
        // A new choice needs its own index here.
        if (index === 1) share();
      },
    );
  });

  return (
    <>
      <ZNKTouchableWrapper
        accessibilityLabel={getText('ins_itinerary_certificate_send_as_screenshot')}
        onPress={offer}
      >
        <View style={styles.button}>
          <ShareIcon accentColor={color.uiLightPrimary} />
        </View>
      </ZNKTouchableWrapper>
      <ZNKModal
        isVisible={isOpen}
        onBackButtonPress={close}
        onBackdropPress={close}
        accessibilityLabel={getText('ins_itinerary_certificate_share_as')}
        trayColor={color.uiLightPrimary}
        style={styles.sheet}
      >
        <View style={[styles.panel, { paddingBottom: ZNKUtil.getBottomInsetHeight() }]}>
          <ZNKTouchableWrapper onPress={share}>
            <View style={styles.row}>
              <ShareIcon width={20} height={20} accentColor={color.uiDarkSecondary} />
              <ZNKText variant="ui-small" style={styles.label}>
                {getText('ins_itinerary_certificate_send_as_screenshot')}
              </ZNKText>
            </View>
          </ZNKTouchableWrapper>
        </View>
      </ZNKModal>
    </>
  );
}

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  sheet: { justifyContent: 'flex-end', margin: 0 },
  panel: { backgroundColor: color.uiLightPrimary },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    padding: spacing.m,
    borderBottomWidth: border.width.thick,
    borderColor: color.uiLightNeutral,
  },
  label: { flex: 1, color: color.uiDarkSecondary },
});
