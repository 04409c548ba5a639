/*
 * Draws the date picker in a browser, as an input element within the shared sheet. The sheet holds
 * the choice as a Date; toText writes it in the form that the input's type reads, and takeOver
 * merges changed text back into a Date.
 */
import { useStyle } from '../engine';
import { type DateTimePickerModalProps, DateTimePickerSheet } from './DateTimePickerSheet';

const inputTypes = { date: 'date', time: 'time', datetime: 'datetime-local' };

const twoDigits = (value: number) => String(value).padStart(2, '0');
/**
 * Local parts, not toISOString, whose UTC day can differ from the local one; months count from 0,
 * so 5 January 2024 gives 2024-01-05.
 */
const toDay = (date: Date) =>
  `${String(date.getFullYear()).padStart(4, '0')}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
const toTime = (date: Date) => `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;

const toText = {
  date: toDay,
  time: toTime,
  datetime: (date: Date) => `${toDay(date)}T${toTime(date)}`,
};

/** The date with the parts that the input's text names; the others stay. */
function takeOver(text: string, date: Date): Date {
  const [, year, month, day] = /(\d+)-(\d+)-(\d+)/.exec(text) ?? [];
  const [, hours, minutes] = /(\d+):(\d+)/.exec(text) ?? [];
  // A copy, since React skips the update when setChoice gets the same object.
  const next = new Date(date);
  // All three in one call: from 31 January, setting February alone would roll over into March. An
  // emptied input matches nothing and leaves the date as it was.
  if (year) next.setFullYear(Number(year), Number(month) - 1, Number(day));
  if (hours) next.setHours(Number(hours), Number(minutes));
  return next;
}

export function DateTimePickerModal({ mode = 'date', ...props }: DateTimePickerModalProps) {
  const { input } = useStyle('trellik.ui.DateTimePickerModal', props);
  const limit = (date?: Date | null) => (date ? toText[mode](date) : undefined);
  return (
    <DateTimePickerSheet
      {...props}
      renderPicker={(date, onChange) => (
        <input
          type={inputTypes[mode]}
          aria-label={props.label ?? props.confirmText}
          lang={props.locale}
          defaultValue={toText[mode](date)}
          min={limit(props.minimumDate)}
          max={limit(props.maximumDate)}
          onChange={(event) => onChange(takeOver(event.target.value, date))}
          style={{ ...input, ...(props.textColor && { color: props.textColor }) }}
        />
      )}
    />
  );
}
