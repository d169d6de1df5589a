import type { ComponentProps } from 'react';
import { type PageQuery, QueryPage } from '@/shared/queries/QueryPage';
import { VacationErrorView } from './VacationErrorView';
import { VacationLoading } from './VacationLoading';

interface VacationQueryPageProps<Data>
  extends Pick<ComponentProps<typeof QueryPage<[PageQuery<Data>]>>, 'children'>,
    Pick<ComponentProps<typeof VacationErrorView>, 'subject' | 'withNavigationHeader'> {
  query: PageQuery<Data>;
}

/** A `QueryPage` that loads and fails as the pages of vacation do. */
export const VacationQueryPage = <Data,>({
  query,
  subject,
  withNavigationHeader,
  children,
}: VacationQueryPageProps<Data>) => (
  <QueryPage
    queries={[query]}
    loading={<VacationLoading withNavigationHeader={withNavigationHeader} />}
    renderError={(error, retry) => (
      <VacationErrorView
        error={error}
        retry={retry}
        subject={subject}
        withNavigationHeader={withNavigationHeader}
      />
    )}
  >
    {children}
  </QueryPage>
);
