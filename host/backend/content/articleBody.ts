/*
 * Builds the body of an article as a tree of nodes, each naming a component and its fields.
 * `describeWalks` gives one long article with the components an editor can use, and
 * `describeArticle` a short one from the article's own data. Both take a fresh `createNodes` for
 * their ids, collect the texts in a list and wrap it with `inset`; what should reach the edges is
 * returned beside that container.
 */
import type { ViewDescriptionNode } from '@/platform/viewDescription/types';
import type { Article } from './articles';

/** Keeps texts away from the edges; offers reach them. */
const inset = (children: ViewDescriptionNode[]): ViewDescriptionNode => ({
  id: 'texts',
  componentName: 'VerticalContainer',
  styleSheet: { padding: 16 },
  children,
});

/** Names the nodes of one article as they come. */
function createNodes() {
  // Counted anew for each article, so the same article gets the same ids whenever it is described.
  let count = 0;
  return (componentName: string, fields: object): ViewDescriptionNode => {
    count += 1;
    // `fields` comes last, so an `id` among them replaces the counted one, though its number is
    // used up all the same. The containers to scroll to depend on this.
    return { id: `part-${count}`, componentName, ...fields };
  };
}

/** A walk of the article that has all that articles can have. */
const walks = [
  {
    id: 'ridge',
    title: '1. Campuhan ridge, before breakfast',
    text: 'Two kilometres along a grassy spine between two rivers. Start <b>at half past six</b>: the light is low, the joggers are friendly, and the first café opens at the far end just when you want it to.',
    picture: 'terraces',
    alt: 'Rice terraces under palms',
  },
  {
    id: 'lake',
    title: '2. Around the temple on the lake',
    text: 'At Bedugul the path follows the water for an hour. Bring a jumper, since it is ten degrees cooler up here than at the beach, and a sash for the temple.',
    picture: 'temple',
    alt: 'Three pagodas on an island in a lake',
  },
  {
    id: 'crater',
    title: '3. Down into the crater of Batur',
    text: 'Everybody climbs up for sunrise. Walk down instead, in the late morning, through black lava and tomato fields, and end in a hot spring.',
    picture: 'volcano',
    alt: 'A volcano at dawn',
  },
  {
    id: 'coast',
    title: '4. From Seminyak to Canggu at low tide',
    text: 'Six kilometres of wet, firm sand. Ask for the tide at your hotel: at high water two of the river mouths reach your belt.',
    picture: 'beach',
    alt: 'A beach with palms',
  },
  {
    id: 'village',
    title: '5. The evening round through Sidemen',
    text: 'No sight, no ticket, no shop: only looms clicking behind open doors, ducks on their way home, and Mount Agung turning pink.',
    picture: 'lanterns',
    alt: 'Lanterns along a street',
  },
];

/**
 * Takes only the author and the link from the article; the walks and the other texts are fixed.
 */
export function describeWalks({ author, link }: Article): ViewDescriptionNode[] {
  // Children are arguments and so are made before their container: the avatar is `part-1`, the
  // title `part-2`, the share button `part-3` and the row around them `part-4`.
  const node = createNodes();
  const title = (text: string, more?: object) =>
    node('Title', {
      text,
      legacyStyle: 'TITLE_2',
      styleSheet: { marginTop: 24, marginBottom: 8 },
      ...more,
    });
  // The text is read as markup, which is how the `<b>` in the first walk takes effect.
  const paragraph = (htmlText: string) =>
    node('Paragraph', { htmlText, styleSheet: { marginBottom: 8 } });

  // The box for readers in a hurry scrolls to `coast`, which has to stay the id of a walk, since
  // each walk's heading lies in a `ScrollToContainer` with that id. A walk uses four numbers but
  // shows three: for the first, the heading is `part-8`, the container would be `part-9` but is
  // called `ridge`, the picture is `part-10` and the paragraph `part-11`.
  const texts = [
    node('HorizontalContainer', {
      styleSheet: { marginBottom: 16 },
      children: [
        node('AvatarImage', { imageUrl: author.picture, styleSheet: { marginRight: 12 } }),
        node('Title', {
          text: `${author.name} walks more than she drives`,
          legacyStyle: 'uiSmall',
          styleSheet: { flex: 1 },
        }),
        node('ShareButton', {
          label: 'Share',
          variant: 'TEXT',
          tintColor: '#0194f3',
          deepLink: link,
          trackingSpec: { click: { eventName: 'SHARE_IN_ARTICLE' } },
        }),
      ],
    }),
    paragraph(
      'The roads of Bali belong to scooters. Its paths don’t: they run along irrigation channels, over ridges and through back gardens, and whoever greets is greeted back. Here are five that need no guide.',
    ),
    node('VerticalContainer', {
      action: { click: [{ type: 'scrollTo', payload: { id: 'coast' } }] },
      styleSheet: { padding: 12, marginVertical: 8, borderRadius: 8, backgroundColor: '#ECF8FF' },
      children: [
        node('Title', {
          text: 'In a hurry? Go straight to the beach walk',
          legacyStyle: 'uiSmall',
          color: '#0264C8',
        }),
      ],
    }),
    ...walks.flatMap((walk) => [
      node('ScrollToContainer', { id: walk.id, children: [title(walk.title)] }),
      node('Image', {
        imageUrl: `/host/pictures/${walk.picture}.jpg`,
        alt: walk.alt,
        styleSheet: { marginVertical: 8, borderRadius: 8 },
      }),
      paragraph(walk.text),
    ]),
    title('A bed within walking distance'),
    node('VerticalContainer', {
      deepLink: 'quorvanta://hotel/detail/30418',
      trackingSpec: { click: { productType: 'HOTEL', productId: '30418' } },
      styleSheet: {
        padding: 12,
        borderRadius: 8,
        borderWidth: 1,
        borderColor: '#CDD0D1',
        marginBottom: 12,
      },
      children: [
        node('HorizontalContainer', {
          children: [
            node('Image', {
              imageUrl: '/host/pictures/bay.jpg',
              alt: 'A pool above the valley',
              styleSheet: { width: 72, height: 72, borderRadius: 6, marginRight: 12 },
            }),
            node('VerticalContainer', {
              styleSheet: { flex: 1 },
              children: [
                node('Title', { text: 'Kayumanis Ubud', legacyStyle: 'TITLE_3' }),
                node('Title', {
                  text: 'Villa with breakfast, from Rp 2.450.000',
                  legacyStyle: 'uiSmall',
                }),
              ],
            }),
          ],
        }),
      ],
    }),
    node('HorizontalContainer', {
      styleSheet: { justifyContent: 'space-between', marginBottom: 8 },
      children: [
        node('Title', {
          text: 'Save Campuhan ridge for your trip',
          legacyStyle: 'uiSmall',
          styleSheet: { flex: 1 },
        }),
        node('BookmarkButton', { inventoryType: 'LANDMARK', inventoryId: '10045721' }),
      ],
    }),
    node('DeepLinkButton', {
      label: 'Flights to Bali',
      deepLink: 'quorvanta://flight/search?to=DPS',
      trackingSpec: { click: { productType: 'FLIGHT' } },
      styleSheet: { marginVertical: 8 },
    }),
  ];
  // `offers` is declared further down, which works because it is read only when the function is
  // called, after the module has loaded.
  return [inset(texts), offers];
}

/** What the marketing team adds under the article. */
const offers: ViewDescriptionNode = {
  id: 'offers',
  componentName: 'SelfRender',
  api: {
    fullUrl: 'https://merchandising.api.quorvanta.com/en-id/v2/merchandising/page/content',
    spec: { storefront: 'Content', pageName: 'bali-on-foot' },
  },
};

/**
 * With `beginsWithPicture` the picture stands alone above the texts, and the title opens them.
 * Otherwise the picture moves into the texts, with rounded corners, and the title is left out of
 * the body.
 */
export function describeArticle(
  { title, summary, image, place, author }: Article,
  beginsWithPicture: boolean,
): ViewDescriptionNode[] {
  const node = createNodes();
  const paragraph = (htmlText: string) =>
    node('Paragraph', { htmlText, styleSheet: { marginBottom: 12 } });
  // Without a style sheet the picture has neither margin nor rounded corners, as suits one that
  // runs from edge to edge.
  const picture = (styleSheet?: object) =>
    node('Image', { imageUrl: image, alt: place, styleSheet });
  // Exactly one of title and picture comes first here, so the list has five nodes either way,
  // `part-1` to `part-5`.
  const texts = [
    beginsWithPicture
      ? node('Title', { text: title, legacyStyle: 'TITLE_1', styleSheet: { marginBottom: 12 } })
      : picture({ marginBottom: 12, borderRadius: 8 }),
    paragraph(`<b>${summary}</b>`),
    paragraph(
      `${author.name} went to see for us, paid for everything and took notes. What follows is what we would tell a friend who leaves next week.`,
    ),
    node('UnorderedList', {
      list: [
        'Go early: before nine everything is cooler, emptier and cheaper.',
        'Carry small notes. Nobody can change a hundred thousand at that hour.',
        'Ask twice. The second answer is usually the right one.',
      ],
      styleSheet: { marginBottom: 12 },
    }),
    paragraph('Did something change since? Write to us, and we will put it right.'),
  ];
  // The picture on top is made only now, after the texts, so it is `part-6` although it is shown
  // first. Ids tell nodes apart and don't give their order on the page.
  return beginsWithPicture ? [picture(), inset(texts)] : [inset(texts)];
}
