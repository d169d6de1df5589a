import { useState } from 'react';
import { View, type ViewProps } from 'react-native';

/**
 * Nothing on a screen moves once it can be touched. What is still loading has a placeholder as tall as what comes, and
 * both stand in here. The place never gets lower than it has been, so that what follows stays where it is:
 *
 *     <KeptPlace>{bookings ? <Cards bookings={bookings} /> : <CardsLoading />}</KeptPlace>
 *
 * Where nobody can tell how tall a piece will be, nothing follows it until it is there. What may come late at the top
 * takes its place from a headline, which nobody touches.
 */
export function KeptPlace({ style, ...rest }: ViewProps) {
  const [minHeight, setMinHeight] = useState(0);
  return (
    <View
      {...rest}
      onLayout={({ nativeEvent }) =>
        setMinHeight((height) => Math.max(height, nativeEvent.layout.height))
      }
      style={[style, minHeight > 0 && { minHeight }]}
    />
  );
}
