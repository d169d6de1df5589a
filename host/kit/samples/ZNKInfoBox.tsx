/*
 * Shows an info box in its five variants at the default width, then two that are not full width:
 * one with an icon and an action, one with only a message.
 */
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { ZNKButton, ZNKInfoBox } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

/**
 * The constants serve as prop value, React key and sample label at once, so they must stay
 * distinct strings.
 */
const { INFO, POSITIVE, ALERT, WARNING, NEUTRAL } = ZNKInfoBox;

const Icon = () => <CheckIcon width={16} height={16} />;

export default function InfoBoxSamples() {
  const { word, title, line, paragraph } = sampleTexts();
  // The message carries markup, so these samples also show a link within the text.
  const message = `${paragraph} <a href="quorvanta://terms">${word}</a>`;
  return (
    <>
      {[INFO, POSITIVE, ALERT, WARNING, NEUTRAL].map((variant) => (
        <Sample key={variant} label={variant}>
          <ZNKInfoBox variant={variant} title={title} message={message} />
        </Sample>
      ))}
      <Sample label="Rounded, with an icon and an action">
        <ZNKInfoBox
          variant={INFO}
          isFullWidth={false}
          Icon={Icon}
          title={paragraph}
          message={`<p>${line}</p>`}
          Action={<ZNKButton text={word} variant={ZNKButton.VARIANT.TEXT} />}
        />
      </Sample>
      <Sample label="Rounded, a message alone in dark ink">
        <ZNKInfoBox variant={ALERT} isFullWidth={false} message={message} inkVariant="dark" />
      </Sample>
    </>
  );
}
