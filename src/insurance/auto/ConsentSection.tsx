import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { IconInputField } from '@/form-kit/inputs/IconInputField';
import { validators } from '@/form-kit/validators';
import { HtmlInfoModal } from '@/insurance/shared/HtmlInfoModal';
import { MailIcon } from '@/kits/common/pictures/MailIcon';
import { PersonIcon } from '@/kits/common/pictures/PersonIcon';
import { PhoneIcon } from '@/kits/common/pictures/PhoneIcon';
import { ZNKCheckbox, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import type { AutoProductForm } from './autoFormActions';
import type { AutoSearch } from './autoSearch';
import { emailRule, phoneNumberRule } from './contactRules';

interface ConsentSectionProps {
  /** Whether the customer asks for a call. */
  isTicked: boolean;
  onChange: (isTicked: boolean) => void;
  terms: AutoProductForm['consentFormTnC'];
  defaults: Pick<AutoSearch, 'name' | 'email' | 'phoneNumber'>;
}

/** Asks whether an advisor may call, and then whom. */
export function ConsentSection({ isTicked, onChange, terms, defaults }: ConsentSectionProps) {
  const [areTermsOpen, setAreTermsOpen] = useState(false);
  return (
    <View style={styles.section}>
      <ZNKCheckbox
        value={isTicked}
        onChange={onChange}
        smartKey={{
          label: 'ins_auto_form_car_telemarketing_checkbox_label',
          accessibilityLabel: 'ins_auto_form_car_telemarketing_checkbox_label',
        }}
        style={styles.checkbox}
      />
      {isTicked && (
        <>
          <Field
            name="name"
            component={IconInputField}
            Icon={PersonIcon}
            rules={[validators.required, validators.maxLength(225), validators.alphabeticOnly]}
            defaultValue={defaults.name}
            label={getText('ins_auto_form_car_telemarketing_name_label')}
            inputProps={{
              smartKey: 'ins_auto_form_car_telemarketing_name_label',
              textContentType: 'name',
              autoComplete: 'name',
            }}
          />
          <Field
            name="email"
            component={IconInputField}
            Icon={MailIcon}
            rules={[validators.required, validators.maxLength(225), emailRule]}
            defaultValue={defaults.email}
            label={getText('ins_auto_form_car_telemarketing_email_label')}
            inputProps={{
              smartKey: 'ins_auto_form_car_telemarketing_email_label',
              keyboardType: 'email-address',
              autoCapitalize: 'none',
              textContentType: 'emailAddress',
              autoComplete: 'email',
            }}
          />
          <Field
            name="phoneNumber"
            component={IconInputField}
            Icon={PhoneIcon}
            rules={[validators.required, validators.maxLength(20), phoneNumberRule]}
            defaultValue={defaults.phoneNumber ?? ''}
            label={getText('ins_auto_form_car_telemarketing_phone_label')}
            inputProps={{
              smartKey: 'ins_auto_form_car_telemarketing_phone_label',
              keyboardType: 'phone-pad',
              textContentType: 'telephoneNumber',
              autoComplete: 'tel',
            }}
          />
        </>
      )}
      {terms?.buttonLabel ? (
        <>
          <ZNKTouchableWrapper onPress={() => setAreTermsOpen(true)} accessibilityRole="link">
            <View style={styles.terms}>
              <ZNKText variant="ui-small" style={styles.link}>
                {terms.buttonLabel}
              </ZNKText>
            </View>
          </ZNKTouchableWrapper>
          <HtmlInfoModal
            isVisible={areTermsOpen}
            onModalHide={() => setAreTermsOpen(false)}
            title={terms.title ?? ''}
            message={terms.detail ?? ''}
          />
        </>
      ) : null}
    </View>
  );
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  section: { gap: spacing.s },
  checkbox: { padding: 0 },
  /** Below the texts beside it. */
  terms: { alignSelf: 'flex-start', marginLeft: 24 + spacing.s },
  link: { color: color.uiBluePrimary },
});
