import { type ComponentType, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FullScreenList } from '@/form-kit/inputs/FullScreenList';
import { SearchableOptionList } from '@/form-kit/inputs/SearchableOptionList';
import { ZNKButton, ZNKCheckbox } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';

export interface Airline {
  code: string;
  label: string;
}

interface AirlineFilterProps {
  airlines: Airline[];
  /** The codes of those whose flights are shown. */
  chosen: string[];
  /** Called when an airline is ticked, or no longer. */
  onToggle: (code: string) => void;
  /** At the start of the button. */
  Icon?: ComponentType;
}

/** A button that opens the list of airlines. Each tick counts at once. */
export function AirlineFilter({ airlines, chosen, onToggle, Icon }: AirlineFilterProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <ZNKButton.IconStart
        variant={ZNKButton.VARIANT.SECONDARY}
        text={getText('ins_flight_delay_search_result_filter')}
        Icon={Icon}
        onPress={() => setIsOpen(true)}
      />
      <FullScreenList isVisible={isOpen} onClose={close}>
        <SearchableOptionList
          data={airlines}
          filterKeys={['label', 'code']}
          searchPlaceholderText={getText('ins_flight_delay_airline_page_title')}
          keyExtractor={({ code }) => code}
          renderItem={({ label, code }) => (
            <ZNKCheckbox
              label={label}
              value={chosen.includes(code)}
              onChange={() => onToggle(code)}
              style={styles.checkbox}
            />
          )}
          onClose={close}
        />
      </FullScreenList>
    </>
  );
}

const styles = StyleSheet.create({ checkbox: { alignSelf: 'stretch', paddingHorizontal: 0 } });
