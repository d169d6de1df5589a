import type { ComponentType } from 'react';
import { ZNKButton, ZNKTray } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { type FlightSort, sortOptions } from './sortFlights';

interface FlightSortTrayProps {
  value?: FlightSort;
  onChange: (sort: FlightSort) => void;
  /** Called by the tray's button. */
  onApply: () => void;
  /** At the start of the button that opens the tray. */
  Icon?: ComponentType;
}

export const FlightSortTray = ({ value, onChange, onApply, Icon }: FlightSortTrayProps) => (
  <ZNKTray
    content={ZNKTray.RADIO_BUTTON_TYPE}
    title={getText('ins_flight_delay_search_result_sort_title')}
    primaryButtonText="ins_flight_delay_search_result_sort_apply"
    options={sortOptions.map(({ value: sort, text }) => ({ value: sort, label: getText(text) }))}
    value={value}
    onChange={(sort) => onChange(sort as FlightSort)}
    onPrimaryButtonPress={onApply}
  >
    <ZNKButton.IconStart
      variant={ZNKButton.VARIANT.SECONDARY}
      text={getText('ins_flight_delay_search_result_sort')}
      Icon={Icon}
    />
  </ZNKTray>
);
