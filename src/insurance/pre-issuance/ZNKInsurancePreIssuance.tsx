import { EmbeddedRoot } from '@/shared/embedded/EmbeddedRoot';
import { PreIssuanceReview } from './PreIssuanceReview';
import { readHostReview } from './readHostReview';

interface ZNKInsurancePreIssuanceProps {
  rootTag: number;
  /** Everything that is shown. */
  data?: unknown;
}

/** The review of an insurance before it is issued, inside the host’s booking page. */
export const ZNKInsurancePreIssuance = ({ rootTag, data }: ZNKInsurancePreIssuanceProps) => (
  <EmbeddedRoot rootTag={rootTag}>
    <PreIssuanceReview {...readHostReview(data)} />
  </EmbeddedRoot>
);
