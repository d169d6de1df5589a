import { type StyleProp, View, type ViewStyle } from 'react-native';
import { WidgetSkeletonMobile } from '../widgets/WidgetSkeletonMobile';

interface MerchandisingSkeletonListProps {
  skeletons?: number;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Of every placeholder. */
  testID?: string;
}

/** Stands for a merchandising page that is still loading. */
export const MerchandisingSkeletonList = ({
  skeletons = 6,
  wrapperStyle,
  testID,
}: MerchandisingSkeletonListProps) => (
  <View style={wrapperStyle}>
    {Array.from({ length: skeletons }, (_, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: all are the same.
      <WidgetSkeletonMobile key={`merch-skeleton-${place}`} testID={testID} />
    ))}
  </View>
);
