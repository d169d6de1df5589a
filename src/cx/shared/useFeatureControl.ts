import { type UseQueryResult, useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { safeAwait } from '@/platform/safeAwait';
import { type QueryCallbacks, useQueryCallbacks } from '@/shared/queries/useQueryCallbacks';
import { GET_FEATURE_CONTROL } from './cxConstants';
import { helpCenterRequest } from './helpCenterService';

export const FeatureControlDataType = {
  JSON: 'JSON',
  INTEGER: 'INTEGER',
  STRING: 'STRING',
  BOOLEAN: 'BOOLEAN',
} as const;

export type CxFeatureControlName =
  | 'cc/hcn/contact-us/enable-help-center-web-view'
  | 'cc/hcn/contact-us/enable-commcent-banner'
  | 'cc/hcn/contact-us/popular-topics-product'
  | 'cc/hcn/contact-us/self-service-entrypoint'
  | 'cc/frontend/allowed-survey-url'
  | 'cc/cxp/telephony/in-app-survey-options';

interface FeatureControlOptions<Value> extends QueryCallbacks<Value> {
  featureControlName: CxFeatureControlName;
  type: keyof typeof FeatureControlDataType;
  enabled?: boolean;
}

const fetchFeatureControl = helpCenterRequest<
  Pick<FeatureControlOptions<unknown>, 'featureControlName' | 'type'>,
  { result?: unknown }
>(GET_FEATURE_CONTROL);

/**
 * A remote setting of customer service. One that is switched off, zero or empty counts as a failure, so
 * `data` is there only with something to use.
 */
export function useFeatureControl<Value = unknown>({
  featureControlName,
  type,
  enabled = true,
  ...callbacks
}: FeatureControlOptions<Value>): UseQueryResult<Value> {
  const query = useQuery<Value>({
    queryKey: [type, featureControlName, enabled],
    enabled,
    staleTime: Number.POSITIVE_INFINITY,
    retry: 0,
    async queryFn({ client, queryKey }) {
      const [answer] = await safeAwait(fetchFeatureControl({ featureControlName, type }));
      if (answer?.result) return answer.result as Value;
      // What has been switched off since must not go on from the cache.
      if (answer) client.getQueryCache().find({ queryKey })?.setState({ data: undefined });
      throw new Error('Failed to get feature control');
    },
  });
  useQueryCallbacks(query, callbacks);

  const { refetch } = query;
  useEffect(() => {
    // Joins a request that already runs; a cached value is shown while its successor comes.
    if (enabled) refetch({ cancelRefetch: false });
  }, [enabled, refetch]);

  return query;
}
