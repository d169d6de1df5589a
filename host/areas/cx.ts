import { lives } from '../backend/cx/lives';
import { showSurveyBubble } from '../page/screens/showSurveyBubble';
import { showSurveyDialog } from '../page/screens/showSurveyDialog';
import type { Area } from './Area';

const contactUs = { root: 'CX', deepLink: 'quorvanta://contactus' };
const chat = { root: 'CX', deepLink: 'quorvanta://contactus/chat' };
const voiceCall = {
  root: 'CX',
  deepLink:
    'quorvanta://contactus/call-intermediary?selectedLanguage=en&bookingId=1180420351&productLabel=Flight',
};

const surveyBubble = { root: 'VNCXChatBubbleContainer' };

const customers = Object.fromEntries(
  Object.entries(lives).map(([customer, { title }]) => [customer, title]),
);

/** Customer service: the help center, contact us, calls and chats. */
export const cx: Area = {
  packageOfRoot: { CX: 'cx' },
  customers,
  openings: {
    'Customer service': [
      { title: 'Help center', root: 'CX', deepLink: 'quorvanta://help' },
      { title: 'Contact us', ...contactUs },
      { title: 'Numbers to call', root: 'CX', deepLink: 'quorvanta://contactus/call' },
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
  screens: {
    VNCXChatBubbleContainer: showSurveyBubble,
    VNCXBotSurveyModalContainer: showSurveyDialog,
  },
  modules: ({ voice }) => voice.modules,
  announcements: {
    'QVNSendbirdCall.redirectToDownloadScreen': () => 'The app loads what it needs for calls',
  },
};
