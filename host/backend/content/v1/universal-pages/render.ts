/*
 * Serves pages by their path from a small fixed table. The body of a page is a tree of view
 * description nodes, built by hand and with two helpers, and turned into a JSON string once, when
 * the module loads. A request only picks an entry and adds the status.
 */
import { sample } from '@host/sample';
import type { ViewDescriptionNode } from '@/platform/viewDescription/types';
import type { UniversalPageAnswer } from '@/universal_page/universalPageService';

interface Render {
  data: { url: string };
  answer: UniversalPageAnswer;
}

const title = (id: string, text: string): ViewDescriptionNode => ({
  id,
  componentName: 'Title',
  text,
  legacyStyle: 'TITLE_2',
  styleSheet: { marginTop: 24, marginBottom: 8 },
});

/**
 * Fills htmlText where a title fills text, because the summary passed in carries markup for bold
 * words.
 */
const paragraph = (id: string, htmlText: string): ViewDescriptionNode => ({
  id,
  componentName: 'Paragraph',
  htmlText,
});

/**
 * Two nodes stand at the top level. The picture is outside the container, so the padding of 16
 * insets the texts and the button but not the picture.
 */
const summerSale: ViewDescriptionNode[] = [
  {
    id: 'picture',
    componentName: 'Image',
    imageUrl: '/host/pictures/beach.jpg',
    alt: 'A beach with palms',
    styleSheet: { aspectRatio: 1.5 },
  },
  {
    id: 'texts',
    componentName: 'VerticalContainer',
    styleSheet: { padding: 16 },
    children: [
      paragraph(
        'summary',
        '<b>Ten days, four islands, and up to 40% off.</b> Whoever books by Sunday travels until the end of September.',
      ),
      title('islands', 'Where it takes you'),
      {
        id: 'list',
        componentName: 'UnorderedList',
        list: [
          'Bali: villas in Ubud and Canggu',
          'Lombok: the quiet side of the strait',
          'Flores: boats to Komodo, with breakfast on deck',
          'Belitung: granite, white sand, nobody there',
        ],
      },
      title('code', 'Take the code along'),
      {
        id: 'copy',
        componentName: 'CopyToClipboard',
        text: 'SUMMER40',
        trackingSpec: { click: { eventName: 'UNV_PAGE_COPY_CODE', widgetId: 'code' } },
        children: [{ id: 'code-text', componentName: 'Title', text: 'SUMMER40 (tap to copy)' }],
      },
      {
        id: 'book',
        componentName: 'DeepLinkButton',
        label: 'Find a Hotel',
        deepLink: 'quorvanta://hotel/search',
        trackingSpec: { click: { eventName: 'UNV_PAGE_CLICK', widgetId: 'book' } },
        styleSheet: { marginTop: 24 },
      },
    ],
  },
];

/**
 * Keys are bare paths with a leading slash. A page may lack content, as '/coming-soon' does, and
 * still counts as published.
 */
const pages: Record<string, UniversalPageAnswer | undefined> = {
  '/summer-sale': {
    title: 'Summer Sale',
    pageData: { pageId: 'summer-sale-2' },
    content: JSON.stringify(summerSale),
  },
  '/coming-soon': { title: 'Coming Soon', pageData: { pageId: 'coming-soon' } },
};

export default sample<Render>(({ data: { url } }) => {
  // Keeps what stands before the first question mark, so '/summer-sale?from=home' finds
  // '/summer-sale'. The rest has to match a key exactly: a trailing slash is enough to miss it.
  const page = pages[url.split('?', 1)[0]];
  // The page is spread after the status, so a status written into the table would replace
  // PUBLISHED.
  return page ? { status: 'PUBLISHED', ...page } : { status: 'NOT_FOUND' };
});
