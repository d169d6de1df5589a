import { StyleSheet, View } from 'react-native';
import { R } from '@/kits/znk';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { circleStyle } from './circleStyle';
import { listStyles, MarkedList, type TextListProps } from './MarkedList';
import { parseStyle } from './parseStyle';

export function UnorderedList({ legacyStyle, ...rest }: TextListProps) {
  const textStyle = {
    ...R.typography.uiBaseline,
    ...parseStyle(legacyStyle),
    ...rest.style.text,
  };
  const { fontSize, color } = textStyle;
  const dot = [styles.dot, circleStyle(fontSize / 2), color && { backgroundColor: color }];
  return <MarkedList {...rest} textStyle={textStyle} drawMarker={() => <View style={dot} />} />;
}

const styles = StyleSheet.create({
  dot: { backgroundColor: R.color.textPrimary },
});

export default withStyleProvider({ defaultStyles: listStyles })(UnorderedList);
