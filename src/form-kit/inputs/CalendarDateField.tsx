import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { R, ZNKButton } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { dateUtils } from '@/shared/dates/dateUtils';
import { ModalWithHeader } from '@/shared/modals/ModalWithHeader';
import { type AlertInfo, AlertInfoBox } from './AlertInfoBox';
import { BorderlessField } from './BorderlessField';
import { FieldRow, type FieldRowProps } from './FieldRow';
import { HolidayCalendar } from './HolidayCalendar';
import { PressableField, type TouchableProps } from './PressableField';
import type { ReadOnlyFieldProps } from './ReadOnlyField';

interface CalendarDateFieldProps extends FieldRowProps {
  /** Of the field, and the title of its calendar. */
  label: string;
  value?: Date | null;
  /** Gets the midnight, here, at which the submitted day begins. */
  onChange?: (date: Date) => void;
  error?: string;
  onOpen?: () => void;
  /** Called when the calendar is left without "Submit". */
  onClose?: () => void;
  /** Of the area that opens the calendar: `disabled` keeps it closed. */
  touchableProps?: TouchableProps;
  /** Of the input, where they win: `helper`, and `disabled`, which only greys it. */
  inputProps?: ReadOnlyFieldProps;
  /** Of the calendar: `minDate`, `maxDate`, `current`, how far it scrolls, and a box of text above it. */
  calendarProps?: Partial<ComponentProps<typeof HolidayCalendar>> & {
    alertInfo?: AlertInfo | null;
  };
  /** Leaves out the frame of the input. */
  clearBorder?: boolean;
}

const doNothing = () => {};

/**
 * A field whose date is picked in a calendar over the whole screen, where public holidays are marked. The root needs a
 * store, through which the holidays are asked for.
 *
 *     <Field name="departure" component={CalendarDateField} label={…} calendarProps={{ minDate: new Date() }} />
 */
export function CalendarDateField({
  label,
  value,
  onChange,
  error,
  onOpen = doNothing,
  onClose = doNothing,
  touchableProps,
  inputProps,
  calendarProps = {},
  clearBorder = false,
  ...row
}: CalendarDateFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  /** The months are heavy: they are drawn when the modal stands still. */
  const [isStanding, setIsStanding] = useState(false);
  /** The day that was pressed in the open calendar. */
  const [pressedDay, setPressedDay] = useState<Date>();

  const language = UserProviderModule.getLanguage();
  const { alertInfo, ...calendar } = calendarProps;

  const open = () => {
    setPressedDay(undefined);
    setIsOpen(true);
    onOpen();
  };
  const submit = () => {
    if (pressedDay) onChange?.(pressedDay);
    setIsOpen(false);
  };
  const leave = () => {
    setIsOpen(false);
    onClose();
  };

  return (
    <FieldRow {...row}>
      <PressableField
        label={label}
        error={error}
        {...inputProps}
        value={value ? dateUtils.formatDate(value, 'd MMMM yyyy', language) : ''}
        FieldLook={clearBorder ? BorderlessField : undefined}
        onPress={open}
        touchableProps={{ disabled: false, ...touchableProps }}
      />
      <ModalWithHeader
        isVisible={isOpen}
        title={label}
        themeColor={R.color.brandKarvelBlue}
        onCloseButtonPress={leave}
        onBackdropPress={leave}
        onModalShow={() => setIsStanding(true)}
        onModalHide={() => setIsStanding(false)}
      >
        {alertInfo && (
          <View style={styles.alert}>
            <AlertInfoBox {...alertInfo} />
          </View>
        )}
        <View style={styles.calendar}>
          <HolidayCalendar
            {...calendar}
            locale={language}
            show={isStanding}
            onDayPress={(day) => setPressedDay(dateUtils.parseToDate(day))}
          />
        </View>
        <View style={styles.footer}>
          <ZNKButton
            variant={ZNKButton.VARIANT.MAIN_CTA}
            smartKey="ins_general_button_submit"
            onPress={submit}
          />
        </View>
      </ModalWithHeader>
    </FieldRow>
  );
}

const { spacing } = R;

const styles = StyleSheet.create({
  alert: { margin: spacing.xs },
  calendar: { flex: 1 },
  footer: { padding: spacing.m, paddingBottom: spacing.m + ZNKUtil.getBottomInsetHeight() },
});
