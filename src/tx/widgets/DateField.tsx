import { DatePicker } from '@mui/x-date-pickers/DatePicker';
import { DateTimePicker } from '@mui/x-date-pickers/DateTimePicker';
import { DateTime } from 'luxon';
import { type MouseEvent, type TouchEvent, useEffect, useRef, useState } from 'react';
import { isRestOfDoubleClick } from '../../app/presses';

type Props = {
  label: string;
  value: DateTime;
  onChange: (date: DateTime) => void;
  /** Days that cannot be chosen. */
  disableFuture?: boolean;
  minDate?: DateTime;
  maxDate?: DateTime;
  format?: string;
};

/** The second half of a double click would close the calendar again. */
const stopRest = (event: MouseEvent) => isRestOfDoubleClick(event) && event.stopPropagation();
/** A finger closes the calendar as it touches the page: here its click decides, as the mouse's does. */
const stopTouch = (event: TouchEvent) => event.stopPropagation();

const slotsFor = (label: string, width: number) => ({
  textField: { size: 'small' as const, sx: { width }, slotProps: { input: { 'aria-label': label } } },
  field: { shouldRespectLeadingZeros: true },
  openPickerButton: {
    size: 'small' as const,
    color: 'primary' as const,
    onClickCapture: stopRest,
    onTouchStart: stopTouch,
  },
  openPickerIcon: { fontSize: 'small' as const },
  toolbar: { hidden: true }, // on touch screens it would say the date a third time
});

/**
 * A day that can be chosen; the time of day stays as it was. What is picked counts when the calendar closes, and what is
 * typed on Enter or when the field is left: on the way to the 28th it was the 2nd.
 */
export function DateField({ label, value, onChange, format = 'MMMM d, yyyy', ...rest }: Props) {
  const [draft, setDraft] = useState<DateTime | null>(value);
  const allowed = useRef<DateTime>(undefined);
  useEffect(() => setDraft(value), [value]);

  function settle() {
    if (allowed.current) onChange(allowed.current);
    else setDraft(value);
    allowed.current = undefined;
  }
  const { field, ...slots } = slotsFor(label, 190);
  return (
    <DatePicker
      {...rest}
      value={draft}
      format={format}
      onChange={(date, { validationError }) => {
        setDraft(date);
        allowed.current = date && !validationError ? date : undefined;
      }}
      onClose={settle}
      slotProps={{
        ...slots,
        field: { ...field, onBlur: settle, onKeyDown: ({ key }) => key === 'Enter' && settle() },
      }}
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
  const earliest = DateTime.min(minDate, start); // a page may begin with weeks of the last school year
  return (
    <>
      {from}
      <DateField disableFuture label="From" value={start} minDate={earliest} onChange={onSelectStart} />
      {to ?? 'to'}
      <DateField disableFuture label="To" value={end} minDate={earliest} onChange={onSelectEnd} />
    </>
  );
}

/**
 * A calendar in a dialog. It is there a moment before it finds its place, and until then would lie at the top of the page
 * behind: whatever looks for it there scrolls the page, and the day moves away from under the pointer.
 * On a low screen it covers its field: nothing scrolls there, and its last weeks and OK would stay below the edge.
 */
const inDialog = {
  popper: {
    popperOptions: {
      strategy: 'fixed' as const,
      modifiers: [{ name: 'preventOverflow', options: { altAxis: true } }],
    },
  },
};

/** A day and a time, for a form that judges them: it hears of half a date, too, as an invalid one. */
export const DateTimeField = ({
  label,
  onChange,
  format = 'MMM d, yyyy, h:mm a',
  ...rest
}: Props & { autoFocus?: boolean }) => (
  <DateTimePicker
    ampm
    {...rest}
    format={format}
    onChange={(date) => onChange(date ?? DateTime.invalid('empty'))}
    slotProps={{ ...slotsFor(label, 216), ...inDialog }}
  />
);
