/*
 * Draws a controlled number input whose whole surface, including the currency symbol, leads to the
 * keyboard. Typed text passes through accept, which refuses or cleans it and hands it to the
 * owner; the input changes only when the owner passes the new amount back. No copy of the amount
 * is kept here.
 */
import { type ReactNode, useRef } from 'react';
import type { TextInput as NativeTextInput } from 'react-native';
import { connectStyle, type Style, Text, TextInput, Touchable, View } from '~/platform/kit';
import { ext } from '../const';
import {
  sanitizeByCurrencyFormat,
  sanitizeByIntegerFormat,
} from '../services/format/sanitizeAmount';

export interface AmountPickerProps {
  amount: string;
  /** Gets the cleaned text. */
  onChangeAmount: (amount: string) => void;
  mode?: 'integer' | 'currency';
  decimalDelimiter?: string;
  /** Stands before an amount of money. */
  currencySymbol?: string;
  placeholder?: string;
  /** A longer text is refused as it was typed. */
  maxLength?: number;
  prefixComponent?: ReactNode;
  suffixComponent?: ReactNode;
  accessibilityLabel?: string;
  testID?: string;
}

function AmountPickerView({
  amount,
  onChangeAmount,
  mode = 'integer',
  decimalDelimiter = ',',
  currencySymbol = '',
  placeholder = '0',
  maxLength = 6,
  prefixComponent,
  suffixComponent,
  style,
  ...inputProps
}: AmountPickerProps & { style: Style }) {
  const input = useRef<NativeTextInput>(null);
  const focus = () => input.current?.focus();
  const isCurrency = mode === 'currency';

  // Cleaning happens before the owner hears of the text, so the owner never receives raw input
  // from here.
  const accept = (typed: string) => {
    // The length is that of the raw text, delimiter included. With the default of 6, "123,45" is
    // accepted and "1234,56" with its seven characters is dropped whole, leaving the former amount
    // in place.
    if (typed.length > maxLength) return;
    onChangeAmount(
      isCurrency
        ? sanitizeByCurrencyFormat(typed, decimalDelimiter)
        : sanitizeByIntegerFormat(typed),
    );
  };
  // The outer touchable is not an accessibility element itself, as it would otherwise hide the
  // input inside it from screen readers.
  return (
    <Touchable activeOpacity={1} accessible={false} onPress={focus} style={style.container}>
      {prefixComponent}
      <View style={style.inputWrapper}>
        {isCurrency && currencySymbol ? (
          <Text
            styleName="bold-font"
            style={style.inputCurrencySymbol}
            accessibilityRole="none"
            onPress={focus}
          >
            {currencySymbol}
          </Text>
        ) : null}
        <TextInput
          {...inputProps}
          ref={input}
          value={amount}
          onChangeText={accept}
          keyboardType="numeric"
          returnKeyType="done"
          placeholder={placeholder}
          placeholderTextColor={style.inputPlaceholderColor}
          style={style.input}
        />
      </View>
      {suffixComponent ? <View style={style.suffixComponentWrapper}>{suffixComponent}</View> : null}
    </Touchable>
  );
}

/** A large input for a number of points or an amount of money. */
export const AmountPicker = connectStyle(ext('AmountPicker'))(AmountPickerView);
