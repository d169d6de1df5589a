import { CardShimmer } from '@/insurance/my-insurance/CardShimmer';
import { ShimmerBox } from '@/kits/common/motion/ShimmerBox';

/** Stands where the policies are still loading. */
export const PolicyCardShimmer = () => (
  <CardShimmer iconSize={24}>
    <ShimmerBox width={127} height={24} />
    <ShimmerBox width={180} height={16} />
    <ShimmerBox width="83%" height={16} />
    <ShimmerBox width="83%" height={16} />
    <ShimmerBox width={213} height={24} />
  </CardShimmer>
);
