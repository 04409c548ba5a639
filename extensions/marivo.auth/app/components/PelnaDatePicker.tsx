import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { useState } from 'react';
import { getDateFormat } from '~/extensions/marivo.pelnova/app/services/format/dateFormat';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Keyboard } from '~/platform/device/system';
import {
  connectStyle,
  DateTimePickerModal,
  getTestProps,
  growWithText,
  type Style,
  Text,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';

dayjs.extend(customParseFormat);

export interface PelnaDatePickerProps {
  /** In `format`; nothing while no date is chosen. */
  date?: string | null;
  onDateChange: (text: string, date: Date) => void;
  placeholder: string;
  mode?: 'date' | 'time' | 'datetime';
  /** Of `date`, the limits and the text handed back; the app's date format by default. */
  format?: string;
  minDate?: string | Date;
  maxDate?: string | Date;
  /** Lies years back: while none is chosen, Android asks for the year first. */
  isBirthday?: boolean;
  testID?: string;
}

type Settings = Required<Pick<PelnaDatePickerProps, 'mode' | 'format'>> &
  Pick<PelnaDatePickerProps, 'minDate' | 'maxDate'>;

function readDate(value: string | Date | undefined, { mode, format }: Settings): Dayjs {
  const given = typeof value === 'string' ? dayjs(value, format, true) : dayjs(value);
  const date = given.isValid() ? given : dayjs();
  // At noon no time zone moves the day.
  return mode === 'date' ? date.hour(12) : date;
}

/** Where the picker starts: the date, or else the day nearest to today that can be chosen. */
export function getStartDate(date: string | null | undefined, settings: Settings): Dayjs {
  if (date) return readDate(date, settings);
  const today = readDate(undefined, settings);
  const earliest = settings.minDate && readDate(settings.minDate, settings);
  const latest = settings.maxDate && readDate(settings.maxDate, settings);
  if (earliest && today.isBefore(earliest)) return earliest;
  return latest && today.isAfter(latest) ? latest : today;
}

function PelnaDatePickerView({
  date,
  onDateChange,
  placeholder,
  mode = 'date',
  format = getDateFormat().date,
  minDate,
  maxDate,
  isBirthday = false,
  testID,
  style,
}: PelnaDatePickerProps & { style: Style }) {
  const [isOpen, setIsOpen] = useState(false);
  const settings = { mode, format, minDate, maxDate };
  const start = getStartDate(date, settings);
  const text = start.format(format);
  const showsPlaceholder = !date && Boolean(placeholder);

  return (
    <>
      <Touchable
        accessibilityRole="button"
        style={style.dateTouchBody}
        onPress={() => {
          Keyboard.dismiss();
          setIsOpen(true);
        }}
        {...(testID && getTestProps(testID))}
        accessibilityLabel={
          showsPlaceholder ? placeholder : [placeholder, text].filter(Boolean).join(': ')
        }
      >
        <View style={growWithText(style.dateInput)}>
          <Text style={showsPlaceholder ? style.placeholderText : style.dateText}>
            {showsPlaceholder ? placeholder : text}
          </Text>
        </View>
      </Touchable>
      <DateTimePickerModal
        open={isOpen}
        date={start.toDate()}
        mode={mode}
        startsWithYear={isBirthday && !date}
        minimumDate={minDate ? readDate(minDate, settings).toDate() : null}
        maximumDate={maxDate ? readDate(maxDate, settings).toDate() : null}
        locale={dayjs.locale()}
        label={placeholder}
        confirmText={I18n.t(ext('pelnaDatePicker.confirmButtonText'))}
        cancelText={I18n.t(ext('pelnaDatePicker.cancelButtonText'))}
        textColor={style.dateText?.color}
        onConfirm={(chosen) => {
          setIsOpen(false);
          onDateChange(dayjs(chosen).format(format), chosen);
        }}
        onCancel={() => setIsOpen(false)}
      />
    </>
  );
}

/** A date that the member chooses in the phone's picker. Its owner keeps what is chosen. */
export const PelnaDatePicker = connectStyle(ext('PelnaDatePicker'))(PelnaDatePickerView);
