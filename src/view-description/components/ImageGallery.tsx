import { Children, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { R } from '@/kits/znk';
import type { NodeProps } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { ImageGalleryCell } from './ImageGalleryCell';
import { ImageGalleryViewer } from './ImageGalleryViewer';
import { readNumber } from './readNumber';
import { entriesOf } from './recordsOf';

interface ImageGalleryProps extends Partial<Pick<NodeProps, 'style'>> {
  imageUrls?: string[];
  /** The alternative texts of the pictures, in the same order. */
  imageAlts?: string[];
  /** Invites to the viewer where the grid shows every picture. */
  seeMoreText?: string;
  /** "VERTICAL": the two groups of pictures stand side by side, else one above the other. */
  splitType?: string;
  /** How many pictures the grid shows at most. */
  maxCell?: number | string;
  /** The share of the first group, against 1 of the second. */
  mainProportion?: number | string;
  separatorWidth?: number | string;
  /** Called with the place of a picture that is pressed. */
  onClick?: (index: number) => void;
}

/** A grid of pictures, a few large ones and smaller ones beside them. */
export function ImageGallery({
  imageUrls = [],
  imageAlts = [],
  seeMoreText,
  splitType = 'VERTICAL',
  maxCell,
  mainProportion,
  separatorWidth,
  style = {},
  onClick,
}: ImageGalleryProps) {
  const cellCount = Math.min(readNumber(maxCell) ?? 5, imageUrls.length);
  const mainCount = cellCount > 4 ? 2 : 1;
  const leftOver = imageUrls.length - cellCount;
  const isSideBySide = splitType === 'VERTICAL';
  const lineWidth = readNumber(separatorWidth) ?? 5;

  const cells = imageUrls.slice(0, cellCount).map((imageUrl, index) => (
    <ImageGalleryCell
      // biome-ignore lint/suspicious/noArrayIndexKey: a picture may be there twice
      key={index}
      imageUrl={imageUrl}
      alt={imageAlts[index]}
      place={`${index + 1} / ${imageUrls.length}`}
      overlay={
        cellCount >= 3 && index + 1 === cellCount
          ? {
              text: leftOver > 0 ? `+${leftOver}` : seeMoreText || 'LIHAT SEMUA',
              isCount: leftOver > 0,
            }
          : undefined
      }
      onPress={() => onClick?.(index)}
    />
  ));

  return (
    <View style={style.container}>
      {imageUrls.length < 2 ? (
        cells
      ) : (
        <Split
          isSideBySide={isSideBySide}
          firstShare={cellCount > 2 ? readNumber(mainProportion) : 1}
          lineWidth={lineWidth}
        >
          <Split isSideBySide={!isSideBySide} lineWidth={lineWidth}>
            {cells.slice(0, mainCount)}
          </Split>
          <Split isSideBySide={!isSideBySide} lineWidth={lineWidth}>
            {cells.slice(mainCount)}
          </Split>
        </Split>
      )}
    </View>
  );
}

interface SplitProps {
  isSideBySide: boolean;
  /** Of the first part; every other one has 1. */
  firstShare?: number;
  lineWidth: number;
  children: ReactNode;
}

/** Divides its place among its children, with a line between each two. */
function Split({ isSideBySide, firstShare = 1, lineWidth, children }: SplitProps) {
  const line = isSideBySide ? { width: lineWidth } : { height: lineWidth };
  return (
    <View style={isSideBySide ? styles.row : styles.column}>
      {Children.map(children, (part, index) => (
        <>
          {index > 0 && <View style={[styles.line, line]} />}
          <View style={{ flex: index === 0 ? firstShare : 1 }}>{part}</View>
        </>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
  column: { flex: 1 },
  line: { backgroundColor: R.color.uiLightPrimary },
});

/** The grid, with a viewer that opens at the picture that is pressed. */
function ImageGalleryWithViewer(props: ImageGalleryProps) {
  const [isViewerVisible, setIsViewerVisible] = useState(false);
  const [activeIndex, setActiveIndex] = useState(0);
  const { imageAlts } = props;
  const imageUrls = entriesOf(props.imageUrls);
  // Each alternative text stays with its picture.
  const shownAlts = Array.isArray(imageAlts)
    ? imageAlts.filter((_, index) => props.imageUrls?.[index] != null)
    : undefined;
  return (
    <>
      <ImageGalleryViewer
        imageUrls={imageUrls}
        activeIndex={activeIndex}
        isVisible={isViewerVisible}
        onClose={() => setIsViewerVisible(false)}
      />
      <ImageGallery
        {...props}
        imageUrls={imageUrls}
        imageAlts={shownAlts}
        onClick={(index) => {
          setActiveIndex(index);
          setIsViewerVisible(true);
        }}
      />
    </>
  );
}

const defaultStyles = StyleSheet.create({ container: { flex: 1 } });

export default withStyleProvider({ defaultStyles })(ImageGalleryWithViewer);
