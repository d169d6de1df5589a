/*
 * Shows text in every variant and every ink the component lists, then a paragraph cut to one line.
 * New variants and inks appear without a change here.
 */
import { R, ZNKText } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function TextSamples() {
  const { line, paragraph } = sampleTexts();
  // White ink gets a dark background to stay readable; for other inks the style is `false`, which
  // React Native ignores.
  return (
    <>
      {Object.values(ZNKText.VARIANT).map((variant) => (
        <Sample key={variant} label={variant}>
          <ZNKText variant={variant}>{line}</ZNKText>
        </Sample>
      ))}
      {Object.values(ZNKText.INK_VARIANT).map((ink) => (
        <Sample key={ink} label={`Ink ${ink}`}>
          <ZNKText
            ink={ink}
            style={ink === 'white' && { backgroundColor: R.color.uiDarkSecondary }}
          >
            {line}
          </ZNKText>
        </Sample>
      ))}
      <Sample label="Cut after one line">
        <ZNKText numberOfLines={1}>{paragraph}</ZNKText>
      </Sample>
    </>
  );
}
