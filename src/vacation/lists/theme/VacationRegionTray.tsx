import { type ReactNode, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ZNKTray } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { interactionHelpers } from '@/platform/interactionHelpers';
import {
  actionSetSelectedRegion,
  getRegions,
  type Region,
} from '@/vacation/landingPage/regionReducer';
import { VacationTrackingHandler } from '@/vacation/shared/VacationTrackingHandler';
import {
  TRIGGER_LANDING_PAGE,
  vacationEventChooseLocation,
} from '@/vacation/shared/vacationTrackingEvents';

export interface VacationRegionTrayProps {
  onTrayOpen?: (value: string, label: string) => void;
  /** Draws what opens the tray. */
  children: (selectedLabel: string) => ReactNode;
}

/** The regions of the world, of which one is chosen for all pages of the root. Nothing while there are none. */
export function VacationRegionTray(props: VacationRegionTrayProps) {
  const { regions = [], selectedRegion } = useSelector(getRegions);
  return selectedRegion ? (
    <RegionTray {...props} options={regions} selectedRegion={selectedRegion} />
  ) : null;
}

interface RegionTrayProps extends VacationRegionTrayProps {
  options: Region[];
  selectedRegion: Region;
}

/** The tray has left by then. */
const STORE_DELAY = 500;

function RegionTray({ options, selectedRegion, onTrayOpen, children }: RegionTrayProps) {
  const dispatch = useDispatch();
  const { value, label } = selectedRegion;
  /** Marked, but not confirmed yet. */
  const [marked, setMarked] = useState({ value, since: selectedRegion });
  if (marked.since !== selectedRegion) setMarked({ value, since: selectedRegion });

  const confirm = () => {
    const region = options.find((option) => option.value === marked.value);
    if (!region || region.value === value) return;
    VacationTrackingHandler.trackEvent(
      vacationEventChooseLocation({
        pageName: TRIGGER_LANDING_PAGE,
        geoId: value,
        geoName: label,
        eventLabel: `${region.value} - ${region.label}`,
      }),
    );
    interactionHelpers.runAfterModalClose(
      () => {},
      () => dispatch(actionSetSelectedRegion(region)),
      STORE_DELAY,
    );
  };
  return (
    <ZNKTray
      title={getText('vacation_region_tray_title')}
      content={ZNKTray.RADIO_BUTTON_TYPE}
      options={options}
      value={marked.value}
      onChange={(chosen) => setMarked({ ...marked, value: chosen as string })}
      primaryButtonText={getText('vacation_region_tray_primary_button_text')}
      onPrimaryButtonPress={confirm}
      onTrayOpen={() => onTrayOpen?.(value, label)}
    >
      {children(label)}
    </ZNKTray>
  );
}
