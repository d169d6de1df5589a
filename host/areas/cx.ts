import { lives } from '../backend/cx/lives';
import type { Area } from './Area';

const contactUs = { root: 'CX', deepLink: 'quorvanta://contactus' };
const voiceCall = {
  root: 'CX',
  deepLink:
    'quorvanta://contactus/call-intermediary?selectedLanguage=en&bookingId=1180420351&productLabel=Flight',
};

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
      { title: 'Survey in a chat', root: 'VNCXChatBubbleContainer', isToCome: true },
      { title: 'Survey dialog', root: 'VNCXBotSurveyModalContainer', isToCome: true },
    ],
    'Contact us, by customer': Object.entries(customers)
      .filter(([customer]) => customer)
      .map(([customer, title]) => ({ title, ...contactUs, customer })),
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
  modules: ({ voice }) => voice.modules,
  announcements: {
    'QVNSendbirdCall.redirectToDownloadScreen': () => 'The app loads what it needs for calls',
  },
};
