import { host } from '@host/testing/host';
import { VacationTrackingHandler } from './VacationTrackingHandler';
import {
  vacationEventClickAttributionLink,
  vacationEventClickBookButton,
  vacationEventClickCharacterLabel,
  vacationEventEndOfPage,
  vacationEventPageView,
  vacationEventVisit,
} from './vacationTrackingEvents';

const { openVisit, trackEvent } = VacationTrackingHandler;

test('a visit lasts until its last root closes, whichever that is', () => {
  const closeFirst = openVisit();
  const { visitId } = VacationTrackingHandler;
  const closeSecond = openVisit();
  closeFirst();
  expect(VacationTrackingHandler.visitId).toBe(visitId);
  closeSecond();
  expect(VacationTrackingHandler.visitId).toBeNull();
});

test('events go out twice, and tell where the first visit came from', () => {
  const closeVisit = openVisit();
  trackEvent(vacationEventVisit({ pageName: 'A', funnelSource: 'X' }));
  trackEvent(vacationEventVisit({ pageName: 'B', funnelSource: 'Y' }));
  trackEvent(vacationEventEndOfPage({ pageName: 'B' }));
  const properties = {
    type: 'TRACKING/VACATION',
    eventName: 'END OF PAGE',
    pageName: 'B',
    visitId: VacationTrackingHandler.visitId,
    funnelSource: 'X',
    trackingName: 'vacation',
  };
  expect(host.events.slice(-2)).toMatchObject([
    { kind: 'segment', table: 'vacation_end_of_page', properties },
    { kind: 'event', name: 'vacation', properties },
  ]);
  expect(host.events.slice(0, 4)).toMatchObject(
    ['X', 'X', 'Y', 'Y'].map((funnelSource) => ({ properties: { funnelSource } })),
  );
  const { visitId } = VacationTrackingHandler;
  closeVisit();
  trackEvent({ eventName: 'CLICK BACK', visitId });
  expect(host.events.at(-1)).toMatchObject({ properties: { visitId } });
});

test('an event takes its own fields from what it is given', () => {
  const given = { pageName: 'A', pageTitle: 'Bali', geoId: 5 };
  expect(Object.keys(vacationEventPageView(given)).join()).toBe(
    'type,eventName,pageName,geoId,geoName,geoType,geoCountry,eventLabel,landmarkId,landmarkName,entryPoint',
  );
});

test.each`
  event                                                                          | eventLabel
  ${vacationEventClickCharacterLabel({ character: 'Calm', score: 7, index: 2 })} | ${'Calm - 7 - 2'}
  ${vacationEventClickBookButton({ identity: 'taxi', link: 'quorvanta://x' })}   | ${'taxi-quorvanta://x'}
  ${vacationEventClickAttributionLink({ link: 'https://www.open-map.org/' })}    | ${'OPEN_MAP-https://www.open-map.org/'}
  ${vacationEventClickAttributionLink({ link: 'www.open-map.org' })}             | ${'UNKNOWN-www.open-map.org'}
`('the label $eventLabel is made of several things', ({ event, eventLabel }) => {
  expect(event).toMatchObject({ eventLabel });
});
