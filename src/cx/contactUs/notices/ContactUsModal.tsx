import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { OverlayTitle } from '@/cx/shared/OverlayTitle';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { KZButtonIcon, KZPrimitives, useKZTheme } from '@/kits/kz';
import { ZNKModal } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { getText } from '@/localisation/i18nFacade';
import { isAndroid } from '@/platform/operatingSystem';

interface ContactUsModalProps {
  show: boolean;
  title: string;
  onDismiss: () => void;
  children?: ReactNode;
  /** Stays in place while the content above it scrolls. */
  footerContainer?: ReactNode;
  /** Whether the modal can't be closed for now. */
  disabledDismiss?: boolean;
}

const doNothing = () => {};

/** A titled sheet at the bottom of a contact-us page. */
export function ContactUsModal({
  show,
  title,
  onDismiss,
  children,
  footerContainer,
  disabledDismiss = false,
}: ContactUsModalProps) {
  const { KZComponents } = useKZTheme();
  const [height, setHeight] = useState(0);
  const maxHeight = 0.8 * useWindowDimensions().height;
  const isFull = height >= Math.floor(maxHeight);
  const dismiss = disabledDismiss ? doNothing : () => onDismiss();
  const paddingBottom = isAndroid() ? KZSize.md : ZNKUtil.getBottomInsetHeight();

  return (
    <ZNKModal
      isVisible={show}
      onBackButtonPress={dismiss}
      onBackdropPress={dismiss}
      trayColor="#FFFFFF"
      style={styles.space}
    >
      <View
        testID="frame-modal-wrapper"
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[styles.panel, footerContainer == null ? { paddingBottom } : { maxHeight }]}
      >
        <View style={[styles.mark, { backgroundColor: KZComponents.KZStyleCardBordercolor }]} />
        <View style={styles.header}>
          <OverlayTitle
            variant="titleNormal"
            numberOfLines={3}
            style={styles.title}
            testID="label-modal-title"
          >
            {title}
          </OverlayTitle>
          <KZButtonIcon
            size="NORMAL"
            Icon={CloseIcon}
            iconStyle={closeIconStyle}
            accessibilityLabel={getText('cx_helpcenter_close_button')}
            disabled={disabledDismiss}
            onPress={dismiss}
            testID="button-close-modal"
          />
        </View>
        {footerContainer == null ? (
          children
        ) : (
          <>
            <ScrollView style={styles.body}>{children}</ScrollView>
            <View
              style={[
                { paddingBottom },
                isFull && {
                  paddingTop: KZSize.xl,
                  borderTopWidth: 1,
                  borderTopColor: KZComponents.KZStyleLineBordercolorSubtle,
                  backgroundColor: KZComponents.KZStyleSurfaceBgcolorHighlight,
                },
              ]}
            >
              {footerContainer}
            </View>
          </>
        )}
      </View>
    </ZNKModal>
  );
}

const closeIconStyle = { accentColor: '#000000' };

const { KZRadius, KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  space: { margin: 0, justifyContent: 'flex-end' },
  panel: {
    minHeight: 100,
    borderTopLeftRadius: KZSize.xl3 / 2,
    borderTopRightRadius: KZSize.xl3 / 2,
    backgroundColor: '#FFFFFF',
    overflow: 'hidden',
  },
  mark: {
    alignSelf: 'center',
    width: 48,
    height: 4,
    marginTop: KZSize.sm,
    borderRadius: KZRadius.rounded,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    padding: KZSize.lg,
  },
  title: { flexShrink: 1, maxWidth: '90%' },
  body: { flexShrink: 1, flexGrow: 0 },
});
