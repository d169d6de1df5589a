import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { dateUtils } from '@/shared/dates/dateUtils';
import type { BookingProductInformation } from '../bookingRecords';
import { ProductSummaryCard } from './ProductSummaryCard';
import { VisaIcon } from './VisaIcon';
import type { VisaProductInformation } from './visaRecords';

const { color, spacing } = appResources;

/** The visa that is booked. */
export function VisaProductSummaryWidget({
  visaBookingProductInformation,
}: BookingProductInformation) {
  const {
    cardTitle = '',
    visaCategory = '',
    visaType = '',
    visitDate,
    additionalInformationList: [firstNote = '', secondNote = ''] = [],
  } = (visaBookingProductInformation ?? {}) as VisaProductInformation;
  const arrivalDate = dateUtils.formatDate(
    Number.parseInt(visitDate ?? '', 10),
    'iii, d MMM yyyy',
    UserProviderModule.getLanguage(),
  );
  return (
    <View style={styles.band}>
      <ProductSummaryCard
        iconProduct={<VisaIcon width={16} height={16} accentColor={color.brandKarvelBlue} />}
        headerText={cardTitle}
        titleText={`${visaCategory}, ${visaType}`}
        firstDescription={getText('visa_booking_form_summary_arrival_date_label', { arrivalDate })}
        firstItemWithIcon={{ icon: bullet, message: firstNote }}
        secondItemWithIcon={{ icon: bullet, message: secondNote }}
      />
    </View>
  );
}

const bullet = (
  <Svg width={spacing.m} height={spacing.m} viewBox="0 0 16 16">
    <Circle cx={8} cy={8} r={3} fill={color.uiLightSecondary} />
  </Svg>
);

const styles = StyleSheet.create({
  band: { padding: spacing.m, backgroundColor: color.brandKarvelBlue },
});
