/*
 * Shows up to two ratings below each other, followed by an optional text. WidgetRating settles the
 * cases without a rating, then hands each rating to RatingRow, which turns its values into numbers
 * and picks the symbols for its type. Bubbles, Stars and Score all take the same props, so a new
 * type needs only a component and an entry in symbolsOfType.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { QuorvantaRatingIcon } from '@/kits/common/pictures/QuorvantaRatingIcon';
import { RatingBubble } from '@/kits/common/pictures/RatingBubble';
import { ReviewSiteLogo } from '@/kits/common/pictures/ReviewSiteLogo';
import { StarIcon } from '@/kits/common/pictures/StarIcon';
import { ZNKText } from '@/kits/znk';
import type { TextVariant } from '@/kits/znk/controls/ZNKText';
import { appResources } from '@/kits/znk/theme/appResources';
import type { Rating } from '../MerchandisingSection';
import { getTypographyTokenFromVariant } from './getTypographyTokenFromVariant';

interface RatingProps extends Rating {
  textVariant: TextVariant;
  color?: string;
}

interface WidgetRatingProps extends Pick<RatingProps, 'textVariant' | 'color'> {
  primary?: Rating;
  secondary?: Rating;
  /** Behind the ratings. */
  text?: string;
  /** In place of a rating of 0. */
  noRatingText: string;
}

/** How an item was rated, in up to two ways. */
export function WidgetRating({
  primary,
  secondary,
  text,
  noRatingText,
  textVariant,
  color,
}: WidgetRatingProps) {
  // The text alone is not enough to show anything; at least one rating must be there.
  if (!primary && !secondary) return null;
  const ink = color ? { color } : undefined;
  // A primary rating of 0 replaces everything, the secondary rating and the text included. A
  // secondary rating of 0 has no such effect.
  if (primary && numberOf(primary.value) === 0) {
    return (
      <ZNKText numberOfLines={1} style={ink}>
        {noRatingText}
      </ZNKText>
    );
  }
  return (
    <View style={styles.ratings}>
      {primary && <RatingRow {...primary} textVariant={textVariant} color={color} />}
      {secondary && <RatingRow {...secondary} textVariant={textVariant} color={color} />}
      {text ? (
        <ZNKText variant={textVariant} numberOfLines={1} style={ink}>
          {text}
        </ZNKText>
      ) : null}
    </View>
  );
}

/** An empty text is no rating of 0. */
const numberOf = (value: Rating['value']) => (value === '' ? Number.NaN : Number(value));

/**
 * The rating's fields arrive as separate props, so memo compares them one by one and a new rating
 * object with equal fields doesn't draw the row again.
 */
const RatingRow = memo(function RatingRow({ type, count, ...rating }: RatingProps) {
  const value = numberOf(rating.value);
  // A missing maximum becomes 0, which gives no bubbles and a score without its "/max" part.
  const max = Number(rating.max ?? 0);
  // The own-property check keeps a type such as "toString" from finding something inherited from
  // Object.
  const Symbols = type && Object.hasOwn(symbolsOfType, type) ? symbolsOfType[type] : undefined;
  // An unknown type or a value that isn't a number drops this row only; the other rating still
  // shows.
  if (!Symbols || Number.isNaN(value) || Number.isNaN(max)) return null;
  const { textVariant, color } = rating;
  // The count follows in brackets, except for stars and for a count that is 0 or no number.
  return (
    <View style={styles.row}>
      <Symbols
        value={value}
        max={max}
        textVariant={textVariant}
        fontSize={getTypographyTokenFromVariant(textVariant).fontSize}
      />
      {type !== 'STAR' && Number(count) ? (
        <ZNKText
          variant={textVariant}
          style={color ? { color } : undefined}
        >{`(${count})`}</ZNKText>
      ) : null}
    </View>
  );
});

interface SymbolsProps {
  value: number;
  max: number;
  textVariant: TextVariant;
  fontSize: number;
}

/**
 * Rounds up so that a fraction gets a place of its own: 3.5 gives the places 0, 1, 2 and 3.
 */
const places = (count: number) => Array.from({ length: Math.ceil(count) }, (_, place) => place);

/** What the symbols say to somebody who doesn't see them. */
const readAloud = (rating: string) =>
  ({ accessibilityRole: 'image', accessibilityLabel: rating }) as const;

/**
 * Draws max bubbles, whatever the value. With 3.5 of 5, places 0 to 2 are full, place 3 is half
 * and place 4 is empty; 3.2 looks the same, since any fraction counts as half.
 */
function Bubbles({ value, max, fontSize }: SymbolsProps) {
  const size = 0.75 * fontSize;
  return (
    <View {...readAloud(`${value}/${max}`)} style={styles.symbols}>
      <ReviewSiteLogo width={size} height={size} />
      {places(max).map((place) => (
        <RatingBubble
          key={place}
          width={size}
          height={size}
          filling={place + 1 <= value ? 'full' : place < value ? 'half' : 'empty'}
        />
      ))}
    </View>
  );
}

/**
 * Draws only the stars that were earned, with no empty ones up to the maximum: 3.5 gives three
 * full stars and a half one.
 */
function Stars({ value, fontSize }: SymbolsProps) {
  const size = 0.75 * fontSize;
  return (
    <View {...readAloud(`${value}`)} style={styles.symbols}>
      {places(value).map((place) => (
        <StarIcon
          key={place}
          width={size}
          height={size}
          accentColor={appResources.color.uiYellowPrimary}
          isHalf={place + 1 > value}
        />
      ))}
    </View>
  );
}

/**
 * Keeps one decimal, so 8 of 10 reads "8.0/10".
 */
const Score = ({ value, max, textVariant, fontSize }: SymbolsProps) => (
  <View style={styles.symbols}>
    <QuorvantaRatingIcon width={fontSize} height={fontSize} />
    <ZNKText variant={textVariant} ink="primary-interactive" style={styles.score}>
      {value.toFixed(1) + (max ? `/${max}` : '')}
    </ZNKText>
  </View>
);

/**
 * The keys must match the type exactly, case included. Score is a const, so this table has to stay
 * below it.
 */
const symbolsOfType: Record<string, (props: SymbolsProps) => ReactNode> = {
  TRIP_ADVISOR: Bubbles,
  STAR: Stars,
  QUORVANTA: Score,
};

const { spacing } = appResources;

const styles = StyleSheet.create({
  ratings: { gap: 2, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center' },
  symbols: { flexDirection: 'row', alignItems: 'center', marginRight: spacing.xxs },
  score: { marginLeft: spacing.xxs },
});
