import { StyleSheet, View } from 'react-native';
import { getText } from '@/localisation/i18nFacade';
import { givingWay } from '@/platform/taps/secondTap';
import { PromoFloatingButton } from './PromoFloatingButton';
import type { PromoFloatingButtonSpec, PromoShareButtonSpec } from './promoDetail';

interface PromoFloatingButtonsProps {
  backToTopButton?: PromoFloatingButtonSpec;
  shareButton?: PromoShareButtonSpec;
  showBackToTopButton: boolean;
  onBackToTopPress: () => void;
  onSharePress: (url?: string, description?: string) => void;
}

/** Lie over the lower right corner of a page. */
export const PromoFloatingButtons = ({
  backToTopButton,
  shareButton,
  showBackToTopButton,
  onBackToTopPress,
  onSharePress,
}: PromoFloatingButtonsProps) => (
  <>
    {backToTopButton && showBackToTopButton && (
      <View style={[styles.corner, shareButton && styles.aboveShareButton]}>
        <PromoFloatingButton
          type="SCROLL_TO_TOP"
          label={getText('hashtag_lp_scroll_to_top_button')}
          style={backToTopButton.style}
          // The button leaves at the top, and something else may stand under it.
          onPress={givingWay(onBackToTopPress)}
        />
      </View>
    )}
    {shareButton && (
      <View style={styles.corner}>
        <PromoFloatingButton
          type="SHARE"
          label={getText('general_button_share')}
          style={shareButton.style}
          onPress={() => onSharePress(shareButton.url, shareButton.description)}
        />
      </View>
    )}
  </>
);

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: 16, bottom: 32 },
  aboveShareButton: { bottom: 96 },
});
