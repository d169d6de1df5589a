/** One way in which the application opens a root. */
export interface Opening {
  /**
   * Tells apart openings that share root and link, as those by customer do.
   */
  title: string;
  /**
   * Also the key into `packageOfRoot`, so the spelling must agree, case included: "CX" gives "cx",
   * while "EVENT" has no entry and so comes from the shared package.
   */
  root: string;
  /**
   * Leads to one place inside the root, so that a single root can serve several openings: "CX" has
   * one link for the help center and another for contact. Roots such as "INSURANCE" are opened
   * without any.
   */
  deepLink?: string;
  /**
   * In the page's address these stand as a JSON record, which `findMistakes` checks, so only
   * values that JSON can hold belong here. The three descriptions share their data and differ in
   * `variant` alone.
   */
  props?: Record<string, unknown>;
  /** Whose life the backend tells of: a folder of host/backend/customers. */
  customer?: string;
  /** How a voice call goes: a course of host/voiceService. */
  call?: string;
}

/**
 * Spread first in each opening that uses it, so that fields after it add to it or win over it. The
 * entry under "Full screens" names no customer, which leaves the choice to the address.
 */
const contactUs = { root: 'CX', deepLink: 'quorvanta://contactus' };
/**
 * The common start of the call openings, which add only a title and a `call`. That value should be
 * one of the options of `call` in `listChoices`, or `findMistakes` reports it once it is in the
 * address. The options "refused" and "unavailable" have no opening of their own here.
 */
const voiceCall = {
  root: 'CX',
  deepLink:
    'quorvanta://contactus/call-intermediary?selectedLanguage=en&bookingId=1180420351&productLabel=Flight',
};

/** The package that brings a root, where it isn't the shared one. */
export const packageOfRoot: Record<string, string> = {
  CX: 'cx',
  INSURANCE: 'insurance',
  USER: 'user',
  VACATION: 'vacation',
  PROMO: 'promo',
  SURVEY: 'survey',
  UNIVERSAL_PAGE: 'universal_page',
  kit: 'kit',
};

/** What the page offers to open, where the root is there. */
export const catalogue: Record<string, Opening[]> = {
  'Full screens': [
    { title: 'Help center', root: 'CX', deepLink: 'quorvanta://help' },
    { title: 'Contact us', ...contactUs },
    { title: 'Insurance', root: 'INSURANCE' },
    { title: 'Articles and stories', root: 'USER' },
    { title: 'Vacation', root: 'VACATION' },
    { title: 'Promotions', root: 'PROMO' },
    { title: 'Survey', root: 'SURVEY' },
    { title: 'Universal pages', root: 'UNIVERSAL_PAGE' },
    { title: 'Seat picker', root: 'EVENT' },
  ],
  'Contact us, by customer': [
    { title: 'A delayed flight', ...contactUs, customer: 'delayed-flight' },
    { title: 'A hotel paid in part', ...contactUs, customer: 'part-paid-hotel' },
    { title: 'A refund in progress', ...contactUs, customer: 'refund' },
    { title: 'A booking without an itinerary', ...contactUs, customer: 'no-itinerary' },
    { title: 'A priority customer', ...contactUs, customer: 'priority' },
    { title: 'Three bookings to filter', ...contactUs, customer: 'three-bookings' },
    { title: 'No bookings', ...contactUs, customer: 'no-bookings' },
    { title: 'Calls are closed', ...contactUs, customer: 'calls-closed' },
    { title: 'Every channel is closed', ...contactUs, customer: 'all-closed' },
  ],
  'A voice call with customer service': [
    { title: 'An agent answers', ...voiceCall, call: 'answered' },
    { title: 'Nobody answers', ...voiceCall, call: 'waiting' },
    { title: 'The connection is lost and comes back', ...voiceCall, call: 'reconnecting' },
    { title: 'The connection fails', ...voiceCall, call: 'failing' },
    { title: 'The agent hangs up', ...voiceCall, call: 'ended' },
  ],
  'Parts of the application’s own screens': [
    {
      title: 'Description',
      root: 'VNTAViewDescription',
      props: { data: 'hotel-rules', variant: 'detail-set' },
    },
    {
      title: 'Description as a preview',
      root: 'VNTAViewDescription',
      props: { data: 'hotel-rules', variant: 'preview-set' },
    },
    {
      title: 'Description for a tray',
      root: 'VNTAViewDescription',
      props: { data: 'hotel-rules', variant: 'detail-tray-set' },
    },
    {
      title: 'Form',
      root: 'ZNKViewDescription',
      props: {
        data: 'flight-details',
        prefill: 'flight-details-prefill',
        autofill: 'flight-details-autofill',
      },
    },
    { title: 'Button', root: 'ZNKButton', props: { text: 'Continue' } },
    { title: 'Autofill list', root: 'ZNKAutofillList' },
    { title: 'Insurance review', root: 'ZNKInsurancePreIssuance' },
    { title: 'Explore feed', root: 'ZNKExploreFeedListContainer' },
    { title: 'Explore feed card', root: 'ZNKExploreFeedMasonryItem' },
    { title: 'Explore onboarding', root: 'ZNKExploreFeedOnboarding' },
    { title: 'Hashtags', root: 'ZNKHashtagDiscovery' },
    { title: 'Support survey in a chat', root: 'VNCXChatBubbleContainer' },
    { title: 'Support survey dialog', root: 'VNCXBotSurveyModalContainer' },
  ],
  'While developing': [{ title: 'Component kits', root: 'kit' }],
};
