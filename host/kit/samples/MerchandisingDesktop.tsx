/*
 * Draws the loading skeleton, then a desktop feed built from prepared sections.
 */
import { WidgetSkeleton } from '@/merchandising/desktop/WidgetSkeleton';
import { FeedViewDescription } from '@/merchandising/feed/FeedViewDescription';
import { desktopSections } from '../../merchandising/desktopSections';
import { Sample } from '../Sample';

/**
 * Built once when the module loads, like the empty events below, so the feed gets the same objects
 * on every render.
 */
const sections = desktopSections();
const events = {};

/** The widgets of web pages, which no screen draws. */
export default function MerchandisingDesktopSamples() {
  return (
    <>
      <Sample label="while a section loads">
        <WidgetSkeleton style={{ height: 300 }} />
      </Sample>
      <FeedViewDescription interfaceType="desktop" sections={sections} events={events} />
    </>
  );
}
