import { StyleSheet, View } from 'react-native';
import { withPrefix } from '@/form-kit/inputs/CountryCodePicker';
import { SearchableSelectField } from '@/form-kit/inputs/SearchableSelectField';
import { useQuery } from '@/insurance/shared/useQuery';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { type CountryListEntry, countryListService } from '@/shared/dates/countryListService';

interface CountryCodePickerProps {
  /** A dialling code with its plus. */
  value?: string;
  onChange: (countryCode: string) => void;
  isEnabled?: boolean;
}

/** Lets a dialling code be found by its country. The customer's own country comes first. */
export function CountryCodePicker({ value, onChange, isEnabled }: CountryCodePickerProps) {
  const { data, retry } = useQuery('getCountryList', countryListService.getCountryList);
  return (
    <SearchableSelectField<ReturnType<typeof withPrefix>>
      label={getText('ins_reusable_component_phone_number_country_code_label')}
      onChange={({ prefix }) => onChange(prefix)}
      touchableProps={{ disabled: !isEnabled }}
      // Before the arrow there is no room for the label.
      inputProps={{ value: value ?? '', disabled: !isEnabled, animatedLabel: false }}
      inputHeaderProps={{
        data: data && sortOwnFirst(data).map(withPrefix),
        filterKeys: ['countryName', 'prefix'],
        fetchData: () => retry({ throwOnError: true, cancelRefetch: false }),
        renderItem: ({ countryName, prefix }) => (
          <View style={styles.row}>
            <ZNKText style={styles.name}>{countryName}</ZNKText>
            <ZNKText>{prefix}</ZNKText>
          </View>
        ),
      }}
    />
  );
}

function sortOwnFirst(countries: CountryListEntry[]): CountryListEntry[] {
  const own = UserProviderModule.getCountry();
  const isOwn = ({ countryId }: CountryListEntry) => countryId === own;
  return [...countries.filter(isOwn), ...countries.filter((country) => !isOwn(country))];
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  name: { flex: 1, marginRight: appResources.spacing.m },
});
