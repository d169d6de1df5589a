import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { TurningChevron, useChevronTurn } from '@/kits/znk/controls/TurningChevron';
import { FoldingSection } from '@/kits/znk/overlays/FoldingSection';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { currencyValueFormatter } from '@/shared/money/currencyValueFormatter';
import type { PricingDisplay } from '@/shared/store/bookingEntries';
import {
  type BookingDataProps,
  type BookingResponseProps,
  withBookingData,
  withBookingResponse,
} from '../page/bookingContexts';
import { getPriceLines } from '../priceLines';
import { SectionTitleRow } from '../SectionTitleRow';

const { border, color, spacing, typography } = appResources;

/** What the booking costs. A press shows what that is made of. */
export const PriceDetailsSection = withBookingResponse(
  withBookingData(({ bookingResponse, bookingData }: BookingResponseProps & BookingDataProps) => {
    const [isCollapsed, setIsCollapsed] = useState(true);
    const turn = useChevronTurn(!isCollapsed);
    const { rows, total } = getPriceLines(bookingResponse, bookingData);
    return (
      <View style={styles.section}>
        <SectionTitleRow title={getText('trip_booking_form_price_details')} style={styles.title} />
        <ZNKTouchableWrapper
          accessibilityState={{ expanded: !isCollapsed }}
          aria-expanded={!isCollapsed}
          onPress={() => setIsCollapsed(!isCollapsed)}
        >
          <View style={styles.header}>
            <ZNKText style={[styles.total, styles.label]}>{total.label}</ZNKText>
            <ZNKText style={styles.total}>
              {currencyValueFormatter.format(total.currencyValue)}
            </ZNKText>
            <View style={styles.chevron}>
              <TurningChevron turn={turn} width={20} height={20} accentColor={color.uiBlueDark} />
            </View>
          </View>
        </ZNKTouchableWrapper>
        <FoldingSection collapsed={isCollapsed}>
          <View style={styles.rows}>
            {rows.map((row, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two lines may read the same.
              <PriceRow key={index} {...row} />
            ))}
          </View>
        </FoldingSection>
      </View>
    );
  }),
);

/** What lowers the price, or is free, stands out. */
function PriceRow({ label, amount }: PricingDisplay) {
  const isCharged = Number(amount?.currencyValue?.amount) > 0;
  return (
    <View style={styles.row}>
      <ZNKText style={[styles.text, styles.label, isCharged && styles.chargedLabel]}>
        {label}
      </ZNKText>
      <ZNKText style={[styles.text, isCharged && styles.chargedAmount]}>
        {currencyValueFormatter.format(amount?.currencyValue)}
      </ZNKText>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: spacing.ml },
  title: { marginHorizontal: spacing.m },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: spacing.m,
    borderBottomWidth: border.width.thin,
    borderColor: color.borderDivide,
    backgroundColor: color.uiLightPrimary,
  },
  total: { ...typography.title3, color: color.uiDarkPrimary },
  /** Next to an amount, which stays whole. */
  label: { flex: 1, marginRight: spacing.xs },
  chevron: { marginLeft: spacing.xs },
  rows: {
    padding: spacing.m,
    paddingBottom: spacing.xs,
    backgroundColor: color.uiLightPrimary,
  },
  row: { flexDirection: 'row', marginBottom: spacing.xs },
  text: { ...typography.uiSmall, color: color.uiGreenPrimary },
  chargedLabel: { color: color.uiDarkSecondary },
  chargedAmount: { color: color.uiDarkNeutral },
});
