import { TrackerBase } from '@/platform/tracking/TrackerBase';

const SURVEY_TRACKING_EVENT = {
  LOAD_PAGE: 'NPS_LOAD_PAGE',
  CLICK_SCORE: 'NPS_CLICK_SCORE',
  SELECT_VERBATIM: 'NPS_SELECT_VERBATIM',
  CLICK_SUBMIT: 'NPS_CLICK_SUBMIT',
  CLICK_GENERIC_BANNER: 'NPS_CLICK_GENERIC_BANNER',
};

type EventFields = Record<string, string | boolean | undefined>;

const event = (eventName: string) => (fields: EventFields) =>
  TrackerBase.track({ ...fields, eventName });

/** An event that tells of the chosen options. */
const choiceEvent = (eventName: string) => (choice: readonly string[], fields: EventFields) =>
  TrackerBase.track({ ...fields, choice: choice.join(','), eventName });

export const TrackLoadPage = event(SURVEY_TRACKING_EVENT.LOAD_PAGE);
export const TrackClickScore = event(SURVEY_TRACKING_EVENT.CLICK_SCORE);
export const TrackSelectVerbatim = choiceEvent(SURVEY_TRACKING_EVENT.SELECT_VERBATIM);
export const TrackClickSubmit = choiceEvent(SURVEY_TRACKING_EVENT.CLICK_SUBMIT);
export const TrackClickGenericBanner = event(SURVEY_TRACKING_EVENT.CLICK_GENERIC_BANNER);
