import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { MailIcon } from '@/kits/common/pictures/MailIcon';
import { ZNKButton, ZNKModal, ZNKPopup, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import { LinkCard } from './LinkCard';

interface ResendCertificateSectionProps {
  bookingEmail?: string;
  /** Resolves when the mail is on its way, or with the reason why not. */
  onResendCertificate: () => Promise<string | undefined>;
}

/** Sends the certificate by mail once more. */
export function ResendCertificateSection({
  bookingEmail,
  onResendCertificate,
}: ResendCertificateSectionProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const [errorMessage, setErrorMessage] = useState<string>();

  const close = () => {
    if (isLoading) return;
    setIsOpen(false);
    setErrorMessage(undefined);
  };

  const send = useOneAtATime(async () => {
    setIsLoading(true);
    setErrorMessage(undefined);
    const reason = await onResendCertificate();
    setErrorMessage(reason);
    setIsOpen(Boolean(reason));
    setIsLoading(false);
  });

  return (
    <>
      <LinkCard
        Icon={MailIcon}
        description={getText('ins_itinerary_certificate_resend_description')}
        link={getText('ins_itinerary_certificate_resend_button_text')}
        onPress={() => setIsOpen(true)}
      />
      <ZNKModal isVisible={isOpen} onBackButtonPress={close} onBackdropPress={close}>
        <ZNKPopup
          width={null}
          minHeight={null}
          title={getText('ins_itinerary_certificate_resend_modal_title')}
        >
          {errorMessage ? (
            <ZNKText accessibilityRole="alert" variant="ui-tiny" style={styles.error}>
              {errorMessage}
            </ZNKText>
          ) : null}
          <ZNKText variant="ui-small" style={styles.message}>
            {getText('ins_itinerary_certificate_resend_modal_description')}
            <ZNKText style={styles.email}>{bookingEmail}</ZNKText>
          </ZNKText>
          <ZNKButton
            text={getText('ins_send')}
            buttonStyle={appResources.style.buttonPrimary}
            loading={isLoading}
            onPress={send}
          />
        </ZNKPopup>
      </ZNKModal>
    </>
  );
}

const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  error: { marginBottom: spacing.xs, color: color.uiRedDark },
  message: { marginBottom: spacing.m },
  email: { ...typography.weightMedium, color: color.uiDarkPrimary },
});
