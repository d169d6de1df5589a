import { StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { isAndroid } from '@/platform/operatingSystem';
import { FullScreenModal } from '@/shared/modals/FullScreenModal';
import { ModalHeader } from '@/shared/modals/ModalHeader';
import { WebPage } from '@/shared/web/WebPage';

interface ClaimProviderModalProps {
  visible: boolean;
  url: string;
  /** Only Android, which has a back button, can do without. */
  withHeader?: boolean;
  onClose: () => void;
}

/** An insurer's own page for claims. */
export function ClaimProviderModal({ visible, url, withHeader, onClose }: ClaimProviderModalProps) {
  const title = getText('ins_claim_provider_modal_title');
  return (
    <FullScreenModal isVisible={visible} onCloseButtonPress={onClose} accessibilityLabel={title}>
      <View style={styles.page}>
        {(withHeader || !isAndroid()) && (
          <ModalHeader
            title={title}
            themeColor={color.brandKarvelBlue}
            onCloseButtonPress={onClose}
          />
        )}
        <WebPage title={title} uri={url} />
      </View>
    </FullScreenModal>
  );
}

const { color } = appResources;

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.uiLightPrimary } });
