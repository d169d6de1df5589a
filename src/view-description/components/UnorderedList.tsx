import { View } from 'react-native';
import { R } from '@/kits/znk';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { bulletStyle } from './bulletStyle';
import { listStyles, MarkedList, type TextListProps } from './MarkedList';
import { parseStyle } from './parseStyle';

export function UnorderedList({ legacyStyle, ...rest }: TextListProps) {
  const textStyle = {
    ...R.typography.uiBaseline,
    ...parseStyle(legacyStyle),
    ...rest.style.text,
  };
  const { fontSize, color = R.color.textPrimary } = textStyle;
  const dot = bulletStyle(fontSize / 2, color);
  return <MarkedList {...rest} textStyle={textStyle} drawMarker={() => <View style={dot} />} />;
}

export default withStyleProvider({ defaultStyles: listStyles })(UnorderedList);
