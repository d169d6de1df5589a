import { startTransition, useEffect, useMemo, useState } from 'react';
import { copyStatics } from '@/platform/copyStatics';
import { analyticsTracker } from '@/platform/tracking/analyticsTracker';
import { UserProviderModule } from '@/platform/UserProviderModule';
import type { ViewDescriptionProps } from '@/platform/viewDescription/types';
import { ViewDescription } from '@/platform/viewDescription/ViewDescription';
import { type CountryListEntry, countryListService } from '@/shared/dates/countryListService';
import { post } from '@/shared/services/post';
import { AppComponentMap } from './appComponentMap';
import { createRules } from './createRules';

export type * from '@/platform/viewDescription/types';
export { ViewDescription } from '@/platform/viewDescription/ViewDescription';
export { StyleTypes, withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
export { withValidation } from './withValidation';
export { ZNKViewDescriptionContainer } from './ZNKViewDescriptionContainer';

function trackEvent(_eventType: string, payload: { eventName?: string } = {}): void {
  const { eventName, ...properties } = payload;
  if (!eventName) {
    console.warn('eventName is undefined.');
    return;
  }
  analyticsTracker.track(eventName, properties);
  analyticsTracker.sync();
}

function useCountryList(): CountryListEntry[] {
  const [countryList, setCountryList] = useState<CountryListEntry[]>([]);
  useEffect(() => {
    // Few descriptions have a field that reads it, so its arrival must not hold up the page.
    const keep = (list: CountryListEntry[]) => startTransition(() => setCountryList(list));
    countryListService.getCountryList().then(keep, () => {});
  }, []);
  return countryList;
}

/** Draws a view description with the components, the tracking and the data of the application. */
function AppViewDescription({
  componentByName = AppComponentMap,
  onTrack = trackEvent,
  ...rest
}: ViewDescriptionProps) {
  const countryList = useCountryList();
  const userCountryId = UserProviderModule.getCountry();
  const locale = UserProviderModule.getLanguage();
  const extraData = useMemo(
    () => ({ countryList, userCountryId, locale }),
    [countryList, userCountryId, locale],
  );
  return (
    <ViewDescription
      componentByName={componentByName}
      onTrack={onTrack}
      fetchData={post}
      createRules={createRules}
      {...rest}
      extraData={extraData}
    />
  );
}

export default copyStatics(AppViewDescription, ViewDescription);
