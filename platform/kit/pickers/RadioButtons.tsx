import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { View } from '../containers';
import { drawInside, type KitProps, type StyleInput, useResolvedStyle } from '../engine/kit';
import { Text, Touchable } from '../texts';
import { usesNativeDriver } from '../usesNativeDriver';
import { hasSameContent } from './options';

export interface RadioOption<Value> {
  label: string;
  value: Value;
}

export interface RadioButtonsProps<Value> extends Omit<KitProps, 'children'> {
  options: readonly RadioOption<Value>[];
  /** Records count as equal when they hold the same; without a match no option is chosen. */
  selectedValue?: unknown;
  /** Also called for the option that is chosen already. */
  onSelect?: (value: Value, option: RadioOption<Value>) => void;
  innerColor?: string;
  outerColor?: string;
  /** Of the dot; the ring is five points larger. */
  size?: number;
  labelStyle?: StyleInput;
  /** Side by side, going on in the next line. */
  horizontal?: boolean;
  animated?: boolean;
  /** What is chosen here, for members who don't see the page. */
  accessibilityLabel?: string;
}

const connection = { styleName: 'trellik.ui.RadioButtons' };

/** A choice of one among a few, all of them in sight. */
export function RadioButtons<Value>({
  options,
  selectedValue,
  onSelect,
  labelStyle,
  horizontal = false,
  animated = true,
  accessibilityLabel,
  style,
  styleName,
  testID,
  ...own
}: RadioButtonsProps<Value>) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const { item, label, horizontalGroup, innerColor, outerColor, size, ...group } = resolved.style;
  const dot = {
    innerColor: own.innerColor ?? innerColor,
    outerColor: own.outerColor ?? outerColor,
    size: own.size ?? size,
    animated,
  };
  return drawInside(
    resolved,
    <View
      accessibilityRole="radiogroup"
      accessibilityLabel={accessibilityLabel}
      style={horizontal ? [group, horizontalGroup] : group}
      testID={testID}
    >
      {options.map((option) => {
        const isChosen = hasSameContent(option.value, selectedValue);
        return (
          <Touchable
            key={option.label}
            accessibilityRole="radio"
            aria-checked={isChosen}
            onPress={() => onSelect?.(option.value, option)}
            style={item}
          >
            <RadioDot {...dot} isChosen={isChosen} />
            <Text style={[label, labelStyle]}>{option.label}</Text>
          </Touchable>
        );
      })}
    </View>,
  );
}

interface RadioDotProps {
  innerColor: string;
  outerColor: string;
  size: number;
  animated: boolean;
  isChosen: boolean;
}

function RadioDot({ innerColor, outerColor, size, animated, isChosen }: RadioDotProps) {
  const [scale] = useState(() => new Animated.Value(isChosen ? 1 : 0));
  useEffect(() => {
    const movement = Animated.timing(scale, {
      toValue: isChosen ? 1 : 0,
      duration: animated ? 150 : 0,
      useNativeDriver: usesNativeDriver,
    });
    movement.start();
    return () => movement.stop();
  }, [animated, isChosen, scale]);

  const round = (diameter: number) => ({
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
  });
  return (
    <View
      styleName="center"
      style={{ ...round(size + 5), borderWidth: 1, borderColor: outerColor }}
    >
      <Animated.View
        style={{ ...round(size), backgroundColor: innerColor, transform: [{ scale }] }}
      />
    </View>
  );
}
