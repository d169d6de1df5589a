import { useCallback } from 'react';
import { type DimensionValue, View, type ViewStyle } from 'react-native';
import { ShareIcon } from '@/kits/common/pictures/ShareIcon';
import { readNumber } from './readNumber';

interface ShareIconOptions {
  color: string;
  width?: DimensionValue;
  height?: DimensionValue;
  /** Of the space around it. */
  style?: ViewStyle;
}

/** The share picture as a button takes it: a component that stays the same while its looks do. */
export function useShareIcon({ color, width, height, style }: ShareIconOptions) {
  return useCallback(
    () => (
      <View style={style}>
        <ShareIcon
          width={readNumber(width)}
          height={readNumber(height)}
          fillColor={color}
          accentColor={color}
        />
      </View>
    ),
    [color, width, height, style],
  );
}
