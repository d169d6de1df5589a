import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { CalendarIcon } from '@/kits/common/pictures/CalendarIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { appResources } from '@/kits/znk/theme/appResources';
import type { TextKey } from '@/localisation/i18nFacade';
import { SuitcaseIcon } from '../pictures/SuitcaseIcon';
import type { TravelForms } from '../travelForms';
import type { CoverageTypeName } from '../travelSearch';
import { CoverageTypeCard } from './CoverageTypeCard';
import { useFirstChoice } from './useFirstChoice';

interface CoverageTypeOption {
  value: CoverageTypeName;
  form: keyof TravelForms;
  smartKey: TextKey;
  Icon: ComponentType<PictureProps>;
}

const options: CoverageTypeOption[] = [
  {
    value: 'FLIGHT_SINGLE_TRIP',
    form: 'singleTrip',
    smartKey: 'ins_flight_cti_single_trip_button',
    Icon: SuitcaseIcon,
  },
  {
    value: 'FLIGHT_ANNUAL',
    form: 'annualTrip',
    smartKey: 'ins_flight_cti_annual_trip_button',
    Icon: CalendarIcon,
  },
];

interface CoverageTypeProps {
  value?: CoverageTypeName | null;
  onChange?: (type: CoverageTypeName) => void;
  forms: TravelForms;
  /** The sub-type in the link that opened the page. */
  linkedSubType?: string;
}

/** One trip, or all trips of a year. */
export function CoverageType({ value: chosen, onChange, forms, linkedSubType }: CoverageTypeProps) {
  const offered = options.filter(({ form }) => forms[form]);
  useFirstChoice(
    offered.map(({ value }) => value),
    linkedSubType,
    onChange,
  );
  return (
    <View accessibilityRole="radiogroup" style={styles.cards}>
      {offered.map(({ value, smartKey, Icon }) => (
        <CoverageTypeCard
          key={value}
          smartKey={smartKey}
          Icon={Icon}
          isActive={value === chosen}
          onClick={() => onChange?.(value)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ cards: { flexDirection: 'row', gap: appResources.spacing.xs } });
