/*
 * Shows a tooltip with its arrow in every direction, then a small alert one that spans the page.
 */
import { View } from 'react-native';
import { ZNKTooltip } from '@/kits/znk';
import {
  TooltipDirections,
  TooltipSizes,
  TooltipVariants,
} from '@/kits/znk/overlays/tooltipConstants';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function TooltipSamples() {
  const { line, paragraph } = sampleTexts();
  // `alignSelf: 'flex-start'` lets the wrapper shrink to its tooltip; the last tooltip has no such
  // wrapper and can take the full width.
  return (
    <>
      {Object.values(TooltipDirections).map((direction) => (
        <Sample key={direction} label={`Arrow ${direction}`}>
          <View style={{ alignSelf: 'flex-start' }}>
            <ZNKTooltip text={line} arrowDirection={direction} />
          </View>
        </Sample>
      ))}
      <Sample label="Alert, small, as wide as the page">
        <ZNKTooltip text={paragraph} variant={TooltipVariants.ALERT} size={TooltipSizes.SMALL} />
      </Sample>
    </>
  );
}
