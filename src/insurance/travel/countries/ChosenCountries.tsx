import { StyleSheet, View } from 'react-native';
import type { CountryOption } from '../travelForms';
import { DestinationCountryCard } from './DestinationCountryCard';

interface ChosenCountriesProps {
  countries: CountryOption[];
  onRemove: (country: CountryOption) => void;
}

/** A card for each country, in as many lines as they need. */
export const ChosenCountries = ({ countries, onRemove }: ChosenCountriesProps) => (
  <View style={styles.cards}>
    {countries.map((country) => (
      <DestinationCountryCard key={country.value} countryData={country} onCrossClick={onRemove} />
    ))}
  </View>
);

const styles = StyleSheet.create({ cards: { flexDirection: 'row', flexWrap: 'wrap' } });
