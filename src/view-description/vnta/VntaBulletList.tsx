import { View } from 'react-native';
import { useKZTheme } from '@/kits/kz';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { listStyles, MarkedList, type TextListProps } from '../components/MarkedList';

/** Texts with a small dot before each. */
export function VntaBulletList(props: TextListProps) {
  const { KZPrimitives, KZComponents } = useKZTheme();
  const textStyle = { ...KZPrimitives.KZTypography.paragraphNormal, ...props.style.text };
  const diameter = textStyle.fontSize / 4;
  const dot = {
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    backgroundColor: textStyle.color ?? KZComponents.KZStyleTextInkPrimary,
  };
  return <MarkedList {...props} textStyle={textStyle} drawMarker={() => <View style={dot} />} />;
}

export default withStyleProvider({ defaultStyles: listStyles })(VntaBulletList);
