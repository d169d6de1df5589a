import type { NodeProps } from '@/platform/viewDescription/types';

/** Reports a press with what the node wants sent for it; a node that wants nothing sent reports none. */
export function trackClick({ onTrack, trackingSpec }: Pick<NodeProps, 'onTrack' | 'trackingSpec'>) {
  if (trackingSpec) onTrack?.('click', trackingSpec.click);
}
