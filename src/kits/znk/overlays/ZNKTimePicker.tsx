import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { ClockIcon } from '@/kits/common/pictures/ClockIcon';
import { isWeb } from '@/platform/operatingSystem';
import type { ZNKInputFieldProps } from '../controls/ZNKInputField';
import { withSmartKey } from '../support/smartKeys';
import { ZNKDateUtil } from '../support/ZNKDateUtil';
import { ZNKTimeUtil } from '../support/ZNKTimeUtil';
import { PickerField, trayFieldAccess, validDate } from './PickerField';
import { type TimeChange, TimeSpinnerContent } from './TimeSpinnerContent';
import { ZNKTray } from './ZNKTray';

export interface ZNKTimePickerProps extends ZNKInputFieldProps {
  time?: Date;
  onSelect?: (time: Date) => void;
  /** How the field shows the time. */
  formatString?: string;
  locale?: string;
  title?: string;
  subtitle?: string;
  primaryButtonText?: string;
  secondaryButtonText?: string;
  hourLabel?: string;
  minuteLabel?: string;
}

const numbersBelow = (count: number) =>
  Array.from({ length: count }, (_, value) => ({ value, label: ZNKTimeUtil.padNumber(value) }));

const options = { hours: numbersBelow(24), minutes: numbersBelow(60) };

/** Remembers what its owner gave, so that another time is known from the same one drawn again. */
const startFrom = (given?: number) => ({
  given,
  date: given === undefined ? new Date() : new Date(given),
});

const timeOf = (date: Date) => ({ hour: date.getHours(), minute: date.getMinutes() });

/** A field that lets a time of day be chosen on two wheels. */
function TimePicker({
  time,
  onSelect,
  formatString = 'p',
  locale = 'en',
  title = 'Select time',
  subtitle,
  primaryButtonText = 'Done',
  secondaryButtonText = 'Cancel',
  hourLabel,
  minuteLabel,
  testID,
  ...field
}: ZNKTimePickerProps) {
  const given = validDate(time)?.getTime();
  const [start, setStart] = useState(() => startFrom(given));
  const [chosen, setChosen] = useState(() => timeOf(start.date));
  if (given !== start.given) {
    const newStart = startFrom(given);
    setStart(newStart);
    setChosen(timeOf(newStart.date));
  }

  const handleDone = () => {
    const now = new Date();
    now.setHours(chosen.hour, chosen.minute);
    onSelect?.(now);
  };

  const shownField = {
    value: ZNKDateUtil.dateToString(start.date, formatString, { locale }),
    ...field,
  };
  return (
    <ZNKTray
      component={TimeSpinnerContent}
      options={options}
      value={chosen}
      hourLabel={hourLabel}
      minuteLabel={minuteLabel}
      title={title}
      subtitle={subtitle}
      primaryButtonText={primaryButtonText}
      secondaryButtonText={secondaryButtonText}
      disabled={field.disabled}
      isSwipeEnabled={false}
      withCloseButton
      onTrayOpen={Keyboard.dismiss}
      onChange={({ type, value }: TimeChange) =>
        setChosen((current) => ({ ...current, [type]: value }))
      }
      onPrimaryButtonPress={handleDone}
    >
      {/* In a browser the tray's own opener is the button. */}
      <View testID={testID} {...(!isWeb() && trayFieldAccess(shownField))}>
        <PickerField Icon={ClockIcon} {...shownField} />
      </View>
    </ZNKTray>
  );
}

export const ZNKTimePicker = withSmartKey(TimePicker);
