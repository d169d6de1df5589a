/* The names by which events tell their pages, and what on a page they are about. */
export const TRIGGER_DESTINATION_PAGE = 'DESTINATION_PAGE';
export const TRIGGER_DESTINATION_INFO_PAGE = 'DESTINATION_INFO_PAGE';
export const TRIGGER_GENERAL_INFO_PAGE = 'GENERAL_INFO_PAGE';
export const TRIGGER_LANDING_PAGE = 'LANDING_PAGE';
export const TRIGGER_LANDMARK_PAGE = 'LANDMARK_PAGE';
export const TRIGGER_DESTINATION_LIST = 'DESTINATION_LIST';
export const TRIGGER_NO_SEARCH_RESULT = 'NO_SEARCH_RESULT';
export const TRIGGER_GALLERY_PAGE = 'GALLERY_PAGE';
export const TRIGGER_CHARACTER_LABEL = 'CHARACTER_LABEL';
export const VACATION_DESTINATION_PAGE_PAGE_NAME = 'destination page';

/** The route parameter that tells a root's first page where its visitor came from, for the event of the visit. */
export const PARAM_VACATION_FUNNEL_SOURCE = 'vacationFunnelSource';

/* The route parameters that a page's header reports. All but the first come with a link, if at all. */
export const PARAM_TRACK_NAV_pageName = 'trackNavpageName';
export const PARAM_TRACK_NAV_GEO_COUNTRY = 'trackNavGeoCountry';
export const PARAM_TRACK_NAV_GEO_TYPE = 'trackNavGeoType';
export const PARAM_TRACK_NAV_GEO_ID = 'trackNavGeoId';
export const PARAM_TRACK_NAV_GEO_NAME = 'trackNavGeoName';
export const PARAM_TRACK_NAV_LANDMARK_ID = 'trackNavLandmarkId';
export const PARAM_TRACK_NAV_LANDMARK_NAME = 'trackNavLandmarkName';

/** The trace of how long a search takes. */
export const VACATION_CJP_SEARCH_INIT = 'vacation_search_init';

type Id = string | number;

/** All that events may tell, each of them a part of it. */
export interface VacationEventFields {
  pageName?: string;
  pageTitle?: string;
  funnelSource?: string;
  /** How the page was reached. */
  entryPoint?: string;
  domain?: string;
  eventLabel?: Id;
  geoId?: Id;
  geoName?: string;
  geoType?: string;
  geoCountry?: string;
  landmarkId?: Id;
  landmarkName?: string;
  /** What was seen or pressed, as JSON. */
  section?: string;
  sections?: string;
  searchKeyword?: string;
  bookmarkId?: Id;
}

/** What a page keeps to say in each of its events; filled once its first answer is there. */
export type CommonTrackingParams = Pick<
  VacationEventFields,
  | 'pageTitle'
  | 'pageName'
  | 'funnelSource'
  | 'geoId'
  | 'geoName'
  | 'geoType'
  | 'geoCountry'
  | 'landmarkId'
  | 'landmarkName'
>;

export interface VacationTrackingEvent {
  type?: string;
  eventName: string;
  funnelSource?: string;
  [field: string]: unknown;
}

type FieldName = keyof VacationEventFields;

/** The builder of an event, which takes from whatever it is given the fields of that event. */
const event =
  <Name extends FieldName>(eventName: string, names: readonly Name[]) =>
  (given: Pick<VacationEventFields, Name>): VacationTrackingEvent => ({
    type: 'TRACKING/VACATION',
    eventName,
    ...Object.fromEntries(names.map((name) => [name, given[name]])),
  });

/** The same for an event whose label is made of other things. */
const labelled =
  <Name extends FieldName, Input extends object>(
    eventName: string,
    names: readonly Name[],
    getLabel: (given: Input & VacationEventFields) => Id,
  ) =>
  (given: Input & Pick<VacationEventFields, Exclude<Name, 'eventLabel'>>): VacationTrackingEvent =>
    event<FieldName>(eventName, names)({ ...given, eventLabel: getLabel(given) });

const GEO = ['geoId', 'geoName', 'geoType', 'geoCountry'] as const;
const LANDMARK = ['landmarkId', 'landmarkName'] as const;

export const vacationEventVisit = event('VISIT', [
  'pageName',
  'funnelSource',
  ...GEO,
  'pageTitle',
  'eventLabel',
  'landmarkId',
  'domain',
  'entryPoint',
  'landmarkName',
]);

const PAGE = ['pageName', ...GEO, 'eventLabel', ...LANDMARK, 'entryPoint'] as const;
export const vacationEventPageView = event('PAGEVIEW', PAGE);
export const vacationEventEndOfPage = event('END OF PAGE', PAGE);
export const vacationEventClickBackButton = event('CLICK BACK BUTTON', PAGE);

const PLACE_ON_PAGE = ['pageName', 'geoId', 'geoName'] as const;
export const vacationEventChooseLocation = event('CHOOSE LOCATION', [
  ...PLACE_ON_PAGE,
  'eventLabel',
]);
export const vacationEventSearchDestination = event('SEARCH DESTINATION', [
  'pageName',
  'searchKeyword',
  'geoId',
  'geoName',
  'entryPoint',
]);
export const vacationEventChooseDestination = event('CHOOSE DESTINATION', [
  ...PLACE_ON_PAGE,
  'searchKeyword',
  'eventLabel',
  'entryPoint',
]);
export const vacationEventNoSearchResult = event('NO SEARCH RESULT', [
  ...PLACE_ON_PAGE,
  'searchKeyword',
]);

const CONTENT = [...GEO, 'pageName', 'eventLabel', 'section', ...LANDMARK] as const;
export const vacationEventClickContent = event('CLICK CONTENT', [...CONTENT, 'entryPoint']);
export const vacationEventContentsSeen = event('CONTENTS SEEN', CONTENT);

const DESCRIPTION = ['pageName', ...GEO, 'domain'] as const;
export const vacationEventCollapseDescription = event('COLLAPSE DESCRIPTION', DESCRIPTION);
export const vacationEventExpandDescription = event('EXPAND DESCRIPTION', DESCRIPTION);

export const vacationEventSeeAllGallery = event('SEE ALL GALLERY', [...GEO, 'pageName', 'domain']);
export const vacationEventViewImage = event('VIEW IMAGE', [
  'pageName',
  'eventLabel',
  ...GEO,
  ...LANDMARK,
  'domain',
]);

export const vacationEventSharePage = event('SHARE PAGE', [
  'pageName',
  'eventLabel',
  ...GEO,
  ...LANDMARK,
]);

export const vacationEventClickDestinationPicker = event('CLICK DESTINATION PICKER', [
  'pageName',
  ...GEO,
]);

const GEO_ON_PAGE = [...GEO, 'pageName'] as const;
export const vacationEventClickWeatherWidget = event('CLICK WEATHER WIDGET', GEO_ON_PAGE);
export const vacationEventClickWeatherProviderLink = event(
  'CLICK WEATHER PROVIDER LINK',
  GEO_ON_PAGE,
);

export const vacationEventClickEllipsisButton = event('CLICK ELLIPSIS BUTTON', [
  ...GEO_ON_PAGE,
  ...LANDMARK,
]);

const SAVED_PAGE = ['bookmarkId', 'pageName', ...GEO, ...LANDMARK] as const;
export const vacationEventBookmarkPage = event('BOOKMARK PAGE', SAVED_PAGE);
export const vacationEventRemovePageBookmark = event('REMOVE PAGE BOOKMARK', SAVED_PAGE);

export const vacationEventEnlargeMap = event('ENLARGE MAP', [
  'geoId',
  'geoName',
  'pageName',
  ...LANDMARK,
]);

interface CharacterLabel {
  character: string;
  score: number | string;
}

export const vacationEventClickCharacterLabel = labelled(
  'CLICK CHARACTER LABEL',
  [...GEO_ON_PAGE, 'eventLabel', 'domain', 'entryPoint'],
  ({ character, score, index }: CharacterLabel & { index: number }) =>
    `${character} - ${score} - ${index}`,
);
export const vacationEventViewCharacterLabel = labelled(
  'VIEW CHARACTER LABEL',
  [...GEO_ON_PAGE, 'eventLabel', 'entryPoint', 'domain'],
  ({ character, score }: CharacterLabel) => `${character} - ${score}`,
);

const GALLERY = [...GEO_ON_PAGE, 'eventLabel', 'entryPoint', 'sections', 'domain'] as const;
const getIndex = ({ index }: { index: number }) => index;
export const vacationEventClickImageGallery = labelled('CLICK IMAGE GALLERY', GALLERY, getIndex);
export const vacationEventViewImageGallery = labelled('VIEW IMAGE GALLERY', GALLERY, getIndex);

export const vacationEventClickFindHotels = labelled(
  'CLICK FIND HOTELS',
  [...GEO_ON_PAGE, 'domain', 'eventLabel'],
  ({ geoName, deeplink }: VacationEventFields & { deeplink: string }) => `${geoName} - ${deeplink}`,
);

interface GeneralInfo {
  type: string;
  /** Of one entry among those of its type. */
  identity: string;
}

const INFO_ON_PAGE = [...GEO_ON_PAGE, 'eventLabel'] as const;
const INFO_ON_ITS_PAGE = ['pageName', ...GEO, 'eventLabel'] as const;
const getInfoLabel = ({ type, identity }: GeneralInfo) => `${type}-${identity}`;

export const vacationEventClickAccordionGeneralInfo = labelled(
  'CLICK ACCORDION GENERAL INFO',
  INFO_ON_PAGE,
  getInfoLabel,
);
export const vacationEventExpandGeneralInfo = labelled(
  'EXPAND GENERAL INFO',
  INFO_ON_ITS_PAGE,
  getInfoLabel,
);
export const vacationEventCollapseGeneralInfo = labelled(
  'COLLAPSE GENERAL INFO',
  INFO_ON_ITS_PAGE,
  getInfoLabel,
);

/** The name of a web site, as far as its address tells it: that of "https://en.wikivoyage.org" is "WIKIVOYAGE". */
function getSourceName(link: string): string {
  const [, address] = /https?:\/\/(.*)\.\w+\/?/i.exec(link) ?? [];
  return address?.split('.').at(-1)?.toUpperCase().replace('-', '_') ?? 'UNKNOWN';
}

export const vacationEventClickAttributionLink = labelled(
  'CLICK ATTRIBUTION LINK',
  INFO_ON_PAGE,
  ({ link }: { link: string }) => `${getSourceName(link)}-${link}`,
);

/** Buttons that book stand only on the page of general information. */
const onInfoPage =
  <Given extends object>(build: (given: Given & { pageName: string }) => VacationTrackingEvent) =>
  (given: Omit<Given, 'pageName'>): VacationTrackingEvent =>
    build({ ...given, pageName: TRIGGER_GENERAL_INFO_PAGE } as Given & { pageName: string });

export const vacationEventSeenBookButton = onInfoPage(
  labelled(
    'SEEN BOOK BUTTON',
    INFO_ON_ITS_PAGE,
    ({ type, identity }: GeneralInfo) => `${identity}-${type}`,
  ),
);
export const vacationEventClickBookButton = onInfoPage(
  labelled(
    'CLICK BOOK BUTTON',
    INFO_ON_ITS_PAGE,
    ({ link, identity }: { link: string; identity: string }) => `${identity}-${link}`,
  ),
);
