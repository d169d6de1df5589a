import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { Form } from '@/form-kit/Form';
import { DatePickerTrayField } from '@/form-kit/inputs/DatePickerTrayField';
import type { FormObject } from '@/form-kit/types';
import { ZNKButton, ZNKInputField } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { ClaimHistoryFilterOptions } from './ClaimHistoryFilterOptions';
import { type ClaimHistoryFilterValue, FILTER_TYPE, getPast180Days } from './claimHistoryPeriod';

interface ClaimHistoryFilterFormProps {
  /** What was applied last. */
  filter?: ClaimHistoryFilterValue;
  onApply: (filter: ClaimHistoryFilterValue) => void;
}

const dates = [
  ['from', 'ins_from'],
  ['to', 'ins_to'],
] as const;

/** Chooses the time whose claims are shown. Only its last button applies the choice. */
export function ClaimHistoryFilterForm({ filter, onApply }: ClaimHistoryFilterFormProps) {
  const form = useRef<FormObject>(null);
  const [past180Days] = useState(getPast180Days);
  return (
    <ScrollView
      contentContainerStyle={[
        styles.content,
        { paddingBottom: spacing.m + ZNKUtil.getBottomInsetHeight() },
      ]}
    >
      <Form
        fieldRef={(given) => {
          form.current = given;
        }}
      >
        {({ values }) => (
          <>
            <View>
              <Field
                name="type"
                component={ClaimHistoryFilterOptions}
                value={filter?.type}
                defaultValue={FILTER_TYPE.PAST_180}
              />
            </View>
            <View style={styles.pair}>
              {dates.map(([name, label]) => (
                <View key={name} style={styles.half}>
                  <Field
                    name={name}
                    component={DatePickerTrayField}
                    label={getText(label)}
                    value={filter?.[name]}
                    defaultValue={past180Days[name]}
                    Icon={null}
                    dateProps={{
                      variant: ZNKInputField.VARIANT_STANDARD,
                      formatString: 'dd/MM/yyyy',
                      maxDate: past180Days.to,
                      disabled: values.type !== FILTER_TYPE.OTHER,
                    }}
                  />
                </View>
              ))}
            </View>
          </>
        )}
      </Form>
      <View style={styles.pair}>
        <View style={styles.half}>
          <ZNKButton
            variant="secondary"
            text={getText('ins_claim_history_reset')}
            onPress={() => form.current?.reset()}
          />
        </View>
        <View style={styles.half}>
          <ZNKButton
            text={getText('ins_claim_history_filter')}
            onPress={() => {
              if (form.current) onApply(form.current.getShownValue<ClaimHistoryFilterValue>());
            }}
          />
        </View>
      </View>
    </ScrollView>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  content: { gap: spacing.m, padding: spacing.m },
  pair: { flexDirection: 'row', gap: spacing.s },
  half: { flex: 1 },
});
