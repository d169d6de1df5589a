import { memo, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { VisibilityMonitor } from '@/platform/visibility/VisibilityMonitor';
import { DiscoverySection } from '../components/DiscoverySection';
import type { DiscoverySectionInfo } from '../exploreItems';
import {
  hashtagDiscoveryEvents as events,
  HashtagDiscoveryTracker,
} from '../hashtagDiscoveryTracking';

const { track } = HashtagDiscoveryTracker;

const endSession = (sessionEndReason: string) =>
  track(events.hashtagDiscoveryEndOfSession({ sessionEndReason }));

interface DiscoverySectionViewProps {
  section: DiscoverySectionInfo;
  /** The place in the whole list. */
  index: number;
  /** Told when nearly all of the section has come into view, and when it has left. */
  onVisibilityChange: (index: number, section: DiscoverySectionInfo, isInView: boolean) => void;
}

/** A hashtag with some of its posts. Whatever is pressed ends the visit to the page. */
export const DiscoverySectionView = memo(function DiscoverySectionView({
  section,
  index,
  onVisibilityChange,
}: DiscoverySectionViewProps) {
  useEffect(
    () => () => onVisibilityChange(index, section, false),
    [index, section, onVisibilityChange],
  );
  return (
    <VisibilityMonitor
      threshold={0.9}
      onVisibilityChange={(isInView) => onVisibilityChange(index, section, isInView)}
      style={styles.section}
    >
      <DiscoverySection
        section={section}
        look="hashtag"
        onOpenSection={() => {
          endSession('CLICK_SECTION');
          track(events.hashtagDiscoveryEventSectionClicked({ content: section }));
        }}
        onOpenContent={(content) => {
          endSession('CLICK_CONTENT');
          track(events.hashtagDiscoveryEventContentClicked({ content }));
        }}
      />
    </VisibilityMonitor>
  );
});

const styles = StyleSheet.create({ section: { marginTop: appResources.spacing.l } });
