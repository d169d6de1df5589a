import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorInPlace } from '@/shared/pageState/ErrorInPlace';
import { FullScreenLoading } from '@/shared/pageState/FullScreenLoading';
import type { ServiceError } from '@/shared/services/ServiceError';
import { NoContentError } from './noContent';

/** What a page reads of a query; anything else that loads can be put into this form. */
export interface PageQuery<Data> {
  data: Data | undefined;
  error: ServiceError | null | undefined;
  isFetching: boolean;
  refetch(options?: { cancelRefetch?: boolean }): unknown;
}

type Answers<Queries> = {
  [Index in keyof Queries]: Queries[Index] extends PageQuery<infer Data>
    ? NonNullable<Data>
    : never;
};

interface QueryPageProps<Queries extends PageQuery<unknown>[]> {
  /** All that the page can't be drawn without. */
  queries: readonly [...Queries];
  /** Draws the page from the answers, which come in the order of the queries. */
  children: (...answers: Answers<Queries>) => ReactNode;
  /** In place of the full-screen loading view. */
  loading?: ReactNode;
  /** In place of the full-screen error view. */
  renderError?: (error: ServiceError, retry: () => void) => ReactNode;
}

/**
 * A page, or a part of one, that is drawn once its queries are answered:
 *
 *     <QueryPage queries={[useQuery(planQuery)]}>{(plan) => <Plan {...plan} />}</QueryPage>
 *
 * Until then it shows that it loads, or what went wrong, in its own place, which must have a height. "Try
 * Again" repeats whatever has failed. What was drawn once stays while it is asked for anew, also when that
 * fails.
 */
export function QueryPage<Queries extends PageQuery<unknown>[]>({
  queries,
  children,
  loading = <FullScreenLoading style={StyleSheet.absoluteFill} />,
  renderError = showError,
}: QueryPageProps<Queries>) {
  const answers = queries.map(({ data }) => data);
  if (answers.every((answer) => answer !== undefined && answer !== null)) {
    return children(...(answers as Answers<Queries>));
  }

  const failed = queries.filter(
    ({ data, error, isFetching }) => !isFetching && (data === null || Boolean(error)),
  );
  // A page may have something to show in place of an answer, but asks for that again too.
  const missing = failed.find(({ data }) => data === undefined || data === null);
  const retry = () => {
    // A second press joins the request of the first one.
    for (const { refetch } of failed) refetch({ cancelRefetch: false });
  };
  return (
    <View style={styles.place}>
      {missing ? renderError(missing.error ?? new NoContentError(), retry) : loading}
    </View>
  );
}

const showError = (error: ServiceError, retry: () => void) => (
  <ErrorInPlace error={error} retry={retry} />
);

const styles = StyleSheet.create({ place: { flex: 1 } });
