import { R, ZNKText } from '@/kits/znk';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { listStyles, MarkedList, type TextListProps } from './MarkedList';
import { parseStyle } from './parseStyle';

export function OrderList({ legacyStyle, ...rest }: TextListProps) {
  const textStyle = {
    ...R.typography.uiBaseline,
    ...parseStyle(legacyStyle),
    ...rest.style.text,
  };
  return (
    <MarkedList
      {...rest}
      textStyle={textStyle}
      drawMarker={(index) => <ZNKText style={textStyle}>{`${index + 1}.`}</ZNKText>}
    />
  );
}

export default withStyleProvider({ defaultStyles: listStyles })(OrderList);
