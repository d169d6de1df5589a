import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FieldRow, type FieldRowProps } from '@/form-kit/inputs/FieldRow';
import { FullScreenList } from '@/form-kit/inputs/FullScreenList';
import { PressableField } from '@/form-kit/inputs/PressableField';
import { AirportSearch } from '@/insurance/shared/AirportSearch';
import type { AirportAutocompleteResult } from '@/insurance/shared/searchAirports';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { AirportList } from './AirportList';
import type { AirportOption } from './airportOption';

interface AirportPickerFieldProps extends FieldRowProps {
  label: string;
  value?: AirportOption | null;
  onChange?: (airport: AirportOption) => void;
  error?: string;
  /** Stays below the field, also when that shows an error. */
  helper?: string;
  /** Of the area that opens the list. */
  smartKey?: string;
}

/** A field whose airport is picked in a list over the whole screen, which the backend searches. */
export function AirportPickerField({
  label,
  value,
  onChange,
  error,
  helper,
  smartKey,
  ...row
}: AirportPickerFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [lastFound, setLastFound] = useState<AirportAutocompleteResult>();
  const close = () => setIsOpen(false);
  return (
    <FieldRow {...row}>
      <PressableField
        label={label}
        value={value?.text ?? ''}
        error={error}
        onPress={() => setIsOpen(true)}
        touchableProps={{ smartKey }}
      />
      {helper ? (
        <ZNKText variant="ui-tiny" ink="secondary" style={styles.helper}>
          {helper}
        </ZNKText>
      ) : null}
      <FullScreenList isVisible={isOpen} onClose={close}>
        <AirportSearch
          placeholder={getText('ins_flight_delay_airport_page_title')}
          lastFound={lastFound}
          onFound={setLastFound}
          onClose={close}
        >
          {(found) => (
            <AirportList
              found={found}
              chosen={value}
              onItemPress={(airport) => {
                close();
                onChange?.(airport);
              }}
            />
          )}
        </AirportSearch>
      </FullScreenList>
    </FieldRow>
  );
}

const styles = StyleSheet.create({ helper: { marginTop: appResources.spacing.xxs } });
