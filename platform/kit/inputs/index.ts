export { CheckBox, type CheckBoxProps } from './CheckBox';
export { FormGroup } from './FormGroup';
export {
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewProps,
} from './KeyboardAwareScrollView';
export { Switch, type SwitchProps } from './Switch';
export { TextInput, type TextInputProps } from './TextInput';
