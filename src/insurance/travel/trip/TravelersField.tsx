import { TravelerCountField } from '@/form-kit/inputs/TravelerCountField';
import { PersonIcon } from '@/kits/common/pictures/PersonIcon';
import { getText } from '@/localisation/i18nFacade';

interface TravelersFieldProps {
  /** Adults and children. */
  value?: number[] | null;
  onChange?: (travelers: number[]) => void;
  error?: string;
  /** Together. */
  mostTravelers: number;
}

export function TravelersField({ value, mostTravelers, ...field }: TravelersFieldProps) {
  const [adults = 0, children = 0] = value ?? [];
  const free = mostTravelers - adults - children;
  return (
    <TravelerCountField
      {...field}
      value={value}
      Icon={PersonIcon}
      label={getText('ins_flight_cti_traveler')}
      inputProps={{ smartKey: 'ins_flight_cti_traveler' }}
      trayProps={{
        smartKey: 'ins_flight_cti_traveler_stepper',
        options: [
          {
            title: getText('ins_adult'),
            subtitle: getText('ins_flight_cti_traveler_adult_info'),
            minValue: 1,
            maxValue: Math.max(1, adults + free),
          },
          {
            title: getText('ins_child'),
            subtitle: getText('ins_flight_cti_traveler_child_info'),
            minValue: 0,
            maxValue: Math.max(0, children + free),
          },
        ],
      }}
    />
  );
}
