import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useOverlayTitle } from '@/kits/common/overlay/overlayTitle';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { ZNKHtmlText, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { ImageWithFallback } from '@/shared/images/ImageWithFallback';
import { FullScreenModal } from '@/shared/modals/FullScreenModal';
import { useCollapsingHeader } from '@/vacation/shared/useCollapsingHeader';

interface ItemDetailProps {
  title?: string;
  image?: string;
  /** May hold markup. */
  fullContent?: string;
  onDismiss: () => void;
}

/** What there is to read about an item of a section, over the whole screen. */
export const VacationMerchItemModal = ({
  visible,
  ...detail
}: ItemDetailProps & { visible: boolean }) => (
  <FullScreenModal
    isVisible={visible}
    hideModalContentWhileAnimating
    propagateSwipe
    onCloseButtonPress={detail.onDismiss}
  >
    <ItemDetail {...detail} />
  </FullScreenModal>
);

function ItemDetail({ title, image, fullContent, onDismiss }: ItemDetailProps) {
  const { width } = useWindowDimensions();
  const imageHeight = (width * 5) / 8;
  const barHeight = ZNKUtil.getAppBarHeight();
  const bar = { height: barHeight, paddingTop: ZNKUtil.getStatusBarHeight() };
  const { handleOnScroll, opacity } = useCollapsingHeader(imageHeight - barHeight);
  return (
    <View style={styles.page}>
      <Animated.ScrollView onScroll={handleOnScroll} scrollEventThrottle={16}>
        {image ? (
          <ImageWithFallback
            source={{ uri: image }}
            resizeMode="cover"
            style={{ width, height: imageHeight }}
            containerStyle={styles.picture}
          />
        ) : (
          <View style={{ height: barHeight }} />
        )}
        <View style={[styles.texts, { paddingBottom: spacing.m + ZNKUtil.getBottomInsetHeight() }]}>
          {image && title ? <ZNKText variant="title-2">{title}</ZNKText> : null}
          <ZNKHtmlText htmlText={fullContent} style={styles.text} htmlStyles={htmlStyles} />
        </View>
      </Animated.ScrollView>
      <Animated.View
        pointerEvents="none"
        style={[styles.bar, styles.titleBar, bar, image ? { opacity } : undefined]}
      >
        <ZNKText {...useOverlayTitle()} variant="title-1" numberOfLines={1} style={styles.title}>
          {title}
        </ZNKText>
      </Animated.View>
      <View pointerEvents="box-none" style={[styles.bar, bar]}>
        <ZNKTouchableWrapper
          accessibilityLabel={getText('general_button_close')}
          onPress={onDismiss}
        >
          <View style={styles.close}>
            <CloseIcon width={24} height={24} accentColor={color.uiLightPrimary} />
          </View>
        </ZNKTouchableWrapper>
      </View>
    </View>
  );
}

const { color, spacing, typography } = appResources;

const htmlStyles = { b: typography.weightMedium, strong: typography.weightMedium };

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiLightPrimary },
  picture: { backgroundColor: color.uiBlueDark },
  texts: { gap: spacing.xs, padding: spacing.m },
  text: { ...typography.uiSmall, color: color.uiDarkPrimary },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  titleBar: {
    justifyContent: 'center',
    paddingHorizontal: spacing.xxxxl,
    backgroundColor: color.brandKarvelBlue,
  },
  title: { color: color.uiLightPrimary, textAlign: 'center' },
  close: {
    flex: 1,
    justifyContent: 'center',
    alignSelf: 'flex-start',
    paddingHorizontal: spacing.m,
  },
});
