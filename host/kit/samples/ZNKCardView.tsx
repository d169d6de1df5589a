/*
 * Draws one card for each elevation the component lists, labelled with its name; without such a
 * table, nothing is drawn.
 */
import { ZNKCardView, ZNKText } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function CardSamples() {
  return Object.entries(ZNKCardView.Elevation ?? {}).map(([name, elevation]) => (
    <Sample key={name} label={name}>
      <ZNKCardView elevation={elevation}>
        <ZNKText>{sampleTexts().line}</ZNKText>
      </ZNKCardView>
    </Sample>
  ));
}
