import { KZPrimitives, useKZTheme } from '@/kits/kz';
import { ZNKHtmlText } from '@/kits/znk';

interface SurveySubtitleProps {
  text: string;
  color: 'KZStyleTextInkSecondary' | 'KZStyleTextInkHighlightRed';
}

/** The line above the stars, which also says that a rating was not sent. */
export function SurveySubtitle({ text, color }: SurveySubtitleProps) {
  const { KZComponents } = useKZTheme();
  if (!text) return null;
  return (
    <ZNKHtmlText
      htmlText={`<text>${text}</text>`}
      htmlStyles={{
        text: {
          ...KZPrimitives.KZTypography.paragraphSmall,
          textAlign: 'center',
          color: KZComponents[color],
        },
      }}
      testID="label-csat-survey-before-subtitle-html"
    />
  );
}
