/*
 * Draws one line or paragraph for each text variant, then one title for each ink. The names in the
 * two lists are passed straight to the text component and also label the samples.
 */
import { KZText } from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

/**
 * The prefix matters: names that start with "paragraph" get the long text, and the others get the
 * title.
 */
const variants = [
  'titleHero',
  'titleHuge',
  'titleLarge',
  'titleNormal',
  'titleSmall',
  'uiHuge',
  'uiHugeLi',
  'uiHugeEm',
  'uiLarge',
  'uiNormal',
  'uiSmall',
  'paragraphHuge',
  'paragraphLarge',
  'paragraphNormal',
  'paragraphSmall',
];

const inks = [
  'KZStyleTextInkSecondary',
  'KZStyleTextInkAction',
  'KZStyleTextInkPrice',
  'KZStyleTextInkHighlight',
  'KZStyleTextInkHighlightRed',
  'KZStyleTextInkMuted',
];

export default function TextSamples() {
  const { title, paragraph } = sampleTexts();
  return (
    <>
      {variants.map((variant) => (
        <Sample key={variant} label={variant}>
          <KZText variant={variant}>{variant.startsWith('paragraph') ? paragraph : title}</KZText>
        </Sample>
      ))}
      {inks.map((ink) => (
        <Sample key={ink} label={ink}>
          <KZText ink={ink}>{title}</KZText>
        </Sample>
      ))}
    </>
  );
}
