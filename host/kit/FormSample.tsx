/*
 * Wraps fields in a form with a store and texts around it, and puts a submit button below. A press
 * validates the form through its ref and prints either the errors or the form's value as JSON
 * beside the button.
 */
import { type PropsWithChildren, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { Form } from '@/form-kit/Form';
import type { FormObject } from '@/form-kit/types';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { createAppStore } from '@/shared/store/createAppStore';
import { SmartKeyTexts } from '@/shared/text/SmartKeyTexts';
import { Sample } from './Sample';

/**
 * Made once when the module loads, so all the form samples on the page share it, while each has a
 * form of its own.
 */
const store = createAppStore({});

interface FormSampleProps {
  label: string;
}

/** Fields in a form of their own, with what a root gives them. The button checks them and tells what is sent. */
export function FormSample({ label, children }: PropsWithChildren<FormSampleProps>) {
  // Filled by the form through fieldRef; until then it is null, hence the optional calls in
  // submit.
  const form = useRef<FormObject>(null);
  const [sent, setSent] = useState('');
  // Errors go first: the value is read only when validate returns null or undefined. An empty
  // object of errors would count as errors and be printed as {}.
  const submit = () => {
    const errors = form.current?.validate();
    setSent(JSON.stringify(errors ?? form.current?.getShownValue()));
  };
  return (
    <Sample label={label}>
      <Provider store={store}>
        <SmartKeyTexts>
          <Form
            fieldRef={(given) => {
              form.current = given;
            }}
          >
            {children}
          </Form>
          <View style={styles.footer}>
            <ZNKButton
              size="small"
              text={getText('ins_general_button_submit')}
              variant={ZNKButton.VARIANT.SECONDARY}
              onPress={submit}
            />
            <ZNKText variant="ui-tiny" testID="sent" style={styles.sent}>
              {sent}
            </ZNKText>
          </View>
        </SmartKeyTexts>
      </Provider>
    </Sample>
  );
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  sent: { flex: 1, marginLeft: 8 },
});
