import { ScrollView, StyleSheet } from 'react-native';
import { ZNKHtmlText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { ModalWithHeader } from '@/shared/modals/ModalWithHeader';

interface HtmlInfoModalProps {
  isVisible: boolean;
  /** Called by the close button, and once more when the page has gone: it only clears a flag. */
  onModalHide: () => void;
  title?: string;
  /** Simple HTML. */
  message?: string;
}

/** Terms and other long texts, on a page of their own. */
export const HtmlInfoModal = ({ isVisible, onModalHide, title, message }: HtmlInfoModalProps) => (
  <ModalWithHeader
    isVisible={isVisible}
    title={title}
    themeColor={appResources.color.brandKarvelBlue}
    onCloseButtonPress={onModalHide}
    onModalHide={onModalHide}
  >
    <ScrollView contentContainerStyle={styles.content}>
      <ZNKHtmlText htmlText={message} htmlStyles={tagStyles} />
    </ScrollView>
  </ModalWithHeader>
);

const { color, spacing, typography } = appResources;

const tagStyles = StyleSheet.create({
  p: { ...typography.uiSmall, color: color.uiDarkPrimary },
  b: { ...typography.weightMedium, color: color.uiBlueDark },
});

const styles = StyleSheet.create({
  content: {
    paddingHorizontal: spacing.m,
    paddingTop: spacing.l,
    paddingBottom: spacing.m + ZNKUtil.getBottomInsetHeight(),
  },
});
