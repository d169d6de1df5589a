import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { cardStart, restAtCards } from '@/kits/common/scroll/restAtCards';
import { ZNKText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { BookingProviderManager } from '../BookingProviderManager';
import type { BookingPageResponse } from '../bookingRecords';
import { getBookingProductInformations } from '../bookingResponseSelector';
import {
  type BookingDataProps,
  type BookingResponseProps,
  withBookingData,
  withBookingResponse,
} from '../page/bookingContexts';

const { color, spacing, typography } = appResources;

/** On each side of a card. */
const CARD_MARGIN = 8;
/** At both ends of the row. */
const ROW_PADDING = 4;

/** Of several cards the next one shows at the edge. */
function getCardWidth(response: BookingPageResponse): number {
  const { length = 0 } = getBookingProductInformations(response) ?? [];
  const screenWidth = ZNKUtil.getScreenWidth();
  return length > 1 ? (246 * screenWidth) / 320 : screenWidth - 2 * (CARD_MARGIN + ROW_PADDING);
}

/** The products side by side, each on as many cards as its own provider draws. */
export const MultipleProductSummary = withBookingResponse(
  withBookingData(({ bookingResponse, bookingData }: BookingResponseProps & BookingDataProps) => {
    const [cardWidth] = useState(() => getCardWidth(bookingResponse));
    const cards = (getBookingProductInformations(bookingResponse) ?? []).flatMap(
      (information) =>
        BookingProviderManager.getBookingProductProviderByProductType(
          information.cardDisplayType,
        )?.createHorizontalProductSummaryWidgets(information, bookingResponse, bookingData) ?? [],
    );
    return (
      <View style={styles.band}>
        <ZNKText style={styles.title}>
          {getText('trip_booking_form_multiple_product_display_title')}
        </ZNKText>
        <FlatList
          {...restAtCards(cardWidth + 2 * CARD_MARGIN, CARD_MARGIN + ROW_PADDING)}
          data={cards}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => (
            <View style={[styles.card, cardStart, { width: cardWidth }]}>{item}</View>
          )}
          contentContainerStyle={styles.row}
        />
      </View>
    );
  }),
);

const styles = StyleSheet.create({
  band: { paddingVertical: spacing.m, backgroundColor: color.brandKarvelBlue },
  title: {
    ...typography.uiTiny,
    marginHorizontal: spacing.m,
    marginBottom: spacing.xs,
    color: color.uiLightPrimary,
  },
  row: { paddingHorizontal: ROW_PADDING },
  card: { marginHorizontal: CARD_MARGIN },
});
