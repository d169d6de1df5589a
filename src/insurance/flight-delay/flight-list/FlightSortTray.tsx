import { type ComponentType, useState } from 'react';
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

/** A button that opens the orders in which flights can be sorted. */
export function FlightSortTray({ value, onChange, onApply, Icon }: FlightSortTrayProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const apply = () => {
    onApply();
    close();
  };
  return (
    <>
      <ZNKButton.IconStart
        variant={ZNKButton.VARIANT.SECONDARY}
        text={getText('ins_flight_delay_search_result_sort')}
        Icon={Icon}
        onPress={() => setIsOpen(true)}
      />
      <ZNKTray
        isVisible={isOpen}
        content={ZNKTray.RADIO_BUTTON_TYPE}
        title={getText('ins_flight_delay_search_result_sort_title')}
        primaryButtonText="ins_flight_delay_search_result_sort_apply"
        options={sortOptions.map(({ value: sort, text }) => ({
          value: sort,
          label: getText(text),
        }))}
        value={value}
        onChange={(sort) => onChange(sort as FlightSort)}
        onPrimaryButtonPress={apply}
        onDismiss={close}
      />
    </>
  );
}
