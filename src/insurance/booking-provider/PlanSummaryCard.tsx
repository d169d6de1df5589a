/*
 * Lays out a plan as a card: icon and product name on top, then provider logo and plan name,
 * subtitle, an optional description and a pressable footer. It holds no state; the two product
 * cards pass in the icon, the footer and what a press does. The text style for footers is exported
 * from here so that both callers look alike.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKCardView, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { CdnImage } from '@/shared/images/CdnImage';

interface PlanSummaryCardProps {
  icon: ReactElement;
  /**
   * This name, the plan name and the subtitle fall back to an empty string, so their text elements
   * are rendered even without a value.
   */
  productName?: string;
  providerLogo?: string;
  planName?: string;
  planSubtitle?: string;
  /**
   * The one text that is left out when undefined. An empty string still renders its element.
   */
  planDescription?: string;
  /** What a press on the lower edge does. */
  footer: ReactNode;
  /** Read aloud in place of the footer's own words. */
  footerLabel?: string;
  /**
   * Called for a press on the footer; the rest of the card doesn't react to presses.
   */
  onFooterPress: () => void;
}

/** An insured plan on the booking page. */
export const PlanSummaryCard = ({
  icon,
  productName,
  providerLogo,
  planName,
  planSubtitle,
  planDescription,
  footer,
  footerLabel,
  onFooterPress,
}: PlanSummaryCardProps) => (
  <ZNKCardView style={styles.card}>
    <View style={styles.content}>
      <View style={styles.header}>
        {icon}
        <ZNKText smartKey="ins_booking_product_name" numberOfLines={1} style={styles.product}>
          {productName ?? ''}
        </ZNKText>
      </View>
      <View style={styles.title}>
        <View style={styles.logoPlace}>
          <CdnImage source={{ uri: providerLogo }} resizeMode="contain" style={styles.logo} />
        </View>
        <ZNKText smartKey="ins_booking_plan_name" style={styles.plan}>
          {planName ?? ''}
        </ZNKText>
      </View>
      <ZNKText smartKey="ins_booking_plan_subtitle" style={styles.text}>
        {planSubtitle ?? ''}
      </ZNKText>
      {planDescription !== undefined && (
        <ZNKText smartKey="ins_booking_plan_description" style={styles.text}>
          {planDescription}
        </ZNKText>
      )}
    </View>
    <ZNKTouchableWrapper accessibilityLabel={footerLabel} onPress={onFooterPress}>
      <View style={styles.footer}>{footer}</View>
    </ZNKTouchableWrapper>
  </ZNKCardView>
);

/**
 * Has to stay above footerTextStyle and the styles, which read these values as soon as the module
 * is evaluated.
 */
const { border, color, spacing, typography } = appResources;

/** Of the words on the lower edge. */
export const footerTextStyle = {
  ...typography.uiSmall,
  ...typography.weightMedium,
  color: color.uiBluePrimary,
  textAlign: 'center',
} as const;

/**
 * When a card is stretched, its content grows and the footer keeps its height of 36, so the footer
 * stays at the lower edge. The logo is 35 wide in a place of 40, which leaves a gap of 5 before
 * the plan name.
 */
const styles = StyleSheet.create({
  /** As high as the highest one beside it. */
  card: { flexGrow: 1 },
  content: { flexGrow: 1, padding: spacing.s },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  product: {
    ...typography.uiTiny,
    ...typography.weightBold,
    flexShrink: 1,
    color: color.uiDarkSecondary,
  },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: spacing.s,
    marginBottom: spacing.xxs,
  },
  logoPlace: { width: 40, height: 20 },
  logo: { width: 35, height: 20 },
  plan: {
    ...typography.uiBaseline,
    ...typography.weightMedium,
    flexShrink: 1,
    color: color.uiDarkPrimary,
  },
  text: { ...typography.uiTiny, color: color.uiDarkSecondary },
  footer: {
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: border.width.thin,
    borderColor: color.borderSubtle,
  },
});
