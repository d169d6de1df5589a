import type { ReactNode } from 'react';
import type { AppDispatch } from '@/shared/store/createAppStore';
import { actionFetchContentResource } from '@/user/explore/article/articleActions';
import { OrvelErrorPage } from './OrvelErrorPage';
import { OrvelLoadingPage } from './OrvelLoadingPage';
import type { PageTexts } from './PageTexts';
import { useFetched } from './useFetched';

interface FetchedPageProps<Content> {
  fetchContent: (dispatch: AppDispatch) => Promise<Content>;
  /** Draws the page from the answer and the texts that all pages have in common. */
  children: (content: Content, texts: PageTexts) => ReactNode;
}

/** A page on which articles are found, drawn once everything for it is there. */
export function FetchedPage<Content>({ fetchContent, children }: FetchedPageProps<Content>) {
  const { content, isError } = useFetched((dispatch) =>
    Promise.all([
      fetchContent(dispatch),
      dispatch(actionFetchContentResource('QuorvantaExplore')),
      dispatch(actionFetchContentResource('NewsletterForm')),
    ]),
  );
  if (isError) return <OrvelErrorPage />;
  if (!content) return <OrvelLoadingPage />;
  const [answer, exploreCR = {}, newsletterCr = {}] = content;
  return children(answer, { exploreCR, newsletterCr });
}
