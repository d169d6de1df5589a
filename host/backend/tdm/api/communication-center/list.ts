/*
 * Answers with two notices about disturbed flights, the same for each customer. Each has one title
 * for the article and another for the banner, so a change of the news has to be made in both.
 */
import { dayInWords, sample } from '@host/sample';
import type { CommunicationArticle } from '@/cx/contactUs/notices/communicationCenterService';

/**
 * The day is worked out inside the handler, so that the notices carry the date of the request,
 * while the hours are fixed. The later update, 08:30, comes first.
 */
export default sample<{ answer: { articleList: CommunicationArticle[] } }>(() => ({
  articleList: [
    {
      articleId: '2031',
      articleTitle: 'Volcanic ash over Bali: flights to and from Denpasar',
      articleDescription:
        'The airport of Denpasar is open, but airlines have cancelled some of their flights until tomorrow evening. If yours is among them, you can change its date or ask for your money back, both free of charge. Please don’t leave for the airport before your airline has confirmed your flight.',
      bannerTitle: 'Volcanic ash over Bali',
      lastUpdateAt: `${dayInWords(0)}, 08:30 (GMT+7)`,
    },
    {
      articleId: '2028',
      articleTitle: 'Delays at Singapore Changi',
      articleDescription:
        'Thunderstorms delay departures from Changi by up to three hours. Your airline tells you the new time by text message.',
      bannerTitle: 'Thunderstorms delay flights at Singapore Changi Airport',
      lastUpdateAt: `${dayInWords(0)}, 07:05 (GMT+7)`,
    },
  ],
}));
