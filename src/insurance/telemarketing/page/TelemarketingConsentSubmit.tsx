import { StyleSheet, View } from 'react-native';
import { Field } from '@/form-kit/Field';
import type { FormState } from '@/form-kit/types';
import { useFormState } from '@/form-kit/useFormState';
import { validators } from '@/form-kit/validators';
import { isContactComplete } from '@/insurance/telemarketing/page/isContactComplete';
import { ZNKButton, ZNKCheckbox, ZNKHtmlText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { linkingUtils } from '@/shared/links/linkingUtils';

const canSubmit = ({ values }: FormState) => isContactComplete(values) && values.consent === true;

interface ConsentBoxProps {
  value?: boolean | null;
  onChange?: (isGiven: boolean) => void;
  accessibilityLabel: string;
}

const ConsentBox = ({ value, onChange, accessibilityLabel }: ConsentBoxProps) => (
  <ZNKCheckbox
    accessibilityLabel={accessibilityLabel}
    value={Boolean(value)}
    onChange={onChange}
    style={styles.box}
  />
);

interface TelemarketingConsentSubmitProps {
  consentText?: string;
  onConsent: (isGiven: boolean) => void;
  onSubmit: () => void;
}

/** Nobody is called who hasn't agreed. */
export function TelemarketingConsentSubmit({
  consentText = '',
  onConsent,
  onSubmit,
}: TelemarketingConsentSubmitProps) {
  const isReady = useFormState(canSubmit);
  return (
    <View>
      <View style={styles.consent}>
        <Field
          name="consent"
          component={ConsentBox}
          accessibilityLabel={consentText.replace(/<[^>]*>/g, '')}
          rules={validators.required}
          onChange={onConsent}
        />
        <View style={styles.text}>
          <ZNKHtmlText
            htmlText={`<div>${consentText}</div>`}
            onLinkPress={linkingUtils.openDeeplink}
            style={styles.consentText}
          />
        </View>
      </View>
      <ZNKButton
        variant={ZNKButton.VARIANT.MAIN_CTA}
        text={getText('ins_telemarketing_page_submit_button')}
        disabled={!isReady}
        onPress={onSubmit}
      />
    </View>
  );
}

const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  consent: { flexDirection: 'row', marginBottom: spacing.l },
  box: { padding: 0 },
  text: { flex: 1, marginLeft: spacing.s },
  consentText: { ...typography.uiSmall, color: color.uiDarkPrimary },
});
