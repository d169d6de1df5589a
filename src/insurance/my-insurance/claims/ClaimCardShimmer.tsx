import { CardShimmer } from '@/insurance/my-insurance/CardShimmer';
import { ShimmerBox } from '@/kits/common/motion/ShimmerBox';

/** Stands where the claims are still loading. */
export const ClaimCardShimmer = () => (
  <CardShimmer iconSize={20}>
    <ShimmerBox width={127} height={16} />
    <ShimmerBox width="83%" height={20} />
    <ShimmerBox width={180} height={20} />
    <ShimmerBox width={83} height={24} borderRadius={12} />
    <ShimmerBox width={200} height={16} />
  </CardShimmer>
);
