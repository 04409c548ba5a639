/*
 * Asks for a date, a time or both: on iOS with a spinner inside the kit's own sheet, elsewhere
 * through Android's system dialogs. The dialogs are opened by an effect rather than drawn, so that
 * component renders nothing and answers through `onConfirm` or `onCancel`.
 */
import NativePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useRef } from 'react';
import { os } from '~/platform/device/system';
import { useIsInFront } from '../useIsInFront';
import { type DateTimePickerModalProps, DateTimePickerSheet } from './DateTimePickerSheet';

export const DateTimePickerModal = (props: DateTimePickerModalProps) =>
  os() === 'ios' ? <SpinnerPicker {...props} /> : <SystemDialog {...props} />;

const SpinnerPicker = ({ mode = 'date', ...props }: DateTimePickerModalProps) => (
  <DateTimePickerSheet
    {...props}
    renderPicker={(date, onChange) => (
      <NativePicker
        display="spinner"
        value={date}
        mode={mode}
        minimumDate={props.minimumDate ?? undefined}
        maximumDate={props.maximumDate ?? undefined}
        locale={props.locale}
        textColor={props.textColor}
        onValueChange={(_event, next) => onChange(next)}
      />
    )}
  />
);

/** Android's own dialogs; a date with a time takes two of them. */
function SystemDialog({ open, ...props }: DateTimePickerModalProps) {
  // A dialog outlives the render that opened it. Its answers go through this ref to reach the
  // newest callbacks, while new props don't open it again.
  const latest = useRef(props);
  latest.current = props;

  const isShown = useIsInFront() && open;

  useEffect(() => {
    if (!isShown) return;
    // Set before the cleanup closes the dialog, so that a dismissal caused by the closing isn't
    // reported as the user's cancel.
    let hasLeft = false;
    const { mode = 'date', date, ...own } = latest.current;
    const ask = (part: 'date' | 'time', value: Date, onChoice: (choice: Date) => void) =>
      DateTimePickerAndroid.open({
        mode: part,
        value,
        startOnYearSelection: own.startsWithYear,
        minimumDate: own.minimumDate ?? undefined,
        maximumDate: own.maximumDate ?? undefined,
        positiveButton: { label: own.confirmText },
        negativeButton: { label: own.cancelText },
        onValueChange: (_event, choice) => onChoice(choice),
        onDismiss: () => hasLeft || latest.current.onCancel(),
      });
    const confirm = (choice: Date) => latest.current.onConfirm(choice);

    // The chosen day becomes the starting value of the time dialog, and only the second choice is
    // confirmed. Dismissing either dialog cancels the whole.
    if (mode === 'datetime') ask('date', date, (day) => ask('time', day, confirm));
    else ask(mode, date, confirm);
    return () => {
      hasLeft = true;
      DateTimePickerAndroid.dismiss(mode === 'time' ? 'time' : 'date');
    };
  }, [isShown]);
  return null;
}
