import { useState } from 'react';
import { View } from 'react-native';
import { ZNKHtmlText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { ModalWithHeader } from '@/shared/modals/ModalWithHeader';
import { WebPage } from '@/shared/web/WebPage';

interface ClaimPaymentTnCProps {
  htmlText: string;
  policyUrl?: string;
}

/** The terms under which the money is paid. A press opens what becomes of the customer's data. */
export function ClaimPaymentTnC({ htmlText, policyUrl }: ClaimPaymentTnCProps) {
  const [isOpen, setIsOpen] = useState(false);
  const title = getText('ins_claim_payment_privacy_policy');
  return (
    <>
      <ZNKTouchableWrapper disabled={!policyUrl} onPress={() => setIsOpen(true)}>
        <View>
          <ZNKHtmlText htmlText={htmlText} htmlStyles={htmlStyles} addLineBreaks={false} />
        </View>
      </ZNKTouchableWrapper>
      <ModalWithHeader
        isVisible={isOpen}
        title={title}
        themeColor={color.brandKarvelBlue}
        onCloseButtonPress={() => setIsOpen(false)}
      >
        {policyUrl ? <WebPage title={title} uri={policyUrl} /> : null}
      </ModalWithHeader>
    </>
  );
}

const { color, typography } = appResources;

const htmlStyles = {
  p: { ...typography.uiSmall, color: color.uiDarkSecondary },
  b: { ...typography.weightMedium, color: color.uiBlueDark },
};
