import type { ReactNode } from 'react';
import { useDispatch } from 'react-redux';
import { QueryPage } from '@/shared/queries/QueryPage';
import { usePageLoad } from '@/shared/queries/usePageLoad';
import type { AppDispatch } from '@/shared/store/createAppStore';
import { actionFetchContentResource } from '@/user/explore/article/articleActions';
import { OrvelErrorPage } from './OrvelErrorPage';
import { OrvelLoadingPage } from './OrvelLoadingPage';
import type { PageTexts } from './PageTexts';

interface FetchedPageProps<Content> {
  fetchContent: (dispatch: AppDispatch) => Promise<Content>;
  /** Draws the page from the answer and the texts that all pages have in common. */
  children: (content: Content, texts: PageTexts) => ReactNode;
}

/** A page on which articles are found, drawn once everything for it is there. */
export function FetchedPage<Content>({ fetchContent, children }: FetchedPageProps<Content>) {
  const dispatch = useDispatch<AppDispatch>();
  const page = usePageLoad(() =>
    Promise.all([
      fetchContent(dispatch),
      dispatch(actionFetchContentResource('QuorvantaExplore')),
      dispatch(actionFetchContentResource('NewsletterForm')),
    ]),
  );
  return (
    <QueryPage
      queries={[page]}
      loading={<OrvelLoadingPage />}
      renderError={() => <OrvelErrorPage />}
    >
      {([answer, exploreCR = {}, newsletterCr = {}]) =>
        children(answer, { exploreCR, newsletterCr })
      }
    </QueryPage>
  );
}
