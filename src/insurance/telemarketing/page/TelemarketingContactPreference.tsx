import { StyleSheet, View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { validators } from '@/form-kit/validators';
import { DetailedRadioGroup } from '@/insurance/product-form/fields/choice/DetailedRadioGroup';
import type { TelemarketingContactOption } from '@/insurance/telemarketing/telemarketingLead';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { TelemarketingFormData } from './telemarketingPageActions';

interface ContactOptionsProps {
  contactOptions: TelemarketingContactOption[];
  value?: TelemarketingContactOption | null;
  onChange?: (option: TelemarketingContactOption) => void;
  error?: string;
}

const ContactOptions = ({ contactOptions, value, onChange, error }: ContactOptionsProps) => (
  <DetailedRadioGroup
    options={contactOptions.map(({ key, label }) => ({ value: key, label }))}
    value={value?.key}
    onChange={(chosen) => {
      const option = contactOptions.find(({ key }) => key === chosen);
      if (option) onChange?.({ ...option, selected: true });
    }}
    error={error}
    style={styles.options}
  />
);

/** How the customer wants to be reached. */
export const TelemarketingContactPreference = ({
  title,
  description,
  contactOptions = [],
}: NonNullable<TelemarketingFormData['contactPreference']>) => (
  <View>
    <ZNKText variant="title-2">{title}</ZNKText>
    {description ? (
      <ZNKText variant="ui-small" ink="secondary">
        {description}
      </ZNKText>
    ) : null}
    <Field
      name="contactPreference"
      component={ContactOptions}
      contactOptions={contactOptions}
      defaultValue={contactOptions.find(({ selected }) => selected)}
      rules={contactOptions.length > 0 ? validators.required : undefined}
    />
  </View>
);

const styles = StyleSheet.create({ options: { marginTop: appResources.spacing.xxs } });
