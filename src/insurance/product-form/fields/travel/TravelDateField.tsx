import { StyleSheet, View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { validators } from '@/form-kit/validators';
import { convertStringNumbersToObject } from '@/insurance/product-form/fields/convertStringNumbersToObject';
import { DateCalendarInput } from '@/insurance/product-form/fields/date/DateCalendarInput';
import { DateTrayInput } from '@/insurance/product-form/fields/date/DateTrayInput';
import type { FieldTypeProps } from '@/insurance/product-form/ReusableComponent';
import { DATE_TYPE } from '@/insurance/product-form/reusableComponentConstants';
import { ZNKLineDivider, ZNKSwitch, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { type YearMonthDay, yearMonthDayToDate } from '@/shared/forms/bookingFormUtils';

/** The departure and, of a round trip, the return. Of a round trip either may still be missing. */
type TravelDates = (YearMonthDay | undefined)[];

interface TravelDateInputProps extends Omit<FieldTypeProps<'TRAVEL_DATE'>, 'id'> {
  value?: TravelDates | null;
  onChange?: (dates: TravelDates) => void;
  error?: string;
}

const isRoundTrip = (dates?: TravelDates | null) => (dates?.length ?? 0) > 1;

const toTime = (day: YearMonthDay) => yearMonthDayToDate(day)?.getTime() ?? Number.NaN;

const toSource = (uri?: string) => (uri ? { uri } : undefined);

function TravelDateInput({
  value,
  onChange,
  error,
  field,
  style,
  variant,
  microcopy,
  isEnabled,
  isMandatory,
}: TravelDateInputProps) {
  const [departure, homeward] = value ?? [];
  const isRound = isRoundTrip(value);
  const isCalendar = field.type === DATE_TYPE.CALENDAR;
  const DateInput = isCalendar ? DateCalendarInput : DateTrayInput;
  const shared = { error, isEnabled, isMandatory, alertInfo: field.returnAlertComponent };
  const roundTripText = getText('ins_visa_protection_roundtrip_label');

  return (
    <View style={[styles.field, convertStringNumbersToObject(style)]}>
      <View style={styles.row}>
        <View style={styles.departure}>
          <DateInput
            {...shared}
            title={field.departureDateTitle}
            microcopy={microcopy}
            clearBorder={isCalendar}
            inputProps={{ variant, iconLeft: toSource(field.departureIconImageUrl) }}
            field={{ minDate: field.minDepartureDate, maxDate: field.maxDepartureDate }}
            value={departure}
            onChange={(day) => {
              const isOvertaken = homeward && toTime(homeward) < toTime(day);
              onChange?.(isRound ? [day, isOvertaken ? undefined : homeward] : [day]);
            }}
          />
        </View>
        <View style={styles.roundTrip}>
          <ZNKText variant="ui-tiny">{roundTripText}</ZNKText>
          <ZNKSwitch
            accessibilityLabel={roundTripText}
            disabled={!isEnabled}
            value={isRound}
            onChange={(isOn) =>
              onChange?.(isOn ? [departure, undefined] : departure ? [departure] : [])
            }
          />
        </View>
      </View>
      <ZNKLineDivider type="HORIZONTAL" variant="lightDivide" />
      {field.departureDateHelperText ? (
        <ZNKText variant="ui-small" style={styles.helper}>
          {field.departureDateHelperText}
        </ZNKText>
      ) : null}
      {isRound && (
        <DateInput
          {...shared}
          title={field.returnDateTitle}
          microcopy={field.returnDateHelperText}
          inputProps={{ variant, iconLeft: toSource(field.returnIconImageUrl) }}
          field={{ minDate: departure ?? field.minDepartureDate, maxDate: field.maxReturnDate }}
          value={homeward}
          onChange={(day) => onChange?.([departure, day])}
        />
      )}
    </View>
  );
}

/** A round trip needs both days, also where the question may stay open. */
const needsBoth = (dates?: TravelDates | null) =>
  isRoundTrip(dates) ? validators.required(dates?.every(Boolean)) : undefined;

/** When a trip begins and, of a round trip, when it ends. */
export function TravelDateField({ id, ...question }: FieldTypeProps<'TRAVEL_DATE'>) {
  const { departureDefaultValue: departure, returnDefaultValue: homeward } = question.field;
  const oneWay = departure && [departure];
  return (
    <Field
      {...question}
      name={id}
      component={TravelDateInput}
      defaultValue={homeward ? [departure, homeward] : oneWay}
      rules={question.isMandatory ? [validators.required, needsBoth] : needsBoth}
    />
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  field: { marginTop: spacing.s },
  row: { flexDirection: 'row', alignItems: 'center' },
  departure: { flex: 1 },
  roundTrip: { marginLeft: spacing.m, alignItems: 'center' },
  helper: { marginVertical: spacing.xxs },
});
