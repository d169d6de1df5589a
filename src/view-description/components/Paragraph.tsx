import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { R, ZNKButton, ZNKHtmlText } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { isWeb } from '@/platform/operatingSystem';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import type { NodeProps } from '@/platform/viewDescription/types';
import { useFault } from '@/platform/viewDescription/useFault';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { parseStyle } from './parseStyle';
import { readNumber } from './readNumber';

interface ParagraphProps extends NodeProps<'container' | 'text'> {
  /** Simple markup. */
  htmlText?: string;
  legacyStyle?: string;
  color?: string;
  /** Cuts the text until it is opened. */
  numberOfLines?: number | string;
  readMoreText?: string;
  seeLessText?: string;
  /** One of the kit's sizes. */
  triggerTextSize?: string;
}

/** Read when they are drawn: the kit's typography follows the language. */
const presets = {
  get BODY_1() {
    return R.typography.uiSmall;
  },
  get BODY_2() {
    return R.typography.uiTiny;
  },
  get BODY_3() {
    return R.typography.captionMicro;
  },
};

function Paragraph({
  htmlText = '',
  legacyStyle,
  color,
  numberOfLines,
  readMoreText,
  seeLessText,
  triggerTextSize,
  style,
  ...rest
}: ParagraphProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const buttonSize = Object.values(ZNKButton.SIZE).find((size) => size === triggerTextSize);
  useFault(triggerTextSize && !buttonSize && `no button has the size ${triggerTextSize}`);
  const lineLimit = readNumber(numberOfLines) ?? 0;
  const element = isWeb() ? 'p' : 'par';
  const textStyle = {
    ...parseStyle(legacyStyle, presets),
    ...style.text,
    ...(color && { color }),
  };
  return (
    <View style={style.container}>
      <ZNKHtmlText
        {...rest}
        style={styles.text}
        htmlText={`<${element}>${htmlText}</${element}>`}
        htmlStyles={{ [element]: textStyle }}
        numberOfLines={isExpanded ? 0 : lineLimit}
      />
      {lineLimit > 0 ? (
        <View style={styles.trigger}>
          <ZNKButton
            variant={ZNKButton.VARIANT.TEXT}
            size={buttonSize ?? ZNKButton.SIZE.SMALL}
            text={
              isExpanded
                ? seeLessText || getText('ins_see_less_title')
                : readMoreText || getText('ins_see_more_title')
            }
            onPress={() => {
              // The text takes the place of the button, with its links.
              noteChangeUnderFinger();
              setIsExpanded(!isExpanded);
            }}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1 },
  trigger: { alignItems: 'flex-start' },
});

export default withStyleProvider<'container' | 'text'>()(Paragraph);
