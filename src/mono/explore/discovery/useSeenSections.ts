import { useEffect, useState } from 'react';
import { createContentEntry } from '../createContentEntry';
import type { DiscoverySectionInfo, ExploreFeedItem } from '../exploreItems';
import {
  hashtagDiscoveryEvents as events,
  HashtagDiscoveryTracker,
} from '../hashtagDiscoveryTracking';

/** How long sections must be in view to count as seen, in milliseconds. */
const LOOK = 600;
/** How long nothing else may come into view until they are reported. */
const PAUSE = 2000;

type SeenSection = [index: number, section: DiscoverySectionInfo];

const describePost = (item: ExploreFeedItem, contentPosition: number) => {
  // Nobody measures how long a post in a row is seen.
  const { duration, ...entry } = createContentEntry(item, { contentPosition });
  return { ...entry, ...item.metadata };
};

const describeSection = ([sectionPosition, { title, type }]: SeenSection) => ({
  dataId: title,
  sectionName: title,
  sectionType: type,
  sectionPosition,
});

const report = (sections: SeenSection[]) =>
  HashtagDiscoveryTracker.track(
    events.hashtagDiscoveryEventContentSeen({
      content: sections.flatMap(([, { highlightedItems = [] }]) =>
        highlightedItems.map(describePost),
      ),
      section: sections.map(describeSection),
    }),
  );

/** Reports which sections were looked at, once the list stands still. Gives what is to be told of each section. */
export function useSeenSections() {
  const [{ noteSection, stop }] = useState(() => {
    const inView = new Map<number, DiscoverySectionInfo>();
    let latest: DiscoverySectionInfo[] = [];
    let look: ReturnType<typeof setTimeout> | undefined;
    let pause: ReturnType<typeof setTimeout> | undefined;

    const endLook = () => {
      const seen = [...inView].sort(([one], [other]) => one - other);
      // Another page may lie over this one: what was seen before it came still counts, but not again afterwards.
      const isKnown =
        seen.length === latest.length &&
        seen.every(([, section], place) => section === latest[place]);
      if (seen.length === 0 || isKnown) return;
      latest = seen.map(([, section]) => section);
      clearTimeout(pause);
      pause = setTimeout(() => report(seen), PAUSE);
    };
    const noteSection = (index: number, section: DiscoverySectionInfo, isInView: boolean) => {
      if (isInView) inView.set(index, section);
      else inView.delete(index);
      clearTimeout(look);
      look = setTimeout(endLook, LOOK);
    };
    const stop = () => {
      clearTimeout(look);
      clearTimeout(pause);
    };
    return { noteSection, stop };
  });
  useEffect(() => stop, [stop]);
  return noteSection;
}
