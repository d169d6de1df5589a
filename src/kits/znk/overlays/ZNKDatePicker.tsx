import { useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { CalendarIcon } from '@/kits/common/pictures/CalendarIcon';
import { ClockIcon } from '@/kits/common/pictures/ClockIcon';
import {
  type DateTimeDialogOptions,
  DateTimeSpinner,
  openDateTimeDialog,
} from '@/platform/dateTimePicker';
import { type OperatingSystem, operatingSystem } from '@/platform/operatingSystem';
import type { ZNKInputFieldProps } from '../controls/ZNKInputField';
import { ZNKText } from '../controls/ZNKText';
import { ZNKTouchableWrapper } from '../controls/ZNKTouchableWrapper';
import { withSmartKey } from '../support/smartKeys';
import { ZNKDateUtil } from '../support/ZNKDateUtil';
import { R } from '../theme/R';
import { useTheme } from '../theme/ThemeContext';
import { PickerField, pickerFieldAccess, validDate } from './PickerField';
import { ZNKModal } from './ZNKModal';

const { dateToString, isAfter, isBefore } = ZNKDateUtil;

export interface ZNKDatePickerProps extends ZNKInputFieldProps {
  date?: Date;
  onSelect?: (date: Date) => void;
  /** For both, Android asks for the day and then for the time. */
  mode?: 'date' | 'time' | 'datetime';
  /** How the field shows the date. */
  formatString?: string;
  locale?: string;
  minDate?: Date;
  maxDate?: Date;
  androidMode?: DateTimeDialogOptions['display'];
  /** Android's clock. That of an iPhone follows the locale. */
  is24Hour?: boolean;
  iosCancelText?: string;
  iosDoneText?: string;
}

/** A field that lets a date or a time be picked in the way of the phone. */
function DatePicker({
  date: givenDate,
  onSelect,
  mode = 'date',
  formatString = mode === 'time' ? 'p' : 'd MMMM yyyy',
  locale = 'en',
  minDate,
  maxDate: givenMaxDate,
  androidMode = 'spinner',
  is24Hour,
  iosCancelText = 'Cancel',
  iosDoneText = 'Done',
  testID,
  ...field
}: ZNKDatePickerProps) {
  const theme = useTheme();
  const date = validDate(givenDate);
  // The phones' pickers throw for a range that ends before it begins. Such an end limits nothing.
  const isEndless = minDate && givenMaxDate && isBefore(givenMaxDate, minDate);
  const maxDate = isEndless ? undefined : givenMaxDate;
  const withinRange = (wanted: Date) => {
    if (minDate && isBefore(wanted, minDate)) return minDate;
    return maxDate && isAfter(wanted, maxDate) ? maxDate : wanted;
  };
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const isDone = useRef(false);
  const [pending, setPending] = useState(() => date ?? new Date());
  const range = { minimumDate: minDate, maximumDate: maxDate };

  const openDialog = (
    dialogMode: DateTimeDialogOptions['mode'],
    value: Date,
    onPick: (date: Date) => void,
  ) =>
    openDateTimeDialog({
      ...range,
      mode: dialogMode,
      value,
      display: androidMode,
      is24Hour,
      onPick,
    });

  const openers: Record<OperatingSystem, () => void> = {
    android: () => {
      const start = date ?? new Date();
      const select = (picked: Date) => onSelect?.(picked);
      if (mode === 'datetime') openDialog('date', start, (day) => openDialog('time', day, select));
      else openDialog(mode, start, select);
    },
    ios: () => {
      isDone.current = false;
      // The wheels show no other day than one of the range, and tell nothing until they are turned.
      setPending(withinRange(date ?? pending));
      setIsSheetOpen(true);
    },
    web: () => console.warn('Date picker for current Platform is not supported yet'),
  };
  const handlePress = () => {
    Keyboard.dismiss();
    openers[operatingSystem()]();
  };

  const close = () => setIsSheetOpen(false);
  const handleDone = () => {
    isDone.current = true;
    onSelect?.(pending);
    close();
  };
  const handlePick = (picked: Date) => {
    setPending(picked);
    // A wheel that still turned at "Done" tells where it rests while the sheet leaves.
    if (isDone.current) onSelect?.(picked);
  };

  const shownField = { value: date && dateToString(date, formatString, { locale }), ...field };
  return (
    <>
      <Pressable
        {...pickerFieldAccess(shownField)}
        testID={testID}
        disabled={field.disabled}
        onPress={handlePress}
      >
        <PickerField Icon={mode === 'time' ? ClockIcon : CalendarIcon} {...shownField} />
      </Pressable>
      <ZNKModal
        isVisible={isSheetOpen}
        accessibilityLabel={field.label}
        onBackButtonPress={close}
        onBackdropPress={close}
        style={styles.sheet}
      >
        <Pressable accessible={false} tabIndex={-1} style={styles.aside} onPress={close} />
        <View
          style={[
            styles.header,
            { backgroundColor: theme.lightNeutral, borderColor: theme.lightNeutral },
          ]}
        >
          <ZNKTouchableWrapper onPress={close}>
            <ZNKText style={{ color: theme.darkPrimary }}>{iosCancelText}</ZNKText>
          </ZNKTouchableWrapper>
          <ZNKTouchableWrapper onPress={handleDone}>
            <ZNKText style={[R.typography.weightBold, { color: theme.darkPrimary }]}>
              {iosDoneText}
            </ZNKText>
          </ZNKTouchableWrapper>
        </View>
        <View style={[styles.wheels, { backgroundColor: theme.lightSecondary }]}>
          <DateTimeSpinner
            {...range}
            mode={mode}
            value={pending}
            locale={locale}
            textColor={theme.darkPrimary}
            onPick={handlePick}
          />
        </View>
      </ZNKModal>
    </>
  );
}

export const ZNKDatePicker = withSmartKey(DatePicker);

const styles = StyleSheet.create({
  sheet: { flex: 1, margin: 0 },
  aside: { flex: 1 },
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: R.spacing.m,
    borderTopWidth: R.border.width.thick,
  },
  /** An iPhone's wheels are no wider than they need to be. */
  wheels: { alignItems: 'center' },
});
