/*
 * Puts a navigation bar, a card with badges, text and callouts, and a button inside the themed
 * container, so that a theme can be judged on many components at once. One callout has a button
 * and a close control, the other only texts.
 */
import {
  KZBadgeTag,
  KZButton,
  KZCallout,
  KZCard,
  KZDivider,
  KZNavigationBar,
  KZText,
  KZThemedStoryContainer,
} from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

/**
 * Shared by the back action and the button, which need a handler here but have nothing to do.
 */
const doNothing = () => {};

export default function ThemedStorySamples() {
  const { word, title, line, paragraph } = sampleTexts();
  return (
    <Sample label="the kit in the theme that its buttons choose">
      <KZThemedStoryContainer>
        <KZNavigationBar title={title} subtitle={line} onBackActionPress={doNothing} showDivider />
        <KZCard elevation="BOX" layout="SPACIOUS" customStyle={{ marginVertical: 12, gap: 12 }}>
          <KZBadgeTag type="NEW" label={word} />
          <KZBadgeTag type="YELLOW" label={word} />
          <KZText variant="paragraphNormal">{paragraph}</KZText>
          <KZDivider />
          <KZCallout
            type="GREY"
            title={title}
            message={line}
            ctaButtonTitle={word}
            showCloseButton
          />
          <KZCallout type="RED" title={title} message={line} />
        </KZCard>
        <KZButton label={word} onPress={doNothing} />
      </KZThemedStoryContainer>
    </Sample>
  );
}
