/*
 * Looks the slug up in the redirections table; a slug without an entry, or with an empty one, gets
 * a null result.
 */
import { sample } from '@host/sample';
import { redirections } from '../../articles';

interface ArticleRedirection {
  data: { slug: string };
  answer: { result: { redirectionTo: string } | null };
}

export default sample<ArticleRedirection>(({ data }) => {
  const redirectionTo = redirections[data.slug];
  return { result: redirectionTo ? { redirectionTo } : null };
});
