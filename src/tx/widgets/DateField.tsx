import { DatePicker } from '@mui/x-date-pickers/DatePicker';
import { DateTimePicker } from '@mui/x-date-pickers/DateTimePicker';
import type { DateTime } from 'luxon';
import { useEffect, useState } from 'react';

type Props = {
  label: string;
  value: DateTime;
  /** Never called with half a date. */
  onChange: (date: DateTime) => void;
  /** Days that cannot be chosen. */
  disableFuture?: boolean;
  minDate?: DateTime;
  maxDate?: DateTime;
  format?: string;
};

const whole = (onChange: Props['onChange']) => (date: DateTime | null) => {
  if (date?.isValid) onChange(date);
};
const slotsFor = (label: string, width: number) => ({
  textField: { size: 'small' as const, sx: { width }, slotProps: { input: { 'aria-label': label } } },
  field: { shouldRespectLeadingZeros: true },
  openPickerButton: { size: 'small' as const, color: 'primary' as const },
  openPickerIcon: { fontSize: 'small' as const },
  toolbar: { hidden: true }, // on touch screens it would say the date a third time
});

/** A day. The time of day stays as it was. What is only looked at in the calendar does not count yet. */
export function DateField({ label, value, onChange, format = 'MMMM d', ...rest }: Props) {
  const [draft, setDraft] = useState<DateTime | null>(value);
  useEffect(() => setDraft(value), [value]);
  return (
    <DatePicker
      {...rest}
      value={draft}
      format={format}
      onChange={setDraft}
      onAccept={whole(onChange)}
      slotProps={slotsFor(label, 170)}
    />
  );
}

type RangeProps = {
  dateRange: readonly [DateTime, DateTime];
  onSelectStart: (date: DateTime) => void;
  onSelectEnd: (date: DateTime) => void;
  minDate: DateTime;
  /** What stands before each of them. */
  from?: string;
  to?: string;
};
/** Two days, none of them still to come. */
export function DateRangeFields({ dateRange, onSelectStart, onSelectEnd, minDate, from, to }: RangeProps) {
  const [start, end] = dateRange;
  return (
    <>
      {from}
      <DateField disableFuture label="From" value={start} minDate={minDate} onChange={onSelectStart} />
      {to ?? 'to'}
      <DateField disableFuture label="To" value={end} minDate={minDate} onChange={onSelectEnd} />
    </>
  );
}

/** A day and a time. */
export const DateTimeField = ({ label, onChange, format = 'MMM d, h:mm a', ...rest }: Props) => (
  <DateTimePicker
    ampm
    {...rest}
    format={format}
    onChange={whole(onChange)}
    slotProps={slotsFor(label, 200)}
  />
);
