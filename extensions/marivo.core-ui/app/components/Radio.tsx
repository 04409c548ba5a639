/*
 * Draws a choice with a label and a group that decides which of its choices is marked. Neither
 * keeps state: the group compares each child's value with its own and hands the result down as
 * `selected` by cloning. A press goes through the group's `onChange` straight to the owner, and
 * the mark moves only when the owner passes a new value.
 */
import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import {
  connectStyle,
  Icon,
  resolveVariable,
  type Style,
  type StyleInput,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';

/**
 * Compared strictly in the group, so `true` and "true" are two different values.
 */
type Value = string | boolean;

interface RadioProps {
  value: Value;
  selected?: boolean;
  onPress: (value: Value) => void;
  /** The label beside the button. */
  children?: ReactNode;
  style: Style;
}

/**
 * A press on a choice that is already selected is reported as well; an owner that wants only
 * changes has to compare.
 */
const RadioView = ({ value, selected = false, onPress, children, style }: RadioProps) => (
  <Touchable
    styleName="sm-gutter"
    style={style.wrapper}
    accessibilityRole="radio"
    aria-checked={selected}
    onPress={() => onPress(value)}
  >
    <View styleName="horizontal v-center">
      <View styleName="sm-gutter-right" style={style.iconWrapper}>
        {/* A view of its own, or the holder's gutter would push the dot off the centre. */}
        <View>
          <Icon name="circle" {...style.iconThemeProps} />
          {selected ? (
            <View styleName="fill-parent h-center v-center">
              <Icon
                name="circle"
                style={style.selected?.icon}
                {...style.selected?.iconThemeProps}
              />
            </View>
          ) : null}
        </View>
      </View>
      {children}
    </View>
  </Touchable>
);

interface GroupProps {
  /** The value of the selected button. */
  value: Value;
  onChange: (value: Value) => void;
  horizontal?: boolean;
  /** `Radio` elements; empty entries are skipped. */
  children?: ReactNode;
}

/**
 * Partial, because a child may leave out what the group sets itself.
 */
type RadioElement = ReactElement<Partial<RadioProps> & { style?: StyleInput }>;

/**
 * Cloning replaces a child's own `selected` and `onPress`. Empty entries go before the index is
 * taken, so the last real choice is the one without a gap.
 */
function Group({ value, onChange, horizontal = false, children }: GroupProps) {
  const radios = Children.toArray(children).filter(isValidElement) as RadioElement[];
  // Nested under `wrapper`, since that is the part of the style that the touchable gets.
  const gap = { wrapper: { marginRight: resolveVariable('mediumGutter') } };
  return (
    <View
      accessibilityRole="radiogroup"
      styleName={horizontal ? 'horizontal v-center' : 'vertical'}
      style={horizontal && { flexWrap: 'wrap' }}
    >
      {radios.map((radio, index) =>
        cloneElement(radio, {
          selected: radio.props.value === value,
          onPress: onChange,
          style: index < radios.length - 1 ? gap : {},
        }),
      )}
    </View>
  );
}

/** One choice of several; `Radio.Group` keeps exactly one of them selected. */
export const Radio = Object.assign(connectStyle(ext('Radio'))(RadioView), { Group });
