/*
 * Draws a card for each pairing of three elevations and two layouts, six in all; an undefined
 * elevation is labelled flat.
 */
import { KZCard, KZText } from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function CardSamples() {
  // flatMap joins the pairs into one flat list, so the keys must differ across elevations too.
  return ([undefined, 'BOX', 'FLOAT'] as const).flatMap((elevation) =>
    (['COMPACT', 'SPACIOUS'] as const).map((layout) => (
      <Sample key={`${elevation} ${layout}`} label={`${elevation ?? 'flat'}, ${layout}`}>
        <KZCard elevation={elevation} layout={layout}>
          <KZText variant="paragraphNormal">{sampleTexts().paragraph}</KZText>
        </KZCard>
      </Sample>
    )),
  );
}
