import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { R, ZNKButton, ZNKHtmlText } from '@/kits/znk';
import { isWeb } from '@/platform/operatingSystem';
import type { NodeProps } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { parseStyle } from './parseStyle';

type ButtonSize = (typeof ZNKButton.SIZE)[keyof typeof ZNKButton.SIZE];

interface ParagraphProps extends NodeProps<'container' | 'text'> {
  /** Simple markup. */
  htmlText?: string;
  legacyStyle?: string;
  color?: string;
  /** Cuts the text until it is opened. */
  numberOfLines?: number;
  readMoreText?: string;
  seeLessText?: string;
  triggerTextSize?: ButtonSize;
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
  numberOfLines = 0,
  readMoreText = 'Read More',
  seeLessText = 'See Less',
  triggerTextSize = ZNKButton.SIZE.SMALL,
  style,
  ...rest
}: ParagraphProps) {
  const [isExpanded, setIsExpanded] = useState(false);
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
        numberOfLines={isExpanded ? 0 : numberOfLines}
      />
      {numberOfLines ? (
        <View style={styles.trigger}>
          <ZNKButton
            variant={ZNKButton.VARIANT.TEXT}
            size={triggerTextSize}
            text={isExpanded ? seeLessText : readMoreText}
            onPress={() => setIsExpanded(!isExpanded)}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1 },
  trigger: { flexDirection: 'row' },
});

export default withStyleProvider<'container' | 'text'>()(Paragraph);
