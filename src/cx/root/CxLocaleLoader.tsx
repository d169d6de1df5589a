import { type PropsWithChildren, useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { actionSetLocale } from '@/cx/shared/helpCenterShared';
import { DrawnLater } from '@/platform/DrawnLater';
import { FullScreenLoading } from '@/shared/pageState/FullScreenLoading';
import type { AppDispatch } from '@/shared/store/createAppStore';

/** Holds the screens back until the store knows the customer's settings. */
export function CxLocaleLoader({ children }: PropsWithChildren) {
  const [isReady, setIsReady] = useState(false);
  const dispatch = useDispatch<AppDispatch>();

  useEffect(() => {
    // What the host doesn't tell stays empty: that is better than no help at all.
    Promise.allSettled([dispatch(actionSetLocale())]).then(() => setIsReady(true));
  }, [dispatch]);

  if (isReady) return children;
  // Most hosts answer before anybody could read it.
  return (
    <DrawnLater>
      <FullScreenLoading />
    </DrawnLater>
  );
}
