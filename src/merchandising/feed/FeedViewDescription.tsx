import { type ComponentType, memo, useMemo } from 'react';
import { View } from 'react-native';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { withVisibilityRootMonitor } from '@/platform/visibility/withVisibilityRootMonitor';
import type { MerchandisingSection, MerchandisingSectionItem } from '../MerchandisingSection';
import type { WidgetEvents, WidgetProps } from '../WidgetProps';
import { DESKTOP_COMPONENT_MAP, MOBILE_COMPONENT_MAP } from './componentMaps';
import { filterSectionCountDown, filterSectionItemsCountDown } from './countdownFilters';

type SeenContent = MerchandisingSectionItem | MerchandisingSectionItem[];

/** What the widgets report, with the section that the first three come from. */
export interface FeedEvents
  extends Omit<WidgetEvents, 'onContentSeen' | 'onContentClick' | 'onLoadSubSection'> {
  onContentSeen?: (section: MerchandisingSection, seen: SeenContent) => unknown;
  onContentClick?: (section: MerchandisingSection, clicked: MerchandisingSectionItem) => unknown;
  onLoadSubSection?: (section: MerchandisingSection, pressed: { link?: string }) => unknown;
}

// biome-ignore lint/suspicious/noExplicitAny: each widget has properties of its own.
type Widget = ComponentType<any>;

export interface FeedViewDescriptionProps {
  sections: MerchandisingSection[];
  /** Keep the record from one drawing to the next: all widgets are drawn again when it changes. */
  events: FeedEvents;
  interfaceType?: 'mobile' | 'desktop';
  /** Takes the place of the widgets that belong to the interface. */
  componentMap?: Readonly<Record<string, Widget>>;
  NativeComponents?: WidgetProps['NativeComponents'];
  /** Anything else reaches every widget. */
  [property: string]: unknown;
}

const interfaces: Record<string, Readonly<Record<string, Widget>>> = {
  mobile: MOBILE_COMPONENT_MAP,
  desktop: DESKTOP_COMPONENT_MAP,
};

/** A plain view, since the page around scrolls: a list would keep a browser's touches from it. */
const Sections = withVisibilityRootMonitor(View);

/** Draws the sections of a merchandising page, each with the widget of its type. What has expired is left out. */
export function FeedViewDescription({
  sections,
  events,
  interfaceType = 'mobile',
  componentMap = interfaces[interfaceType] ?? {},
  NativeComponents,
  ...rest
}: FeedViewDescriptionProps) {
  const shown = ZNKUtil.isWeb()
    ? sections
    : sections.filter(filterSectionCountDown).map(filterSectionItemsCountDown);
  return (
    <Sections>
      {shown.map((section) => {
        const type = section.style?.type;
        if (!type || !Object.hasOwn(componentMap, type)) return null;
        return (
          <Section
            {...rest}
            key={section.sectionId}
            section={section}
            Widget={componentMap[type]}
            events={events}
            NativeComponents={NativeComponents}
          />
        );
      })}
    </Sections>
  );
}

interface SectionProps extends Pick<FeedViewDescriptionProps, 'events' | 'NativeComponents'> {
  section: MerchandisingSection;
  Widget: Widget;
}

/** Drawn again only when its own section has changed. */
const Section = memo(function Section({
  section,
  Widget,
  events,
  NativeComponents,
  ...rest
}: SectionProps) {
  const widgetEvents = useMemo(
    (): WidgetEvents => ({
      onContentSeen: (seen) => events.onContentSeen?.(section, seen),
      onContentClick: (clicked) => events.onContentClick?.(section, clicked),
      onLoadSubSection: (pressed) => events.onLoadSubSection?.(section, pressed),
      onNavigate: events.onNavigate,
      onLoadNextItem: events.onLoadNextItem,
      onLoadItemsWithFilter: events.onLoadItemsWithFilter,
      onCopyText: events.onCopyText,
    }),
    [section, events],
  );
  return <Widget {...rest} {...section} {...widgetEvents} NativeComponents={NativeComponents} />;
});
