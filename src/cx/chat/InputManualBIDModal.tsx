import { Animated, StyleSheet, View } from 'react-native';
import { OverlayTitle } from '@/cx/shared/OverlayTitle';
import { useKeyboardOffset } from '@/cx/shared/useKeyboardOffset';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { KZButton, KZButtonIcon, KZPrimitives, KZText, useKZTheme } from '@/kits/kz';
import { ZNKModal } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { getText } from '@/localisation/i18nFacade';
import { isAndroid } from '@/platform/operatingSystem';
import { BIDInputField } from './BIDInputField';
import {
  hideKeyboard,
  type InputManualBIDOptions,
  useInputManualBIDModal,
} from './useInputManualBIDModal';

interface InputManualBIDModalProps extends InputManualBIDOptions {
  isVisible: boolean;
}

const takeTouch = () => true;

/** Asks for the id of a booking that the page doesn't list. */
export function InputManualBIDModal({ isVisible, ...options }: InputManualBIDModalProps) {
  const { KZComponents } = useKZTheme();
  const { keyboardOffset } = useKeyboardOffset();
  const modal = useInputManualBIDModal(options);
  const placeholder = getText('cx_contactus_chat_product_detail_manual_bid_input_placeholder');

  return (
    <ZNKModal
      isVisible={isVisible}
      coverScreen={false}
      // An Android window may or may not make room for the keyboard by itself.
      avoidKeyboard={isAndroid()}
      backdropColor="black"
      backdropOpacity={0.5}
      onBackdropPress={modal.handleSafeDismiss}
      // Closes at once, even while a chat is about to begin.
      onBackButtonPress={options.onClose}
      onModalHide={modal.reset}
      style={styles.space}
      testID="frame-input-manual-bid-modal"
    >
      <Animated.View
        onStartShouldSetResponder={takeTouch}
        onResponderRelease={hideKeyboard}
        style={[
          styles.tray,
          {
            marginBottom: keyboardOffset,
            paddingBottom: KZSize.lg + ZNKUtil.getBottomInsetHeight(),
          },
        ]}
      >
        <View
          style={[styles.mark, { backgroundColor: KZComponents.KZStyleLineBordercolorSubtle }]}
        />
        <View style={styles.header}>
          <OverlayTitle variant="titleNormal" style={styles.title} testID="label-modal-title">
            {getText('cx_contactus_chat_product_detail_manual_bid_input_title')}
          </OverlayTitle>
          <KZButtonIcon
            size="NORMAL"
            Icon={CloseIcon}
            iconStyle={closeIcon}
            accessibilityLabel={getText('cx_helpcenter_close_button')}
            disabled={modal.isLoading}
            onPress={modal.handleSafeDismiss}
            testID="button-close-modal"
          />
        </View>
        <KZText variant="paragraphNormal" testID="label-input-manual-bid-description">
          {getText('cx_contactus_chat_product_detail_manual_bid_input_description')}
        </KZText>
        {/* A touch on the field is none on the tray, and leaves the keyboard open. */}
        <View onStartShouldSetResponder={takeTouch} style={styles.field}>
          <BIDInputField
            accessibilityLabel={placeholder}
            placeholder={placeholder}
            value={modal.inputBID}
            error={modal.isInputError}
            keyboardType="number-pad"
            submitBehavior="submit"
            onSubmitEditing={hideKeyboard}
            onChange={modal.handleUpdateInputBID}
            onBlur={modal.handleOnBlur}
            testID="input-manual-booking-id"
          />
          <KZText
            variant="uiSmall"
            ink={modal.isInputError ? 'KZUiInputInkError' : 'KZStyleTextInkSecondary'}
            testID="label-input-manual-bid-helper"
          >
            {getText('cx_contactus_chat_product_detail_manual_bid_input_helper_text')}
          </KZText>
        </View>
        <KZButton
          size="LARGE"
          stretchable
          label={getText('cx_contactus_chat_product_detail_manual_bid_input_cta')}
          disabled={!modal.isButtonEnabled}
          loading={modal.isLoading}
          onPress={modal.handleSubmitConversation}
          testID="button-submit-manual-bid"
        />
      </Animated.View>
    </ZNKModal>
  );
}

const closeIcon = { width: 16, height: 16, accentColor: 'black' };

const { KZBorder, KZRadius, KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  space: { margin: 0, justifyContent: 'flex-end' },
  tray: {
    gap: KZSize.md,
    paddingTop: KZSize.sm,
    paddingHorizontal: KZSize.lg,
    borderTopLeftRadius: KZRadius.lg,
    borderTopRightRadius: KZRadius.lg,
    backgroundColor: 'white',
  },
  mark: {
    alignSelf: 'center',
    width: KZSize.xl3,
    height: KZSize.xs,
    borderRadius: KZBorder.radius.rounded,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: KZSize.sm },
  title: { flex: 1 },
  field: { gap: KZSize.xs },
});
