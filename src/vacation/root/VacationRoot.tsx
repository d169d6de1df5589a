import { useEffect, useLayoutEffect } from 'react';
import { FeatureRoot } from '@/roots/FeatureRoot';
import { bookmarkReducerMap } from '@/saved-items/BookmarkReducer';
import type { RootInitialProps } from '@/shared/navigation/types';
import { createAppStore } from '@/shared/store/createAppStore';
import { CoachmarkFrame, coachmarkQueueReducerMap } from '@/vacation/header/coachmarkQueue';
import { regionReducerMap } from '@/vacation/landingPage/regionReducer';
import { VacationTrackingHandler } from '@/vacation/shared/VacationTrackingHandler';
import { getVacationRoute } from './getVacationRoute';
import { vacationQueryClient } from './vacationQueryClient';
import { vacationScreenMap } from './vacationScreenMap';

const createVacationStore = () =>
  createAppStore({
    reducers: { ...bookmarkReducerMap, ...regionReducerMap, ...coachmarkQueueReducerMap },
  });

/** Finds a place to travel to, and tells of it. */
export function VacationRoot(initialProps: RootInitialProps) {
  // Pages report that they opened in effects, which come later than this one.
  useLayoutEffect(VacationTrackingHandler.openVisit, []);
  const { rootTag } = initialProps;
  // Answers under the tag are kept for this root alone.
  useEffect(() => () => vacationQueryClient.removeQueries({ queryKey: [rootTag] }), [rootTag]);
  return (
    <FeatureRoot
      initialProps={initialProps}
      screens={vacationScreenMap}
      getFirstRoute={getVacationRoute}
      createStore={createVacationStore}
      queryClient={vacationQueryClient}
      Frame={CoachmarkFrame}
    />
  );
}
