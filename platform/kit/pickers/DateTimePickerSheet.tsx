import { type ReactElement, useState } from 'react';
import { View } from '../containers';
import { hasLargeText, type StyleInput, useStyle } from '../engine';
import { ModalLayer } from '../feedback';
import { Button, Text } from '../texts';

export interface DateTimePickerModalProps {
  open: boolean;
  /** Where the picker starts. */
  date: Date;
  mode?: 'date' | 'time' | 'datetime';
  /** Android's calendar asks for the year first; there every month is a page. */
  startsWithYear?: boolean;
  minimumDate?: Date | null;
  maximumDate?: Date | null;
  locale?: string;
  confirmText: string;
  cancelText: string;
  textColor?: string;
  /** What the date is for, read out when the picker opens. */
  label?: string;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
  style?: StyleInput;
  testID?: string;
}

interface SheetProps extends DateTimePickerModalProps {
  renderPicker: (date: Date, onChange: (date: Date) => void) => ReactElement;
}

function keepWithin(date: Date, earliest?: Date | null, latest?: Date | null): Date {
  if (earliest && date < earliest) return earliest;
  return latest && date > latest ? latest : date;
}

/** A picker that shows its choice as it is made, above the buttons that take or drop it. */
export function DateTimePickerSheet({ open, onCancel, ...props }: SheetProps) {
  const style = useStyle('trellik.ui.DateTimePickerModal', props);
  return (
    <ModalLayer
      isVisible={open}
      onBackButtonPress={onCancel}
      onBackdropPress={onCancel}
      accessibilityLabel={props.label}
      style={style.layer}
    >
      <Choice {...props} onCancel={onCancel} sheetStyle={style.sheet} />
    </ModalLayer>
  );
}

type ChoiceProps = Omit<SheetProps, 'open'> & { sheetStyle: StyleInput };

// Mounted with every opening, so that a dropped choice is forgotten.
function Choice({ date, renderPicker, onConfirm, onCancel, sheetStyle, ...props }: ChoiceProps) {
  const [choice, setChoice] = useState(date);
  const confirm = () => onConfirm(keepWithin(choice, props.minimumDate, props.maximumDate));
  return (
    <View style={sheetStyle} testID={props.testID}>
      {renderPicker(choice, setChoice)}
      <View styleName={hasLargeText() ? 'md-gutter-top' : 'horizontal h-end md-gutter-top'}>
        <Button styleName="clear" onPress={onCancel}>
          <Text>{props.cancelText}</Text>
        </Button>
        <Button onPress={confirm}>
          <Text>{props.confirmText}</Text>
        </Button>
      </View>
    </View>
  );
}
