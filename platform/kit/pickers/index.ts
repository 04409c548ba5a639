import { passThrough } from '../passThrough';

export const DropDownMenu = passThrough();
export const DropDownModal = passThrough();
export const RadioButtons = passThrough();
export const SearchField = passThrough();
export const CategoryPicker = passThrough();
export const DateTimePickerModal = passThrough();
