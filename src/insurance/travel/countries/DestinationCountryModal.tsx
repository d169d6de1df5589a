import { useCallback, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { Form } from '@/form-kit/Form';
import { SearchHeader } from '@/form-kit/inputs/SearchHeader';
import type { FormObject } from '@/form-kit/types';
import { ZNKButton, ZNKContainer, ZNKSnackbarContainer } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { isiOS } from '@/platform/operatingSystem';
import type { CountryOption } from '../travelForms';
import { CountryList } from './CountryList';

interface DestinationCountryModalProps {
  data?: CountryOption[];
  /** Those that are chosen when the modal opens. */
  value: CountryOption[];
  /** Above the chosen countries. */
  title?: string;
  /** Above the others, where it stays while they scroll. */
  headerTitle?: string;
  /** Without it there is no limit. */
  maxCountries?: number;
  onSubmit: (countries: CountryOption[]) => void;
  onClose: () => void;
}

const NO_COUNTRIES: CountryOption[] = [];

const getChosen = (form: FormObject | null) =>
  form?.getValueField<CountryOption[]>('chosen') ?? NO_COUNTRIES;

/** Several countries to choose, as the content of a full-screen modal. Only "Done" hands them over. */
export function DestinationCountryModal({
  data = NO_COUNTRIES,
  value,
  title,
  headerTitle,
  maxCountries = Number.POSITIVE_INFINITY,
  onSubmit,
  onClose,
}: DestinationCountryModalProps) {
  const [keyword, setKeyword] = useState('');
  // In a form each row follows its own country, so a tick draws one row and not all of them.
  const form = useRef<FormObject>(null);
  const toggle = useCallback(
    (country: CountryOption) => {
      const chosen = getChosen(form.current);
      const others = chosen.filter(({ value }) => value !== country.value);
      const isNew = others.length === chosen.length;
      if (isNew && chosen.length >= maxCountries) {
        ZNKSnackbarContainer.show({
          variant: ZNKSnackbarContainer.VARIANT.ALERT,
          message: getText('ins_flight_cti_destination_country_modal_error_message', {
            maxCountries,
          }),
          position: 'bottom',
          offset: ZNKUtil.getBottomInsetHeight(),
          duration: 3000,
        });
        return;
      }
      form.current?.setValueField('chosen', isNew ? [...chosen, country] : others);
    },
    [maxCountries],
  );

  return (
    <ZNKContainer>
      <Form
        fieldRef={(given) => {
          form.current = given;
        }}
      >
        <Field name="chosen" defaultValue={value} />
        <SearchHeader
          placeholder={getText('ins_flight_cti_search_country_placeholder')}
          value={keyword}
          onChangeText={setKeyword}
          disabled={data.length === 0}
          onClose={onClose}
        />
        <KeyboardAvoidingView
          behavior="padding"
          enabled={isiOS()}
          keyboardVerticalOffset={ZNKUtil.getAppBarHeight()}
          style={styles.list}
        >
          <CountryList
            countries={data}
            keyword={keyword}
            title={title}
            headerTitle={headerTitle}
            onToggle={toggle}
          />
        </KeyboardAvoidingView>
        <View style={styles.footer}>
          <ZNKButton
            variant={ZNKButton.VARIANT.PRIMARY}
            smartKey="ins_done"
            onPress={() => onSubmit(getChosen(form.current))}
          />
        </View>
      </Form>
    </ZNKContainer>
  );
}

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  list: { flex: 1 },
  footer: {
    padding: spacing.m,
    paddingBottom: spacing.m + ZNKUtil.getBottomInsetHeight(),
    borderTopWidth: border.width.thin,
    borderTopColor: color.uiLightSecondary,
  },
});
