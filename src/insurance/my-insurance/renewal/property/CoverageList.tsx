import { PriceRow } from '../PriceRow';
import type { ObjectCoverage } from '../renewalReview';

/** What of a home is covered, and for how much. */
export const CoverageList = ({ coverages }: { coverages: ObjectCoverage[] }) =>
  coverages
    .filter(({ selected }) => selected)
    .map(({ value, label, price }) => <PriceRow key={value} label={label} value={price} />);
