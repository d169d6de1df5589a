import { memo } from 'react';
import { View } from 'react-native';
import { PlaceIcon } from '@/kits/common/pictures/PlaceIcon';
import { ZNKCellItem, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { HighlightedText } from '@/shared/text/HighlightedText';
import type { GeoSearchItem } from './destinationRequests';

interface GeoRowProps {
  geo: GeoSearchItem;
  /** What has found the place; it stands out in the place's name. */
  query: string;
  onPress: (geo: GeoSearchItem) => void;
}

export const getDestinationType = ({ tag, type }: GeoSearchItem) => tag || type;

export const GeoRow = memo(({ geo, query, onPress }: GeoRowProps) => (
  <ZNKTouchableWrapper accessibilityRole="link" onPress={() => onPress(geo)}>
    <View>
      <ZNKCellItem
        Icon={Pin}
        cellText={
          <HighlightedText
            textToHighlight={geo.name}
            searchWords={[query]}
            highlightStyle={appResources.typography.weightBold}
          />
        }
        description={[getDestinationType(geo)?.toUpperCase(), geo.parentName]
          .filter(Boolean)
          .join('  •  ')}
      />
    </View>
  </ZNKTouchableWrapper>
));

const Pin = () => (
  <PlaceIcon width={20} height={20} accentColor={appResources.color.brandKarvelBlue} />
);
