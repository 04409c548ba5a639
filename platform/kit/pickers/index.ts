export { CategoryPicker, type CategoryPickerProps } from './CategoryPicker';
export { DateTimePickerModal } from './DateTimePickerModal';
export type { DateTimePickerModalProps } from './DateTimePickerSheet';
export { DropDownMenu, type DropDownMenuProps } from './DropDownMenu';
export { DropDownModal, type DropDownModalProps } from './DropDownModal';
export { RadioButtons, type RadioButtonsProps, type RadioOption } from './RadioButtons';
export { SearchField, type SearchFieldProps } from './SearchField';
