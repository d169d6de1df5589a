import { useEffect, useRef } from 'react';
import { MaintenancePicture } from '@/kits/common/pictures/MaintenancePicture';
import { appResources } from '@/kits/znk/theme/appResources';
import { nativeNavigation } from '@/platform/nativeNavigation';
import { untilOpened } from '@/platform/openOnce';
import { analyticsTracker } from '@/platform/tracking/analyticsTracker';
import { useOneAtATime } from '@/platform/useOneAtATime';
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

  const retry = useOneAtATime(async () => {
    analyticsTracker.trackError('Show DefaultView | Button click');
    hasRetried.current = true;
    nativeNavigation.recreate();
    await untilOpened();
  });

  return <MaintenanceLayout picture={picture} retry={retry} />;
}

const { uiDarkSecondary } = appResources.color;
const picture = <MaintenancePicture accentColor={uiDarkSecondary} fillColor={uiDarkSecondary} />;

export const DefaultView = wrapScreen(Maintenance);
