import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { parseRatio } from '@/merchandising/widgets/AspectRatioView';
import { DestinationThumbnailCard } from './DestinationThumbnailCard';
import type { DestinationItem, DestinationSection } from './destinationRequests';

/** What tracking tells of a pressed card. */
interface PressedContent {
  link?: string;
  contentId: string;
  contentPosition: number;
  contentName: string;
  contentAttribute: DestinationItem['attributes'];
}

export type PressDestination = (item: DestinationItem, content: PressedContent) => void;

interface DestinationThumbnailGridProps {
  section: DestinationSection;
  onItemPress: PressDestination;
}

const COLUMNS = 3;
const INSET = 12;
const CARD_MARGIN = 4;

/** The places of a section, each on a card. */
export function DestinationThumbnailGrid({ section, onItemPress }: DestinationThumbnailGridProps) {
  const { columns, ratio } = section.style?.properties ?? {};
  const perRow = Number.parseInt(String(columns), 10) || COLUMNS;
  const edges = Math.max(48, 2 * INSET + 2 * CARD_MARGIN * perRow);
  const width = Math.floor((useWindowDimensions().width - edges) / perRow);
  const size = { width, height: width / (parseRatio(ratio) ?? 4 / 5), margin: CARD_MARGIN };
  return (
    <View style={styles.grid}>
      {section.items?.map((item, index) => (
        <DestinationThumbnailCard
          // biome-ignore lint/suspicious/noArrayIndexKey: a place may come twice
          key={index}
          attributes={item.attributes}
          style={size}
          onPress={() =>
            onItemPress(item, {
              link: item.link,
              contentId: item.id,
              contentPosition: index,
              contentName: item.attributes?.title ?? '',
              contentAttribute: item.attributes,
            })
          }
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: INSET },
});
