import { StyleSheet, View } from 'react-native';
import { GradientFill } from '../GradientFill';
import type { ScrollEdges } from './useScrollEdges';

interface EdgeFadesProps {
  edges: ScrollEdges;
  width: number;
  color: string;
  opacity: number;
  /** Whether the colour runs out towards the middle. */
  isGradual?: boolean;
  /** Followed by the side. */
  testID?: string;
}

/** Veils the edges of a strip where there is more to scroll to. Drawn after the strip, in a box of its size. */
export function EdgeFades({
  edges,
  width,
  color,
  opacity,
  isGradual = false,
  testID,
}: EdgeFadesProps) {
  return (['left', 'right'] as const)
    .filter((side) => edges[side])
    .map((side) => (
      <View
        key={side}
        testID={testID && `${testID}-${side}`}
        pointerEvents="none"
        style={[
          styles.fade,
          { [side]: 0, width },
          !isGradual && { backgroundColor: color, opacity },
        ]}
      >
        {isGradual && (
          <GradientFill
            stops={[
              { at: 0, color, opacity: side === 'left' ? opacity : 0 },
              { at: 1, color, opacity: side === 'left' ? 0 : opacity },
            ]}
          />
        )}
      </View>
    ));
}

const styles = StyleSheet.create({ fade: { position: 'absolute', top: 0, bottom: 0 } });
