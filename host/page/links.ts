import type { Opening } from '../areas/Area';
import { findMistakes, openingNames } from './choices';

/** What an opening may choose by itself, in place of who uses the page. */
const ownChoices = ['customer', 'call'] as const;

/** An address of this page. What an opening chose by itself is named behind the hash. */
const link = (query: URLSearchParams, own: string[]) => `/?${query}${own.length ? `#${own}` : ''}`;

const readOwn = () => location.hash.slice(1).split(',');

/** Opens a root, with everything else as it was chosen. */
export function linkTo({ root, deepLink, props, ...opening }: Opening): string {
  const query = new URLSearchParams(location.search);
  query.set('root', root);
  if (deepLink) query.set('deepLink', deepLink);
  if (props) query.set('props', JSON.stringify(props));
  const own = ownChoices.filter((name) => opening[name]);
  for (const name of own) query.set(name, opening[name] ?? '');
  return link(query, own);
}

/** Lists all roots, with everything as it was chosen. */
export function linkToList(): string {
  const query = new URLSearchParams(location.search);
  const left = [...openingNames, ...readOwn(), ...findMistakes(query).keys()];
  for (const name of left) query.delete(name);
  return link(query, []);
}

/** The same page with another choice. Without a value the usual one holds. */
export function linkWith(name: string, value: string): string {
  const query = new URLSearchParams(location.search);
  if (value) query.set(name, value);
  else query.delete(name);
  // A locale is made of both.
  const country = query.get('locale')?.slice(2);
  if (name === 'language' && country) query.set('locale', `${value || 'en'}${country}`);
  return link(
    query,
    readOwn().filter((own) => own && own !== name),
  );
}
