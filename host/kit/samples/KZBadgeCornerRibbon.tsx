/*
 * Sets one ribbon on each corner of a card, taking its type and offsets from a table keyed by
 * corner.
 */
import { View } from 'react-native';
import { KZBadgeCornerRibbon, KZCard } from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

/**
 * The -8 offsets let a ribbon stick out past the card's side, and as const keeps the names literal
 * for the typed props.
 */
const ribbons = {
  TOP_LEFT: { type: 'YELLOW', place: { top: 8, left: -8 } },
  TOP_RIGHT: { type: 'GREEN', place: { top: 8, right: -8 } },
  BOTTOM_LEFT: { type: 'NEW', place: { bottom: 8, left: -8 } },
  BOTTOM_RIGHT: { type: 'RED', place: { bottom: 8, right: -8 } },
} as const;

/**
 * Object.keys is typed as string[], so the cast restores the corner names.
 */
const corners = Object.keys(ribbons) as (keyof typeof ribbons)[];

export default function CornerRibbonSamples() {
  return corners.map((position) => (
    <Sample key={position} label={position}>
      <View>
        <KZCard elevation="BOX" customStyle={{ height: 72 }} />
        <View style={{ position: 'absolute', ...ribbons[position].place }}>
          <KZBadgeCornerRibbon
            position={position}
            type={ribbons[position].type}
            label={sampleTexts().title}
          />
        </View>
      </View>
    </Sample>
  ));
}
