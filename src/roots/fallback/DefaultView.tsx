import { useEffect, useRef } from 'react';
import { MaintenancePicture } from '@/kits/common/pictures/MaintenancePicture';
import { appResources } from '@/kits/znk/theme/appResources';
import { nativeNavigation } from '@/platform/nativeNavigation';
import { openOnce } from '@/platform/taps/openOnce';
import { analyticsTracker } from '@/platform/tracking/analyticsTracker';
import { MaintenanceLayout } from '@/shared/pageState/MaintenanceLayout';
import { wrapScreen } from '@/shared/screens/wrapScreen';

/** Says that the system is under maintenance and reports how the traveller leaves. */
function Maintenance() {
  const hasRetried = useRef(false);

  useEffect(
    () => () => {
      if (!hasRetried.current) analyticsTracker.trackError('Show DefaultView | Back');
    },
    [],
  );

  // The second tap of a double tap may meet the view that the host has made in place of this one.
  const retry = () =>
    openOnce('retry', () => {
      analyticsTracker.trackError('Show DefaultView | Button click');
      hasRetried.current = true;
      nativeNavigation.recreate();
    });

  return <MaintenanceLayout picture={picture} retry={retry} />;
}

const { uiDarkSecondary } = appResources.color;
const picture = <MaintenancePicture accentColor={uiDarkSecondary} fillColor={uiDarkSecondary} />;

export const DefaultView = wrapScreen(Maintenance);
