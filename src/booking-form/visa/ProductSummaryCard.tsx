/*
 * Lays out a product in three bands: a header, a body with an optional picture beside the texts,
 * and a footer with one or two notes. The parent supplies ready-made elements and strings; nothing
 * is loaded or kept here. The height of the card is fixed, so the text limits and the styles below
 * depend on each other: a longer text is cut off instead of pushing the rest down.
 */
import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ZNKCardView, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

const { border, color, spacing, typography } = appResources;

/**
 * Both parts may be missing; the place for the icon is kept even then.
 */
interface ItemWithIcon {
  icon?: ReactElement;
  message?: string;
}

interface ProductSummaryCardProps {
  style?: StyleProp<ViewStyle>;
  iconProduct?: ReactElement;
  logoProduct?: ReactElement;
  imageProduct?: ReactElement;
  headerText?: string;
  titleText?: string;
  firstDescription?: string;
  secondDescription?: string;
  /**
   * The only required prop, so the footer has at least one item.
   */
  firstItemWithIcon: ItemWithIcon;
  secondItemWithIcon?: ItemWithIcon;
  onPress?: () => void;
}

/** What is booked, on a card whose height is the same for every product. */
export function ProductSummaryCard({
  style,
  iconProduct,
  logoProduct,
  imageProduct,
  headerText,
  titleText,
  firstDescription,
  secondDescription,
  firstItemWithIcon,
  secondItemWithIcon,
  onPress,
}: ProductSummaryCardProps) {
  // Built once and used both with and without a touchable around it. The header, the title and the
  // descriptions get one line each, and the descriptions are rendered even when undefined, so
  // their lines stay reserved. A lone footer item may take two lines, while two items get one
  // each: either way at most 2 × 16 = 32 of text height.
  const content = (
    <View style={styles.content}>
      <View style={styles.header}>
        {iconProduct && <View style={styles.icon}>{iconProduct}</View>}
        <ZNKText numberOfLines={1} style={styles.headerText}>
          {headerText}
        </ZNKText>
      </View>
      <View style={styles.body}>
        {imageProduct && <View style={styles.image}>{imageProduct}</View>}
        <View style={styles.texts}>
          <View style={styles.title}>
            {logoProduct && <View style={styles.logo}>{logoProduct}</View>}
            <ZNKText numberOfLines={1} style={styles.titleText}>
              {titleText}
            </ZNKText>
          </View>
          {[firstDescription, secondDescription].map((description, line) => (
            <ZNKText
              // biome-ignore lint/suspicious/noArrayIndexKey: there are always these two.
              key={line}
              numberOfLines={1}
              style={styles.description}
            >
              {description}
            </ZNKText>
          ))}
        </View>
      </View>
      <View style={styles.footer}>
        <FooterItem {...firstItemWithIcon} numberOfLines={secondItemWithIcon ? 1 : 2} />
        {secondItemWithIcon && <FooterItem {...secondItemWithIcon} numberOfLines={1} />}
      </View>
    </View>
  );
  // Without `onPress` there is no touchable at all, so the card doesn't react to a press. The
  // style of the caller comes last and wins over the card's own, including its height.
  return (
    <ZNKCardView style={[styles.card, style]}>
      {onPress ? <ZNKTouchableWrapper onPress={onPress}>{content}</ZNKTouchableWrapper> : content}
    </ZNKCardView>
  );
}

/**
 * Has to be told its number of lines, since only the card knows whether a second item needs the
 * room.
 */
const FooterItem = ({ icon, message, numberOfLines }: ItemWithIcon & { numberOfLines: number }) => (
  <View style={styles.item}>
    <View style={styles.itemIcon}>{icon}</View>
    <ZNKText numberOfLines={numberOfLines} style={styles.itemText}>
      {message}
    </ZNKText>
  </View>
);

/**
 * The sizes add up within the card's 168, so a changed line height has to be weighed against the
 * rest. `flexShrink` lets a long text give way beside its icon or logo, `minHeight` holds the line
 * of an empty description, and the automatic top margin keeps the footer at the bottom when there
 * is less above it.
 */
const styles = StyleSheet.create({
  card: { height: 168, overflow: 'hidden' },
  content: { flex: 1, paddingTop: spacing.s },
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing.s },
  icon: { width: 16, height: 16, marginRight: spacing.xs },
  headerText: {
    ...typography.uiTiny,
    ...typography.weightBold,
    flexShrink: 1,
    lineHeight: 14,
    color: color.uiDarkSecondary,
  },
  body: { flexDirection: 'row', marginTop: spacing.m, paddingHorizontal: spacing.s },
  image: {
    width: 56,
    height: 64,
    marginRight: spacing.s,
    borderRadius: border.radius.default,
    overflow: 'hidden',
  },
  texts: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center' },
  logo: { width: 40, height: 20, marginRight: spacing.xs },
  titleText: {
    ...typography.uiBaseline,
    ...typography.weightMedium,
    flexShrink: 1,
    color: color.uiDarkPrimary,
  },
  description: {
    ...typography.uiTiny,
    minHeight: 20,
    lineHeight: 20,
    color: color.uiDarkSecondary,
  },
  footer: {
    marginTop: 'auto',
    padding: spacing.xs,
    paddingHorizontal: spacing.s,
    backgroundColor: color.uiLightNeutral,
  },
  item: { flexDirection: 'row' },
  itemIcon: {
    width: 12,
    height: 16,
    marginRight: spacing.xs,
    alignItems: 'center',
    justifyContent: 'center',
  },
  itemText: {
    ...typography.captionTiny,
    flexShrink: 1,
    lineHeight: 16,
    color: color.uiDarkSecondary,
  },
});
