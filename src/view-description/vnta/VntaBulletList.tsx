/*
 * Merges the theme's paragraph typography with the node's text style, then derives the dot from
 * the result, so that marker and text keep the same colour and scale together. `MarkedList` lays
 * out the rows and calls back for each marker.
 */
import { View } from 'react-native';
import { useKZTheme } from '@/kits/kz';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { circleStyle } from '../components/circleStyle';
import { listStyles, MarkedList, type TextListProps } from '../components/MarkedList';

/** Texts with a small dot before each. */
export function VntaBulletList(props: TextListProps) {
  const { KZPrimitives, KZComponents } = useKZTheme();
  const textStyle = { ...KZPrimitives.KZTypography.paragraphNormal, ...props.style.text };
  const color = textStyle.color ?? KZComponents.KZStyleTextInkPrimary;
  // The dot follows the merged font size: 16 passes 4 to `circleStyle`.
  const dot = [circleStyle(textStyle.fontSize / 4), { backgroundColor: color }];
  return <MarkedList {...props} textStyle={textStyle} drawMarker={() => <View style={dot} />} />;
}

export default withStyleProvider({ defaultStyles: listStyles })(VntaBulletList);
