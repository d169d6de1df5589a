import { StyleSheet, Text } from 'react-native';
import { R } from '@/kits/znk';
import type { NodeProps } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { parseStyle } from './parseStyle';
import { roomFor } from './roomFor';

interface TitleProps extends NodeProps {
  text?: string;
  color?: string;
  legacyStyle?: string;
}

/** Read when they are drawn: the kit's typography follows the language. */
const presets = {
  get TITLE_1() {
    return R.typography.title1;
  },
  get TITLE_2() {
    return R.typography.title2;
  },
  get TITLE_3() {
    return R.typography.title3;
  },
  get TITLE_4() {
    return R.typography.uiTiny;
  },
  get TITLE_5() {
    return R.typography.uiTiny;
  },
};

const Title = ({ text, color, legacyStyle, style }: TitleProps) => (
  <Text
    style={[
      styles.text,
      roomFor(text),
      color && { color },
      parseStyle(legacyStyle, presets),
      style.container,
    ]}
  >
    {text}
  </Text>
);

const styles = StyleSheet.create({
  text: { color: 'black' },
});

export default withStyleProvider()(Title);
