import { StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import type {
  DescriptionObjectAttributes,
  DescriptionObjectStyle,
  HorizontalAlignment,
} from '../MerchandisingSection';
import { DescriptionLine, DescriptionText, getBlockAlignment } from '../widgets/DescriptionObject';
import { WidgetRating } from '../widgets/WidgetRating';

interface CouponDescriptionObjectProps {
  attributes: DescriptionObjectAttributes;
  style?: DescriptionObjectStyle;
  textHorizontalAlignment?: HorizontalAlignment;
  couponTitle?: string;
  couponSubtitle?: string;
}

/** The texts of a coupon, which stand on white paper. An empty description leaves out the coupon's own texts, too. */
export function CouponDescriptionObject({
  attributes,
  style = {},
  textHorizontalAlignment = 'LEFT',
  couponTitle,
  couponSubtitle,
}: CouponDescriptionObjectProps) {
  const { title, ratingText, firstLine, secondLine, thirdLine, noRatingText } = attributes;
  if (!(title || ratingText || firstLine || secondLine || thirdLine || noRatingText)) return null;

  const { place, textAlign } = getBlockAlignment(textHorizontalAlignment);
  const look = { color: appResources.color.uiDarkPrimary, textAlign, lines: 2 };
  return (
    <View style={[styles.block, { alignItems: place }]}>
      <DescriptionText
        {...look}
        text={couponTitle}
        textStyle={style.titleStyle}
        variant="title-3"
      />
      <View style={[styles.rating, { alignItems: place }]}>
        <WidgetRating
          primary={attributes.primaryRating}
          secondary={attributes.secondaryRating}
          text={ratingText}
          noRatingText={noRatingText || 'No rating yet'}
          textVariant="ui-tiny"
          color={look.color}
        />
      </View>
      <DescriptionLine
        {...look}
        place={place}
        text={couponSubtitle}
        textStyle={style.secondLineStyle}
        icon={attributes.secondLineIcon}
        variant="ui-tiny"
      />
    </View>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  block: { width: '100%', marginTop: spacing.s, overflow: 'hidden' },
  rating: { marginTop: spacing.xxs },
});
