/*
 * Holds the card lists of the help pages in a fixed table and hands out the one that a page name
 * asks for.
 */
import type { MerchandisingSection } from '@/merchandising/MerchandisingSection';

/**
 * The last two lines are given as null, so the fields exist without text. In the chat notice
 * $channelId stands in plain quotes: it goes out as written, to be filled in by whoever shows it.
 */
const notice = (id: string, title: string, firstLine: string, link: string) => ({
  id,
  link,
  attributes: { descriptionObject: { title, firstLine, secondLine: null, thirdLine: null } },
});

/** What customer service tells on its pages, by their names. */
const pages: Record<string, MerchandisingSection[] | undefined> = {
  'help-notices': [
    {
      sectionId: 'help-notices',
      sectionName: 'Notices',
      title: 'Please Read This First',
      style: { type: 'CARD_LIST' },
      items: [
        notice(
          'ash',
          'Volcanic ash over Bali',
          'Change your flight free of charge',
          'quorvanta://help/flight/general/refund/cancelled-flight/my-flight-was-cancelled',
        ),
        notice(
          'refunds',
          'Refunds take longer this week',
          'Allow your bank up to ten working days',
          'quorvanta://help/flight/refunds-and-cancelled-flights',
        ),
      ],
    },
  ],
  'help-more': [
    {
      sectionId: 'help-more',
      sectionName: 'More help',
      title: 'Find More Help',
      style: { type: 'CARD_LIST' },
      items: [notice('topics', 'Topics by product', 'Flights, hotels, trains', 'quorvanta://help')],
    },
  ],
  'help-chat': [
    {
      sectionId: 'help-chat',
      sectionName: 'Chat',
      title: 'Still Need Help?',
      style: { type: 'CARD_LIST' },
      items: [
        notice(
          'chat',
          'Chat with us',
          'Conversation $channelId is ready',
          'quorvanta://user/inbox/support?channelId=$channelId',
        ),
      ],
    },
  ],
};

/**
 * No name, or one that `pages` lacks, gives an empty list and no error. The table is built once
 * and its arrays are handed out as they are, so a caller that changed one would change it for
 * later calls too.
 */
export const helpSections = (pageName = ''): MerchandisingSection[] => pages[pageName] ?? [];
