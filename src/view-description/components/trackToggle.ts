import type { TrackNode } from '@/platform/viewDescription/types';

/** Reports the press that opened or closed something, then what it did. */
export function trackToggle(onTrack: TrackNode | undefined, outcome: 'open' | 'close'): void {
  onTrack?.('click');
  onTrack?.(outcome);
}
