import { type ImageStyle, StyleSheet, Text, View } from 'react-native';
import { R, ZNKImage, ZNKTouchableWrapper } from '@/kits/znk';
import type { NodeProps } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { openDeepLink } from './openDeepLink';
import RatingLabel from './RatingLabel';

interface ProductWidgetProps
  extends NodeProps<'container' | 'image' | 'subTitleText' | 'titleText' | 'priceText'> {
  deepLink?: string;
  onPress?: (link: string) => void;
  imageUrl?: string;
  title?: string;
  subTitle?: string;
  /** What the rating is called, before the rating itself. */
  ratingLabel?: string;
  rating?: string;
  price?: string;
}

/** A product in one row, which opens its page. */
export function ProductWidget({
  id,
  deepLink,
  onPress,
  imageUrl,
  title,
  subTitle,
  ratingLabel,
  rating,
  price,
  style,
}: ProductWidgetProps) {
  const open = () => {
    if (deepLink) openDeepLink('ProductWidget', { id, deepLink, onPress });
  };
  return (
    <ZNKTouchableWrapper onPress={open}>
      <View style={style.container}>
        <ZNKImage source={{ uri: imageUrl }} style={style.image as ImageStyle} />
        <View style={styles.texts}>
          <View style={styles.row}>
            <Text style={style.subTitleText}>{subTitle}</Text>
            <RatingLabel label={ratingLabel} rating={rating} styleSheet={styles.atEnd} />
          </View>
          <View style={styles.row}>
            <Text style={style.titleText}>{title}</Text>
            <Text style={[styles.atEnd, style.priceText]}>{price}</Text>
          </View>
        </View>
      </View>
    </ZNKTouchableWrapper>
  );
}

const { color, spacing, border } = R;

const styles = StyleSheet.create({
  texts: { flex: 1 },
  row: { flexDirection: 'row' },
  atEnd: { flexShrink: 1, maxWidth: '50%' },
});

const defaultStyles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    borderTopWidth: border.width.thick,
    borderBottomWidth: border.width.thick,
    borderColor: color.borderSubtle,
    paddingVertical: spacing.s,
    paddingHorizontal: spacing.xs,
  },
  image: { width: 40, height: 40, borderRadius: 4, marginRight: spacing.m },
  subTitleText: { flex: 1, fontSize: 10, color: color.textSecondary },
  titleText: { flex: 1, fontSize: 14 },
  priceText: { fontSize: 14, color: color.uiOrangeDark },
});

export default withStyleProvider({ defaultStyles })(ProductWidget);
