import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChevronDownIcon } from '@/kits/common/pictures/ChevronDownIcon';
import { R, ZNKText } from '@/kits/znk';
import type { CountryListEntry } from '@/shared/dates/countryListService';
import { PressableField } from './PressableField';
import { SearchListModal } from './SearchListModal';

interface CountryCodePickerProps
  extends Pick<ComponentProps<typeof SearchListModal>, 'headerColor' | 'actionText'> {
  /** The countries to choose from. */
  countries: readonly CountryListEntry[];
  /** Whether the choice was made for the user. */
  disabled: boolean;
  /** The prefix of the user's country, taken while there is none. */
  userPrefix?: string;
  /** Of the search. */
  countryLabel?: string;
  countryCodeLabel?: string;
  value?: string;
  onChange?: (prefix: string) => void;
  error?: string;
}

export const prefixOf = ({ telPref }: CountryListEntry) => `+${telPref}`;

/** A country as it is searched for: by its dialling code with the plus, too. */
export const withPrefix = (country: CountryListEntry) => ({
  ...country,
  prefix: prefixOf(country),
});

const Indicator = () => (
  <ChevronDownIcon width={24} height={24} accentColor={R.color.uiBlueSecondary} />
);

/** Lets a dialling prefix be chosen by its country. */
export function CountryCodePicker({
  countries,
  disabled,
  userPrefix,
  countryLabel,
  countryCodeLabel,
  headerColor,
  actionText,
  value,
  onChange,
  error,
}: CountryCodePickerProps) {
  const [isOpen, setIsOpen] = useState(false);

  const isMissing = !value && Boolean(userPrefix);
  const takeUserPrefix = useEffectEvent(() => userPrefix && onChange?.(userPrefix));
  useEffect(() => {
    if (isMissing) takeUserPrefix();
  }, [isMissing]);

  return (
    <>
      <PressableField
        label={countryCodeLabel}
        value={value ?? ''}
        error={error}
        disabled={disabled}
        renderAccessory={countries.length > 1 ? Indicator : null}
        onPress={() => setIsOpen(true)}
      />
      <SearchListModal
        isVisible={isOpen}
        onClose={() => setIsOpen(false)}
        headerColor={headerColor}
        searchPlaceholderText={countryLabel || countryCodeLabel}
        actionText={actionText}
        data={countries.map(withPrefix)}
        keyExtractor={({ countryId }) => countryId}
        renderItem={(country) => (
          <View style={styles.row}>
            <ZNKText style={styles.name}>{`${country.countryName} (${country.countryId})`}</ZNKText>
            <ZNKText>{country.prefix}</ZNKText>
          </View>
        )}
        onItemPress={(country) => {
          onChange?.(country.prefix);
          setIsOpen(false);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  name: { flexShrink: 1, marginRight: R.spacing.m },
});
