/*
 * Builds the pages of promotions as trees of plain nodes, each with an id, the name of a component
 * and its fields, which the page then draws. Small helpers make the texts, coupons and offers, and
 * the exported functions put them together into a header, a short body or the long page of the
 * sale. The sections of the sale are built once when the module loads, so the helpers that they
 * call have to stand above them. The tabs and the body of the sale both come from these sections,
 * which keeps them in step.
 */
import { dayFromToday, dayInWords } from '@host/sample';
import type { ViewDescriptionNode } from '@/platform/viewDescription/types';
import type { Promotion } from './promotions';

/**
 * Marks what belongs to a coupon, its border and its code, and the labels of the countdown.
 */
const BLUE = '#0194F3';
const DARK = '#03121A';

/**
 * The fields are spread last, so one that is called id or componentName would replace the argument
 * before it.
 */
const node = (id: string, componentName: string, fields: object): ViewDescriptionNode => ({
  id,
  componentName,
  ...fields,
});

/**
 * What is passed as more replaces whole fields and isn't merged into them: an empty styleSheet
 * takes away the margin of 8, which is how titles inside cards and the headline do without it.
 */
const title = (id: string, text: string, more?: object) =>
  node(id, 'Title', { text, legacyStyle: 'TITLE_2', styleSheet: { marginBottom: 8 }, ...more });

/**
 * The text is read as HTML, which lets the period be bold. A plain < or & in it would have to be
 * escaped.
 */
const paragraph = (id: string, htmlText: string) =>
  node(id, 'Paragraph', { htmlText, styleSheet: { marginBottom: 12 } });

const list = (id: string, items: string[]) =>
  node(id, 'UnorderedList', {
    list: items,
    legacyStyle: 'uiSmall',
    styleSheet: { marginBottom: 12 },
  });

/** What every promotion begins with. */
export const describeHeader = ({ title: text, imageUrl }: Promotion) =>
  node('header', 'VerticalContainer', {
    children: [
      node('picture', 'Image', {
        imageUrl,
        alt: text,
        styleSheet: { width: '100%', height: 220 },
      }),
      node('headline', 'VerticalContainer', {
        styleSheet: { padding: 16 },
        children: [title('name', text, { legacyStyle: 'TITLE_1', styleSheet: {} })],
      }),
    ],
  });

/**
 * Calls daysUntil, which is declared below. That works because it runs only when a page is asked
 * for, long after the module has loaded; calling it while the sections are built would fail if
 * they stood higher up.
 */
const period = ({ endTime }: Promotion) =>
  endTime ? `Book until ${dayInWords(daysUntil(endTime))}.` : 'Book whenever you like.';

/**
 * Cuts the time down to its day, so the hour doesn't count: an end three days from now gives 3,
 * whether it is at noon or at midnight. Both days are then parsed as midnight UTC, and their
 * distance is a whole number of days without any shift by summer time. The text has to begin with
 * year, month and day in ten characters, and its time zone is ignored. A day that has passed gives
 * a negative number.
 */
const daysUntil = (time: string) =>
  Math.round((Date.parse(time.slice(0, 10)) - Date.parse(dayFromToday(0))) / 86_400_000);

/** A promotion of a few words. */
export const describePromotion = (promotion: Promotion) =>
  node('body', 'VerticalContainer', {
    styleSheet: { paddingHorizontal: 16, paddingBottom: 120 },
    children: [
      paragraph('period', `<b>${period(promotion)}</b>`),
      paragraph(
        'text',
        'The lower price is there when you search: no code, no form, no waiting for money to come back.',
      ),
      title('terms', 'Good to know'),
      list('rules', [
        'One booking a day for each account.',
        'It can’t be used together with points.',
        'Whoever cancels gets back what was paid.',
      ]),
      node('search', 'DeepLinkButton', {
        label: 'Find yours',
        deepLink: `quorvanta://${promotion.product}`,
        trackingSpec: { click: { eventName: 'PROMO_DETAIL_CLICK_BUTTON', widgetId: 'search' } },
      }),
    ],
  });

/**
 * The code serves as the text to copy, as the id for tracking and as a part of three node ids, so
 * it may appear only once on a page. Its two lines are ordinary titles whose margins are taken
 * away, since the card has a padding of its own.
 */
const coupon = (code: string, text: string) =>
  node(`coupon-${code}`, 'CopyToClipboard', {
    text: code,
    message: `${code} is copied. Paste it where you pay.`,
    trackingSpec: { click: { eventName: 'PROMO_DETAIL_COPY_CODE', widgetId: code } },
    styleSheet: {
      padding: 16,
      marginBottom: 12,
      borderRadius: 8,
      borderWidth: 1,
      borderColor: BLUE,
      backgroundColor: '#ECF8FF',
    },
    children: [
      title(`code-${code}`, code, { color: BLUE, styleSheet: {} }),
      title(`text-${code}`, text, { legacyStyle: 'uiSmall', styleSheet: {} }),
    ],
  });

/**
 * The link sits on the container and not on the picture or a text, so that it stands for the whole
 * card. The ids of the three children are derived from the id of the offer, which therefore has to
 * be unique across all sections. The price is finished text and isn't formatted here.
 */
const offer = (id: string, picture: string, name: string, price: string, deepLink: string) =>
  node(id, 'VerticalContainer', {
    deepLink,
    styleSheet: { marginBottom: 16 },
    children: [
      node(`${id}-picture`, 'Image', {
        imageUrl: `/host/pictures/${picture}.jpg`,
        alt: name,
        styleSheet: { width: '100%', height: 180, borderRadius: 8, marginBottom: 8 },
      }),
      title(`${id}-name`, name, { legacyStyle: 'TITLE_3', styleSheet: {} }),
      title(`${id}-price`, price, { legacyStyle: 'uiSmall', styleSheet: {} }),
    ],
  });

/**
 * The id is what a tab leads to, and the second value serves both as the label of the tab and as
 * the title above the section.
 */
type Section = [id: string, tab: string, children: ViewDescriptionNode[]];

/**
 * The order here is the order of the tabs and also that of the page. A section added here appears
 * in both without further changes, but its id must differ from those of the nodes inside: "hotels"
 * also yields "hotels-section" and "hotels-title". In the tabs of the flights, titles and children
 * belong together by position, so "Abroad" shows Tokyo. The nodes are shared by each page that
 * describeSale builds, so whoever receives one must not change it.
 */
const sections: Section[] = [
  [
    'coupons',
    'Coupons',
    [
      paragraph('coupons-text', 'Tap a code to copy it. Each works once for every account.'),
      coupon('YEAREND12', '12% off any hotel, from Rp 500.000'),
      coupon('FLYHOME', 'Rp 150.000 off a flight within the country'),
      coupon('PLAYMORE', '20% off two tickets or more'),
    ],
  ],
  [
    'hotels',
    'Hotels',
    [
      offer('ubud', 'terraces', 'A villa near Ubud', 'From Rp 1.240.000', 'quorvanta://hotel'),
      offer('lombok', 'beach', 'On the beach of Lombok', 'From Rp 780.000', 'quorvanta://hotel'),
    ],
  ],
  [
    'flights',
    'Flights',
    [
      node('directions', 'TabbedContent', {
        title: ['Within the country', 'Abroad'],
        trackingSpec: { click: { eventName: 'PROMO_DETAIL_CLICK_TAB', widgetId: 'directions' } },
        styleSheetGroup: { content: { paddingTop: 16 } },
        children: [
          offer('bromo', 'volcano', 'Malang', 'From Rp 640.000', 'quorvanta://flight'),
          offer('tokyo', 'fuji', 'Tokyo', 'From Rp 4.350.000', 'quorvanta://flight'),
        ],
      }),
    ],
  ],
  [
    'activities',
    'Things to do',
    [
      offer('hoi-an', 'lanterns', 'Lanterns by boat', 'From Rp 95.000', 'quorvanta://experience'),
      offer('walk', 'guide', 'An old town on foot', 'From Rp 120.000', 'quorvanta://experience'),
    ],
  ],
  [
    'terms',
    'Terms and conditions',
    [
      list('terms-list', [
        'The sale ends at midnight.',
        'Codes count for bookings in the app and on the web site.',
        'Prices are for one night or one person, with taxes.',
        'A code comes back to your account when the booking is cancelled by the partner.',
        'Hotels may ask for a deposit, which they give back when you leave.',
        'A flight that is changed keeps its price, but not its code.',
        'Tickets to parks and museums count on the day that you chose.',
        'Groups of ten or more ask customer service for a price of their own.',
      ]),
      paragraph('terms-text', 'Something unclear? The help center answers day and night.'),
      node('share', 'PromoDescriptionShareButton', {
        label: 'Tell a friend',
        variant: 'SECONDARY',
        message: 'The Year-End Sale is on!',
        deepLink: 'quorvanta://promo/year-end',
        trackingSpec: { click: { eventName: 'PROMO_DETAIL_SHARE', promoId: 'year-end' } },
      }),
    ],
  ],
];

/** The tabs of the sale, each with the section to which it leads. */
export const saleTabs = sections.map(([containerId, tab]) => ({ containerId, title: tab }));

/** The largest sale of the year. */
export const describeSale = ({ endTime }: Promotion) =>
  node('body', 'VerticalContainer', {
    styleSheet: { padding: 16, paddingBottom: 120 },
    children: [
      node('time-left', 'CountdownBoxes', {
        endTimestamp: Date.parse(endTime ?? ''),
        columnTitle: { day: 'days', hour: 'hours', minute: 'min', second: 'sec' },
        color: {
          number: DARK,
          numberBackground: '#ECF8FF',
          text: '#FFFFFF',
          textBackground: BLUE,
          colon: DARK,
        },
        styleSheet: { marginBottom: 16 },
      }),
      ...sections.map(([id, tab, children]) =>
        node(id, 'ScrollToContainer', {
          children: [
            node(`${id}-section`, 'VerticalContainer', {
              styleSheet: { paddingVertical: 16 },
              children: [title(`${id}-title`, tab), ...children],
            }),
          ],
        }),
      ),
    ],
  });
