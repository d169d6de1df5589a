import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { R, ZNKHtmlText } from '@/kits/znk';
import type { NodeProps } from '@/platform/viewDescription/types';
import { entriesOf } from './recordsOf';

type ListPart = 'container' | 'row' | 'pointContainer' | 'bulletText' | 'text';

export interface TextListProps extends NodeProps<ListPart> {
  /** Simple markup, one text an item. */
  list: string[];
  legacyStyle?: string;
}

interface MarkedListProps extends Omit<TextListProps, 'legacyStyle'> {
  textStyle: TextStyle;
  drawMarker: (index: number) => ReactNode;
}

/** Texts one below the other, each with a marker before its first line. */
export function MarkedList({ list, style, textStyle, drawMarker, id, ...rest }: MarkedListProps) {
  return (
    <View style={style.container}>
      {entriesOf(list).map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the items have nothing else to be told by.
        <View key={index} style={style.row}>
          <View style={[style.pointContainer, { height: textStyle.lineHeight }]}>
            {drawMarker(index)}
          </View>
          <View style={style.bulletText}>
            <ZNKHtmlText
              {...rest}
              htmlText={`<text>${item}</text>`}
              htmlStyles={{ text: textStyle }}
            />
          </View>
        </View>
      ))}
    </View>
  );
}

export const listStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', flexWrap: 'wrap' },
  pointContainer: {
    width: 24,
    alignItems: 'flex-end',
    justifyContent: 'center',
    marginRight: R.spacing.xs,
  },
  bulletText: { flex: 1 },
  text: {},
});
