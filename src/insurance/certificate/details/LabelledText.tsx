/*
 * Puts a translated caption above a value in a fragment, so that the container around it decides
 * the spacing and direction of both texts.
 */
import { ZNKText } from '@/kits/znk';
import { getText, type TextKey } from '@/localisation/i18nFacade';

interface LabelledTextProps {
  label: TextKey;
  text?: string;
}

/** A text under what it is called. */
export const LabelledText = ({ label, text }: LabelledTextProps) => (
  <>
    <ZNKText variant="ui-tiny" ink="secondary">
      {getText(label)}
    </ZNKText>
    <ZNKText variant="ui-small">{text}</ZNKText>
  </>
);
