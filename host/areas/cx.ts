/*
 * Describes customer service to the page: links into the help center, contact us, chats, calls and
 * surveys, many of them paired with a customer or a call that brings out one case. Several
 * openings share a link, and the customer then makes the difference, for the notices through
 * `customerFeatures`. Names of customers therefore have to agree between `openings`, `customers`
 * and `customerFeatures`. The native modules for calls come ready from the host's `voice`.
 */
import { lives } from '../backend/cx/lives';
import { showSurveyBubble } from '../page/screens/showSurveyBubble';
import { showSurveyDialog } from '../page/screens/showSurveyDialog';
import type { Area } from './Area';

/**
 * Spread into the plain opening and into one for each life, so the link is written once.
 */
const contactUs = { root: 'CX', deepLink: 'quorvanta://contactus' };
/**
 * Nothing in the link says whether the chat has bookings to offer or is closed: the openings tell
 * these cases apart by the customer alone.
 */
const chat = { root: 'CX', deepLink: 'quorvanta://contactus/chat' };
const voiceCall = {
  root: 'CX',
  deepLink:
    'quorvanta://contactus/call-intermediary?selectedLanguage=en&bookingId=1180420351&productLabel=Flight',
};

/**
 * Openings add `props` after spreading this. If it had `props` of its own, theirs would replace
 * them whole, not merge with them.
 */
const surveyBubble = { root: 'VNCXChatBubbleContainer' };

/**
 * Reduces each life to its title. The result serves twice: as part of the area's `customers`, and
 * as the list “Contact us, by customer”, whose filter skips a life with an empty name. A life
 * added to `lives` thus reaches both without a change here.
 */
const customers = Object.fromEntries(
  Object.entries(lives).map(([customer, { title }]) => [customer, title]),
);

const article = (path: string) => ({
  root: 'CX',
  deepLink: `quorvanta://help/flight/refunds-and-cancelled-flights/refund/${path}`,
});
/**
 * One link with three outcomes. The customer `notices` gets the notices with
 * `isImportantNoticeNewCTAEnabled` at `'true'`, `notices-only` gets them with `'false'`, and
 * without a customer the setting under `features` holds, where all three flags are `'false'`. The
 * flags are texts, and the text `'false'` is truthy, so they have to be compared and not just
 * tested.
 */
const notices = { root: 'CX', deepLink: 'quorvanta://help/preinteractionimportantnotice' };
/**
 * Built while the module loads, so it must stay below `article`: a `const` can't be read before
 * its own line has run. Both forms with a photo open it, and `large-photo` makes the second case.
 */
const refundForm = article('forms/ask-for-a-refund');

/** Each page reads lists of its own names. */
const showNotices = (isImportantNoticeNewCTAEnabled: string) => ({
  enabled: true,
  properties: {
    isImportantNoticeEnabled: 'true',
    isFindMoreHelpEnabled: 'true',
    isImportantNoticeNewCTAEnabled,
    HCNImportantNoticeMerchData: ['cx', 'help-notices'],
    HCNFindMoreHelpMerchData: ['cx', 'help-more'],
    importantNoticeMerchData: ['cx', 'help-notices'],
    findMoreHelpMerchData: ['cx', 'help-more'],
    importantNoticeNewCTAData: ['cx', 'help-chat'],
  },
});

/** Customer service: the help center, contact us, calls and chats. */
export const cx: Area = {
  packageOfRoot: { CX: 'cx' },
  customers: {
    ...customers,
    'large-photo': 'A photo that is too large',
    notices: 'Important notices, and a chat',
    'notices-only': 'Important notices',
  },
  openings: {
    'Customer service': [
      { title: 'Help center', root: 'CX', deepLink: 'quorvanta://help' },
      { title: 'Contact us', ...contactUs },
      { title: 'Numbers to call', root: 'CX', deepLink: 'quorvanta://contactus/call' },
    ],
    'Articles of the help center': [
      {
        title: 'In two languages',
        ...article('cancelled-flight/my-flight-was-cancelled'),
      },
      { title: 'Moved to another place', ...article('airline-cancels') },
      { title: 'Unknown', ...article('nowhere') },
      { title: 'A form with a photo', ...refundForm },
      { title: 'A form with a photo that is too large', ...refundForm, customer: 'large-photo' },
    ],
    'Topics of the help center': [
      { title: 'Of a product', root: 'CX', deepLink: 'quorvanta://help/flight' },
      {
        title: 'At the third topic',
        root: 'CX',
        deepLink: 'quorvanta://help/flight/refunds-and-cancelled-flights',
      },
      { title: 'Of a category', root: 'CX', deepLink: 'quorvanta://help/flight/general/change' },
      { title: 'Search', root: 'CX', deepLink: 'quorvanta://help/search' },
      { title: 'Unknown', root: 'CX', deepLink: 'quorvanta://help/submarine' },
    ],
    'Notices of customer service': [
      {
        title: 'On the first page of the help center',
        root: 'CX',
        deepLink: 'quorvanta://help',
        customer: 'notices',
      },
      { title: 'Before a chat', ...notices, customer: 'notices' },
      { title: 'Before contact us', ...notices, customer: 'notices-only' },
      { title: 'None before contact us', ...notices },
      {
        title: 'On the way to contact us',
        root: 'CX',
        deepLink: 'quorvanta://help/preinteractionformmc?bookingId=1180420351',
      },
    ],
    'Surveys about the support': [
      { title: 'In a chat', ...surveyBubble },
      {
        title: 'In a chat, with a button; the first try fails',
        ...surveyBubble,
        props: { channelId: 'weak-connection', detail: { variant: 'WITH_BUTTON' } },
      },
      { title: 'In a chat, answered before', ...surveyBubble, props: { detail: { rating: 3 } } },
      { title: 'About the virtual assistant', root: 'VNCXBotSurveyModalContainer' },
      {
        title: 'The form',
        root: 'CX',
        deepLink:
          'quorvanta://contactus/cssurvey?url=https%3A%2F%2Fsurvey.quorvanta.com%2Fsupport%2F77',
      },
    ],
    'Contact us, by customer': Object.entries(customers)
      .filter(([customer]) => customer)
      .map(([customer, title]) => ({ title, ...contactUs, customer })),
    'A chat with customer service': [
      { title: 'About a booking, or none', ...chat },
      { title: 'Without any booking', ...chat, customer: 'no-bookings' },
      { title: 'Closed', ...chat, customer: 'all-closed' },
    ],
    'A voice call with customer service': [
      { title: 'An agent answers', ...voiceCall, call: 'answered' },
      { title: 'Nobody answers', ...voiceCall, call: 'waiting' },
      { title: 'The connection is lost and comes back', ...voiceCall, call: 'reconnecting' },
      { title: 'The connection fails', ...voiceCall, call: 'failing' },
      { title: 'The agent hangs up', ...voiceCall, call: 'ended' },
    ],
  },
  features: {
    'callcenter-ivr-bid-enable': { enabled: true, properties: { contactUsLanding: '2' } },
    'helpcenter-article-vote-tray': {
      enabled: true,
      properties: { withOptions: 'true', withTextInput: 'true' },
    },
    'helpcenter-important-notice': {
      enabled: true,
      properties: {
        isImportantNoticeEnabled: 'false',
        isFindMoreHelpEnabled: 'false',
        isImportantNoticeNewCTAEnabled: 'false',
      },
    },
  },
  customerFeatures: {
    notices: { 'helpcenter-important-notice': showNotices('true') },
    'notices-only': { 'helpcenter-important-notice': showNotices('false') },
  },
  screens: {
    VNCXChatBubbleContainer: showSurveyBubble,
    VNCXBotSurveyModalContainer: showSurveyDialog,
  },
  // Passes on what the host's `voice` holds instead of making modules of its own. The openings
  // only write the name of a course in `call`; playing it isn't done here.
  modules: ({ voice }) => voice.modules,
  announcements: {
    'QVNSendbirdCall.redirectToDownloadScreen': () => 'The app loads what it needs for calls',
  },
};
