/*
 * Draws each number in the same merged text style as the item beside it, and leaves the layout of
 * the rows to `MarkedList`. The variant decides only how wide the column of numbers is.
 */
import { useKZTheme } from '@/kits/kz';
import { ZNKText } from '@/kits/znk';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { listStyles, MarkedList, type TextListProps } from '../components/MarkedList';

interface VntaNumberedListProps extends TextListProps {
  variant?: string;
}

/** Texts with their number before each. */
export function VntaNumberedList({ variant, style, ...rest }: VntaNumberedListProps) {
  const { KZTypography } = useKZTheme().KZPrimitives;
  const textStyle = { ...KZTypography.paragraphNormal, ...style.text };
  // The width comes after the spread, so it replaces one given in `style`. For `detail-set` it is
  // undefined, which lets the column fit its number; otherwise the list's default width holds.
  const pointContainer = {
    ...style.pointContainer,
    width: variant === 'detail-set' ? undefined : listStyles.pointContainer.width,
  };
  // Indexes start at 0, so the first item gets "1.".
  return (
    <MarkedList
      {...rest}
      style={{ ...style, pointContainer }}
      textStyle={textStyle}
      drawMarker={(index) => <ZNKText style={textStyle}>{`${index + 1}.`}</ZNKText>}
    />
  );
}

export default withStyleProvider({ defaultStyles: listStyles })(VntaNumberedList);
