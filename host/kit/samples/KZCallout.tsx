/*
 * Pairs five types with two sets of props, which makes ten samples, and adds one with its own
 * style.
 */
import type { ComponentProps } from 'react';
import { KZCallout } from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function CalloutSamples() {
  const { word, title, line, paragraph } = sampleTexts();
  // The type is left out of these props because the loop sets it. The empty entry leaves the
  // callout with its title alone, since that is passed before the spread.
  const callouts: Record<string, Omit<ComponentProps<typeof KZCallout>, 'type'>> = {
    'all that it can hold': {
      message: `<b>${line}</b><br>${paragraph} <a href="quorvanta://help">${word}</a>`,
      ctaButtonTitle: word,
      showCloseButton: true,
    },
    'a title': {},
  };
  // A key needs both type and label, as either alone would repeat.
  return (
    <>
      {(['BLUE', 'GREEN', 'GREY', 'YELLOW', 'RED'] as const).flatMap((type) =>
        Object.entries(callouts).map(([label, callout]) => (
          <Sample key={`${type} ${label}`} label={`${type}: ${label}`}>
            <KZCallout type={type} title={title} {...callout} />
          </Sample>
        )),
      )}
      <Sample label="with measures and colours of its own">
        <KZCallout
          type="BLUE"
          title={title}
          message={line}
          showCloseButton
          style={{
            width: 240,
            borderRadius: 0,
            borderColor: '#0a9af2',
            dividerGap: 24,
            titleTextColor: '#d33e09',
          }}
        />
      </Sample>
    </>
  );
}
