import { type ComponentType, type Context, useState } from 'react';
import type { SingleDateProps } from './MonthCalendar';
import { type DateRange, pickRange } from './pickRange';

interface RangeProps {
  /** The range that the calendar opens with. */
  date: DateRange;
  onChange: (range: DateRange) => void;
}

type WithRangeProps<Props extends SingleDateProps> = Omit<Props, keyof SingleDateProps> &
  (SingleDateProps | RangeProps);

/** Lets a calendar for a single date pick a range too: whenever its `date` is a list. */
export function withRange<Props extends SingleDateProps>(
  SingleDateCalendar: ComponentType<Props>,
  EndDateContext: Context<Date | undefined>,
) {
  function RangeCalendar({ date, onChange, ...rest }: RangeProps) {
    const [[start, end], setRange] = useState<DateRange>(date);
    const pick = (day: Date) => {
      const range = pickRange([start, end], day);
      setRange(range);
      onChange(range);
    };
    return (
      <EndDateContext value={end}>
        <SingleDateCalendar {...(rest as Props)} date={start} onChange={pick} />
      </EndDateContext>
    );
  }

  return function Calendar(props: WithRangeProps<Props>) {
    return Array.isArray(props.date) ? (
      <RangeCalendar {...(props as RangeProps)} />
    ) : (
      <SingleDateCalendar {...(props as unknown as Props)} />
    );
  };
}
