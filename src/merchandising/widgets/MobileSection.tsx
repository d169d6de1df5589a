import { type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { WidgetProps } from '../WidgetProps';
import { OnSectionPictureContext, SectionBackground } from './SectionBackground';
import { ItemFilters, type SectionFilterProps } from './SectionFilterMobile';
import { TailButtonMobile } from './TailButtonMobile';
import { ExpiringContent } from './TimeoutOverlay';
import { TitleMobile } from './TitleMobile';
import type { FilteredItems } from './useFilteredItems';

interface MobileSectionProps {
  /** The widget's own properties. */
  section: WidgetProps;
  /** Of a widget with filters: what `useFilteredItems` gave. */
  filtered?: FilteredItems;
  filterStyles?: Pick<SectionFilterProps, 'containerStyle' | 'filterStyle'>;
  /** Whether a picture alone makes a heading, too. */
  hasPictureTitle?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * What the widgets of phones have in common: the picture behind the section, its heading, its filters and the button
 * below the items. All of it fades when the countdown in the heading ends, and can't be pressed any more.
 *
 *     const filtered = useFilteredItems(items, filters, onLoadItemsWithFilter, sectionId);
 *     return <MobileSection section={props} filtered={filtered}>{filtered.activeItems.map(…)}</MobileSection>;
 */
export function MobileSection({
  section,
  filtered,
  filterStyles,
  hasPictureTitle = false,
  style,
  children,
}: MobileSectionProps) {
  const [isExpired, setIsExpired] = useState(false);
  const { title, subtitle, imageTitle, onLoadSubSection, onNavigate } = section;
  const { properties, ...titleStyle } = section.style ?? {};
  const ownTailButton = filtered?.activeTailButton;
  const tailButton = ownTailButton?.link ? ownTailButton : section.tailButton;
  return (
    <ExpiringContent isExpired={isExpired} style={style}>
      <SectionBackground image={properties?.backgroundImage} />
      {title || subtitle || (hasPictureTitle && imageTitle) ? (
        <TitleMobile {...section} style={titleStyle} onTimerEnd={() => setIsExpired(true)} />
      ) : null}
      {filtered && <ItemFilters {...filterStyles} filtered={filtered} />}
      <OnSectionPictureContext value={Boolean(properties?.backgroundImage)}>
        {children}
      </OnSectionPictureContext>
      {tailButton && (
        <TailButtonMobile {...tailButton} onClick={onLoadSubSection} onNavigate={onNavigate} />
      )}
    </ExpiringContent>
  );
}
