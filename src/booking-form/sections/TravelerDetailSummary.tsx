import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { dateUtils } from '@/shared/dates/dateUtils';
import { type YearMonthDay, yearMonthDayToDate } from '@/shared/forms/bookingFormUtils';
import { type NavigationProps, withNavigation } from '@/shared/navigation/navigationCompat';
import type { TravelerFormData } from '@/shared/store/bookingEntries';
import type { BookingFormRouteParams } from '../BookingAccessor';
import { DOCUMENT_TYPE } from '../bookingFormConstants';
import {
  getAddressLines,
  getBirthDate,
  getBirthLocation,
  getCountryOfResidence,
  getDocumentExpirationDate,
  getDocumentIssuanceLocation,
  getDocumentNo,
  getDocumentType,
  getEmailAddress,
  getFullPhoneNumber,
  getNationality,
} from '../bookingTravelerSelector';
import {
  type BookingDataProps,
  type BookingResponseProps,
  withBookingData,
  withBookingResponse,
} from '../page/bookingContexts';

const { color, spacing, typography } = appResources;

type Row = [label: TextKey, value?: string];

const DOCUMENT_LABELS = new Map<string, TextKey>([
  [DOCUMENT_TYPE.PASSPORT, 'trip_booking_form_hint_id_type_passport'],
  [DOCUMENT_TYPE.KTP, 'trip_booking_form_hint_id_type_id_card'],
  [DOCUMENT_TYPE.DRIVING_LICENSE, 'trip_booking_form_hint_id_type_driving_license'],
]);

function formatDay(day?: YearMonthDay): string | undefined {
  const date = yearMonthDayToDate(day);
  return date && dateUtils.formatDate(date, 'd MMM yyyy', UserProviderModule.getLanguage());
}

function listDocumentRows(traveler: TravelerFormData): Row[] {
  const type = getDocumentType(traveler);
  if (!type) return [];
  const label = DOCUMENT_LABELS.get(type) ?? 'trip_booking_form_hint_id_type_others';
  const number: Row = [label, getDocumentNo(traveler)];
  if (type !== DOCUMENT_TYPE.PASSPORT) return [number];
  return [
    number,
    ['trip_booking_form_hint_issuing_place', getDocumentIssuanceLocation(traveler)],
    ['trip_booking_form_hint_document_expiry_date', formatDay(getDocumentExpirationDate(traveler))],
  ];
}

const listRows = (traveler: TravelerFormData): Row[] => [
  ['trip_booking_form_hint_phone_number', getFullPhoneNumber(traveler)],
  ['trip_booking_form_hint_email', getEmailAddress(traveler)],
  ['trip_booking_form_hint_birth_location', getBirthLocation(traveler)],
  ['trip_booking_form_hint_birth_date', formatDay(getBirthDate(traveler))],
  ['trip_booking_form_hint_nationality', getNationality(traveler)],
  ['trip_booking_form_hint_country_of_residence', getCountryOfResidence(traveler)],
  ['trip_booking_form_hint_address', getAddressLines(traveler)?.join('\n')],
  ...listDocumentRows(traveler),
];

type TravelerDetailSummaryProps = BookingDataProps &
  BookingResponseProps &
  NavigationProps & { travelerData?: TravelerFormData };

/** What has been entered of a traveler beside the name, and what the product adds to it. */
export const TravelerDetailSummary = withBookingResponse(
  withBookingData(
    withNavigation(
      ({
        travelerData,
        bookingResponse,
        bookingData,
        navigation,
      }: TravelerDetailSummaryProps): ReactNode => {
        if (!travelerData) return null;
        const rows = listRows(travelerData).filter(([, value]) => value);
        const extension = navigation
          .getParam<BookingFormRouteParams['bookingProvider'] | undefined>('bookingProvider')
          ?.createTravelerDetailExtensionWidget(travelerData, bookingResponse, bookingData);
        if (rows.length === 0 && !extension) return null;
        return (
          <View style={styles.list}>
            {rows.map(([label, value]) => (
              <View key={label} style={styles.row}>
                <ZNKText style={styles.text}>{getText(label)}</ZNKText>
                <ZNKText style={[styles.text, styles.value]}>{value}</ZNKText>
              </View>
            ))}
            {extension}
          </View>
        );
      },
    ),
  ),
);

const styles = StyleSheet.create({
  list: {
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.xxs,
    backgroundColor: color.uiLightNeutral,
  },
  row: { flexDirection: 'row', paddingVertical: 6 },
  text: { ...typography.uiSmall, width: '50%', color: color.uiDarkSecondary },
  value: { textAlign: 'right' },
});
