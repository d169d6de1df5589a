import type { CategoryPageData } from '@/cx/helpCenter/category/categoryQuery';
import type { ProductAnchors } from '@/cx/helpCenter/product/productQueries';
import type { SearchAnswer } from '@/cx/helpCenter/search/searchRequests';
import { productIcon, products } from './products';

/** Questions, by the part of a category that they belong to. */
type Category = Record<string, string[]>;
/** Categories, by topic. */
type Topics = Record<string, Record<string, Category>>;

const flightTopics: Topics = {
  General: {
    Change: {
      Reschedule: [
        'How do I change the date of my flight?',
        'Can I fly to another city instead?',
        'What does a new date cost?',
      ],
      Name: ['How do I correct a passenger’s name?'],
    },
    Ticket: {
      'E-ticket': [
        'My e-ticket has not arrived',
        'Where do I find my e-ticket, and what do I show at the airport?',
      ],
    },
    Baggage: {
      Allowance: ['How much baggage can I take along?', 'Can I add baggage after booking?'],
      'Special baggage': ['I travel with a surfboard', 'May I bring my cat?'],
    },
  },
  'Check-in and boarding': {
    'Online check-in': {
      Steps: ['How do I check in online?', 'Can I choose my seat when I check in?'],
    },
  },
  'Refunds and cancelled flights': {
    Refund: {
      'Cancelled flight': ['My flight was cancelled', 'How do I refund a part of my booking?'],
      Status: ['When will I get my refund?', 'Where does my refund go?'],
      Forms: ['Ask for a refund'],
    },
    Delays: {
      Airport: ['My flight is late. What can I do?'],
    },
  },
  'Travelling with children': {
    Infants: { Seats: ['Does my baby need a ticket?'] },
  },
};

const hotelTopics: Topics = {
  General: {
    Stay: {
      'Check-in': [
        'Can I check in to my hotel after midnight?',
        'What do I need at the reception?',
        'Can somebody else check in for me?',
      ],
    },
  },
  Refunds: {
    Refund: { Rules: ['How do I cancel a room?', 'When will I get my refund?'] },
  },
};

const otherTopics: Topics = {
  General: {
    Booking: {
      Changes: ['How do I change my booking?', 'How do I cancel my booking?'],
      Payment: ['How do I pay by bank transfer?'],
    },
  },
};

/** Nobody asks about these. */
const withoutTopics = ['gift-voucher'];

const topicsOf = (product: string): Topics => {
  if (product === 'flight') return flightTopics;
  if (product === 'hotel') return hotelTopics;
  return withoutTopics.includes(product) ? {} : otherTopics;
};

const toSlug = (title: string) =>
  title
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

const join = (...names: string[]) => names.map(toSlug).join('+');

const SHOWN_ARTICLES = 3;

const listArticles = (path: string[], category: Category) =>
  Object.entries(category).flatMap(([part, titles]) =>
    titles.map((title) => ({ title, slug: join(...path, part, title) })),
  );

/** What the page of a product shows. */
export function describeProduct(product: string): ProductAnchors {
  if (!(product in products)) return { state: 'FAILED' };
  return {
    title: products[product].title,
    categories: Object.entries(topicsOf(product)).map(([topic, categories]) => ({
      slug: join(product, topic),
      title: topic,
      showMoreArticles: product === 'flight',
      subCategories: Object.entries(categories).map(([name, category]) => ({
        slug: join(product, topic, name),
        title: name,
        imageUrl: productIcon(product),
        articles: listArticles([product, topic, name], category).slice(0, SHOWN_ARTICLES),
      })),
    })),
  };
}

/** What the page of a category shows, by the slug that leads to it. */
export function describeCategory(slug: string): CategoryPageData {
  const [product] = slug.split('+');
  for (const [topic, categories] of Object.entries(topicsOf(product))) {
    for (const [name, category] of Object.entries(categories)) {
      if (join(product, topic, name) !== slug) continue;
      return {
        title: name,
        parents: [
          { slug: product, title: products[product].title },
          { slug: join(product, topic), title: topic },
        ],
        categories: Object.entries(category).map(([part, titles]) => ({
          title: part,
          articles: titles.map((title) => ({
            title,
            slug: join(product, topic, name, part, title),
          })),
        })),
      };
    }
  }
  return { state: 'FAILED' };
}

/** The questions that most customers ask about a product. */
export const listFrequentQuestions = (product: string) =>
  Object.entries(topicsOf(product)).flatMap(([topic, categories]) =>
    Object.entries(categories).flatMap(([name, category]) =>
      listArticles([product, topic, name], category).slice(0, 1),
    ),
  );

/** The question that an article answers. */
export const findQuestion = (slug: string): string | undefined =>
  Object.values(topicsOf(slug.split('+')[0]))
    .flatMap((categories) => Object.values(categories))
    .flatMap((category) => Object.values(category).flat())
    .find((title) => toSlug(title) === slug.split('+').at(-1));

/** The articles whose titles, or places, hold all words of a search. */
export function searchArticles(query: string): SearchAnswer {
  const words = query.toLowerCase().split(/\s+/);
  const articles = Object.entries(products).flatMap(([product, { title: productTitle }]) =>
    Object.entries(topicsOf(product)).flatMap(([topic, categories]) =>
      Object.entries(categories).flatMap(([name, category]) =>
        listArticles([product, topic, name], category).map((article) => ({
          ...article,
          category: productTitle,
          breadcrumb: [productTitle, topic, name].join(' / '),
        })),
      ),
    ),
  );
  const found = articles.filter(({ title, breadcrumb }) =>
    words.every((word) => `${title} ${breadcrumb}`.toLowerCase().includes(word)),
  );
  const titles = [...new Set(found.map(({ category }) => category))];
  return {
    articles: found,
    categories: ['all', ...titles].map((title, place) => ({
      title,
      count: found.filter(({ category }) => title === 'all' || category === title).length,
      categoryPopularity: titles.length - place,
    })),
  };
}
