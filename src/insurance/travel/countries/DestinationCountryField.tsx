import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldRow } from '@/form-kit/inputs/FieldRow';
import { FullScreenList } from '@/form-kit/inputs/FullScreenList';
import { PlusIcon } from '@/kits/common/pictures/PlusIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import type { CountryOption } from '../travelForms';
import { ChosenCountries } from './ChosenCountries';
import { DestinationCountryModal } from './DestinationCountryModal';

interface DestinationCountryFieldProps {
  value?: CountryOption[] | null;
  onChange?: (countries: CountryOption[]) => void;
  error?: string;
  countries: CountryOption[];
  /** Without it there is no limit. */
  maxCountries?: number;
  addButtonText?: string;
  /** Above the list of countries. */
  modalTitle?: string;
  headerTitle?: string;
}

/** The countries of a trip, and the way to add some. */
export function DestinationCountryField({
  value,
  onChange,
  error,
  countries,
  maxCountries,
  addButtonText,
  modalTitle,
  headerTitle,
}: DestinationCountryFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  const chosen = value ?? [];
  const close = () => setIsOpen(false);
  return (
    <FieldRow>
      <ZNKText variant="ui-small" ink="secondary">
        {getText('ins_flight_cti_destination_country')}
      </ZNKText>
      <ChosenCountries
        countries={chosen}
        onRemove={(removed) =>
          onChange?.(chosen.filter((country) => country.value !== removed.value))
        }
      />
      <ZNKTouchableWrapper
        smartKey="ins_flight_cti_destination_country_button"
        accessibilityLabel={addButtonText}
        onPress={() => setIsOpen(true)}
      >
        <View style={styles.add}>
          <PlusIcon width={24} height={24} accentColor={color.uiBluePrimary} />
          <ZNKText ink="primary-interactive" style={styles.addText}>
            {addButtonText}
          </ZNKText>
        </View>
      </ZNKTouchableWrapper>
      {error ? (
        <ZNKText
          variant="caption-tiny"
          accessibilityLiveRegion="polite"
          style={{ color: color.uiRedPrimary }}
        >
          {error}
        </ZNKText>
      ) : null}
      <FullScreenList isVisible={isOpen} onClose={close}>
        <DestinationCountryModal
          data={countries}
          value={chosen}
          title={modalTitle}
          headerTitle={headerTitle}
          maxCountries={maxCountries}
          onSubmit={(submitted) => {
            close();
            onChange?.(submitted);
          }}
          onClose={close}
        />
      </FullScreenList>
    </FieldRow>
  );
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  add: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, paddingVertical: spacing.s },
  addText: { flex: 1 },
});
