import { type KeyboardTypeOptions, View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { useAccepts } from '@/platform/viewDescription/useFault';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import type { FieldNodeProps } from './FieldNodeProps';
import { isText } from './fieldValues';
import { namedEntry } from './namedEntry';
import { readNumber } from './readNumber';
import { TextInputControl } from './TextInputControl';

interface InputFieldProps extends FieldNodeProps {
  label?: string;
  helperText?: string;
  enabled?: boolean;
  inputType?: 'TEXT' | 'PASSWORD' | (string & {});
  keyboard?: keyof typeof keyboards | (string & {});
  multiline?: boolean;
  maxChar?: number | string;
  /** Opens and closes the suggestions for this field. */
  autofill?: { show: () => void; hide: () => void };
}

const keyboards = {
  DEFAULT: 'default',
  NAME: 'default',
  NUMBER: 'numeric',
  PHONE_NUMBER: 'phone-pad',
  EMAIL: 'email-address',
} as const satisfies Record<string, KeyboardTypeOptions>;

const InputField = ({
  id,
  label,
  helperText = '',
  enabled = true,
  inputType = 'TEXT',
  keyboard = 'DEFAULT',
  multiline = false,
  maxChar,
  rules,
  defaultValue,
  autofill,
  style,
}: InputFieldProps) => (
  <View style={style.container}>
    <Field
      name={id}
      smartKey={id}
      rules={rules}
      defaultValue={defaultValue}
      accepts={useAccepts(id, isText)}
      component={TextInputControl}
      label={label}
      helper={helperText}
      characterRestriction={readNumber(maxChar) || undefined}
      multiline={multiline}
      secureTextEntry={inputType === 'PASSWORD'}
      keyboardType={namedEntry(keyboards, keyboard)}
      autoCapitalize={keyboard === 'NAME' ? 'words' : 'none'}
      editable={enabled}
      disabled={!enabled}
      onFocus={autofill && (() => autofill.show())}
      onBlur={autofill && (() => autofill.hide())}
    />
  </View>
);

export default withStyleProvider()(InputField);
