import { passThrough } from '../passThrough';

export const TextInput = passThrough();
export const FormGroup = passThrough();
export const Switch = passThrough();
export const CheckBox = passThrough();
export const KeyboardAwareScrollView = passThrough();
