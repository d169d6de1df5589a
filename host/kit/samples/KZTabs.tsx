/*
 * Draws tab bars that differ in tab count, scrolling and starting tab. Each bar keeps its active
 * index in its own state, so the samples don't affect each other.
 */
import { useState } from 'react';
import { KZTabs } from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

interface LiveTabsProps {
  count: number;
  /**
   * Zero-based and read only on the first render; with nine tabs, 8 is the last.
   */
  start?: number;
  scrollable?: boolean;
  useOverlay?: boolean;
}

function LiveTabs({ count, start = 0, ...rest }: LiveTabsProps) {
  const { word } = sampleTexts();
  const [active, setActive] = useState(start);
  // Keys count from 0 and labels from 1, so the tab with key "0" ends in 1.
  const items = Array.from({ length: count }, (_, index) => ({
    key: String(index),
    label: `${word} ${index + 1}`,
  }));
  return <KZTabs {...rest} items={items} activeTabIndex={active} onChange={setActive} />;
}

export default function TabsSamples() {
  return (
    <>
      <Sample label="sharing the width">
        <LiveTabs count={3} />
      </Sample>
      <Sample label="scrolling, with veiled edges">
        <LiveTabs count={9} scrollable useOverlay />
      </Sample>
      <Sample label="scrolling, beginning with the last">
        <LiveTabs count={9} start={8} scrollable useOverlay />
      </Sample>
    </>
  );
}
