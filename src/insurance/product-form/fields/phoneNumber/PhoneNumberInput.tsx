import { StyleSheet, View } from 'react-native';
import { IconInputField } from '@/form-kit/inputs/IconInputField';
import { getFieldLabel } from '@/insurance/product-form/fields/getFieldLabel';
import { inputAccess } from '@/kits/common/press/inputAccess';
import { FieldHelperLine } from '@/kits/znk/controls/FieldHelperLine';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { CountryCodePicker } from './CountryCodePicker';

export interface PhoneNumber {
  /** With its plus. */
  countryCode?: string;
  phoneNumber?: string;
}

interface PhoneNumberInputProps {
  value?: PhoneNumber | null;
  onChange?: (value: PhoneNumber) => void;
  /** Called when the number loses the focus. */
  onBlur?: () => void;
  isMandatory?: boolean;
  isEnabled?: boolean;
  microcopy?: string;
  error?: string;
}

/** A mobile number, and before it the dialling code of its country. */
export const PhoneNumberInput = ({
  value,
  onChange,
  onBlur,
  isMandatory,
  isEnabled = false,
  microcopy,
  error,
}: PhoneNumberInputProps) => (
  <View>
    <View style={styles.row}>
      <View style={styles.code}>
        <CountryCodePicker
          value={value?.countryCode}
          onChange={(countryCode) => onChange?.({ ...value, countryCode })}
          isEnabled={isEnabled}
        />
      </View>
      <View style={styles.number}>
        <IconInputField
          label={getFieldLabel({
            title: getText('ins_reusable_component_phone_number_number_label'),
            isMandatory,
          })}
          value={value?.phoneNumber}
          onChange={(phoneNumber) => onChange?.({ ...value, phoneNumber })}
          inputProps={{
            keyboardType: 'phone-pad',
            disabled: !isEnabled,
            onBlur,
            // What is wrong stands below both.
            ...inputAccess({
              message: error || microcopy,
              isWrong: Boolean(error),
              isRequired: isMandatory,
            }),
          }}
        />
      </View>
    </View>
    <FieldHelperLine helperText={microcopy} errorText={error} disabled={!isEnabled} size="small" />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  code: { width: '30%', minWidth: 100, marginRight: appResources.spacing.m },
  number: { flex: 1 },
});
