import { type Ref, useContext, useState } from 'react';
import { TextInput as NativeInput, type TextInputProps as NativeInputProps } from 'react-native';
import {
  enlargeText,
  fitFontFace,
  growWithText,
  kitDefaults,
  type StyleConnection,
  type Themed,
  useResolvedStyle,
} from '../engine/kit';
import { TextLimit } from '../texts';
import { readLabel } from '../texts/readLabel';

export interface TextInputProps extends Themed<NativeInputProps> {
  ref?: Ref<NativeInput>;
}

const connection: StyleConnection = {
  styleName: 'trellik.ui.TextInput',
  propKeys: ['placeholderTextColor', 'selectionColor', 'underlineColorAndroid', 'errorBorderColor'],
  toNative: (style) => growWithText(fitFontFace(style)),
};

/** Android would begin in the middle of the field. */
const atTop = { textAlignVertical: 'top' } as const;

/** Phones put a blank behind an address that the keyboard has suggested. Nobody sees it. */
const withoutBlankAfterAddress = (text: string) => text.replace(/(\S@\S+)\s+$/, '$1');

/**
 * A line of text to fill in. The style's parts `withBorder` and `withoutBorder` are laid over it
 * while it has the focus and while it hasn't.
 */
export function TextInput({
  style,
  styleName,
  onFocus,
  onBlur,
  onChangeText,
  ...props
}: TextInputProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const [hasFocus, setHasFocus] = useState(false);
  const placeholder = readLabel(props.placeholder);
  // A label that repeats the test id is not for listening.
  const isForAutomation = placeholder && props.accessibilityLabel === props.testID;
  const { withBorder, withoutBorder, ...themed } = resolved.style;
  const limit = useContext(TextLimit);
  const size = {
    allowFontScaling: props.allowFontScaling ?? kitDefaults.allowFontScaling,
    maxFontSizeMultiplier: props.maxFontSizeMultiplier ?? limit,
  };
  return (
    <NativeInput
      placeholderTextColor={themed.placeholderTextColor}
      selectionColor={themed.selectionColor}
      underlineColorAndroid={themed.underlineColorAndroid}
      inputAccessoryViewButtonLabel={kitDefaults.getCloseKeyboardText?.()}
      {...props}
      placeholder={placeholder}
      // 0 is no limit: nobody could type. iPhones delete nothing from a text that is too long, as one
      // from the account may be.
      maxLength={props.maxLength ? Math.max(props.maxLength, props.value?.length ?? 0) : undefined}
      {...size}
      onChangeText={
        props.keyboardType === 'email-address'
          ? (text) => onChangeText?.(withoutBlankAfterAddress(text))
          : onChangeText
      }
      accessibilityLabel={isForAutomation ? placeholder : readLabel(props.accessibilityLabel)}
      onFocus={(event) => {
        setHasFocus(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setHasFocus(false);
        onBlur?.(event);
      }}
      style={[
        props.multiline && atTop,
        enlargeText(resolved.native, size),
        hasFocus ? withBorder : withoutBorder,
      ]}
    />
  );
}
