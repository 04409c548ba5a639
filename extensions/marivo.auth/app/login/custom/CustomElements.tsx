/*
 * Draws the simple parts of a backend-defined login screen, from input fields to section headers.
 * The components keep no state: values and callbacks come in as props, and the rest is read from
 * the one component entry. Texts and images without content draw nothing, while a divider without
 * text becomes a plain line.
 */
import { getFontStyles } from '~/extensions/marivo.core-ui/app/styles/getFontStyles';
import {
  Caption,
  Divider,
  getTestProps,
  Image,
  type Style,
  Text,
  TextInput,
  Touchable,
  View,
} from '~/platform/kit';
import { PelnaDatePicker } from '../../components/PelnaDatePicker';
import type { CustomComponent } from './types';

interface ElementProps {
  component: CustomComponent;
}

interface InputProps extends ElementProps {
  value: string;
  onChange: (value: string) => void;
  style: Style;
}

/** The theme knows its fonts by family and weight. */
const withThemeFont = (style: Style = {}): Style => ({
  ...style,
  ...getFontStyles(style.fontFamily, style.fontWeight, style.fontStyle),
});

/**
 * Whitespace is removed from what is typed before onChange sees it, so "12 34" is stored as
 * "1234". The secure flag is compared as a string because the backend may send true or "true".
 */
export const CustomInput = ({ component, value, onChange, style }: InputProps) => (
  <TextInput
    {...style.textInputStyle}
    autoCorrect={false}
    returnKeyType="done"
    autoCapitalize={component['auto-capitalize'] ?? 'sentences'}
    keyboardType={component['keyboard-type']}
    secureTextEntry={String(component['secure-text-entry']) === 'true'}
    placeholder={component.placeholder ?? ''}
    value={value}
    onChangeText={(text) => onChange(text.replace(/\s/g, ''))}
    style={[component.materialDesign && style.materialTextInput, component.style]}
    {...(component.testID && getTestProps(component.testID))}
  />
);

/**
 * component.value is the name of the field here, not its content; the content comes in as `value`.
 */
export const CustomDateInput = ({ component, value, onChange }: Omit<InputProps, 'style'>) => (
  <PelnaDatePicker
    isBirthday={component.value === 'birthday'}
    date={value}
    onDateChange={onChange}
    placeholder={component.placeholder ?? ''}
    style={{
      dateTouchBody: component.dateTouchBodyStyle,
      dateInput: component.dateInputStyle,
      placeholderText: component.placeholderTextStyle,
    }}
    testID={component.testID}
  />
);

/**
 * The style is set after the spread props, so the version with the theme's font replaces the raw
 * one.
 */
export const CustomText = ({ component: { value, props } }: ElementProps) =>
  value ? (
    <Text {...props} style={withThemeFont(props?.style)}>
      {value}
    </Text>
  ) : null;

/**
 * The image is centred unless the entry's own style sets another alignSelf.
 */
export const CustomImage = ({ component: { image_url: uri, props } }: ElementProps) =>
  uri ? (
    <Image source={{ uri }} {...props} style={{ alignSelf: 'center', ...props?.style }} />
  ) : null;

export const CustomLink = ({
  component: { text },
  onPress,
}: ElementProps & { onPress: () => void }) => (
  <Touchable accessibilityRole="link" styleName="md-gutter-vertical" onPress={onPress}>
    <Caption styleName="h-center">{text}</Caption>
  </Touchable>
);

/**
 * With a text, the same line is drawn on both sides of it, and the flexible boxes share the
 * remaining width.
 */
export function CustomDivider({ component: { text, textStyle, dividerStyle } }: ElementProps) {
  const line = <Divider styleName="line" style={dividerStyle} />;
  if (!text) return line;
  return (
    <View styleName="horizontal v-center md-gutter">
      <View styleName="flexible">{line}</View>
      <Text styleName="md-gutter-horizontal" style={withThemeFont(textStyle)}>
        {text}
      </Text>
      <View styleName="flexible">{line}</View>
    </View>
  );
}

export const CustomGutter = ({ component: { height = 0 } }: ElementProps) => (
  <View style={{ height }} />
);

export const CustomSectionHeader = ({ component: { text } }: ElementProps) => (
  <Divider styleName="section-header">
    <Caption>{text}</Caption>
  </Divider>
);
