import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { View, type ViewProps } from 'react-native';
import { type StyleConnection, type Themed, useResolvedStyle } from '../engine/kit';
import { drawings } from './drawings';
import { glyphs } from './glyphs';

export interface IconProps extends Themed<ViewProps> {
  /** A name of the kit's icon set; an unknown one draws nothing. */
  name?: string | null;
  color?: string;
  /** The icon's size; the style's height or width stand in for it. */
  fontSize?: number;
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
}

/** Loaded at start, or the first icons would come after their texts. */
export const iconFont = MaterialIcons.font;

const connection: StyleConnection = {
  styleName: 'trellik.ui.Icon',
  propKeys: ['color', 'fontSize', 'fill', 'stroke', 'strokeWidth'],
};
const DEFAULT_SIZE = 24;

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/** A glyph of the kit's icon set, or a drawing registered under its name. */
export function Icon({
  style,
  styleName,
  name,
  color,
  fontSize,
  fill,
  stroke,
  strokeWidth,
  ...props
}: IconProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const themed = resolved.style;
  const Drawing = name && Object.hasOwn(drawings, name) ? drawings[name] : undefined;
  const glyph = name && Object.hasOwn(glyphs, name) ? glyphs[name] : undefined;
  if (!Drawing && !glyph) return null;

  const lengths = [fontSize, themed.fontSize, themed.height, themed.width];
  const size = lengths.find((length) => typeof length === 'number') ?? DEFAULT_SIZE;
  const iconColor = color ?? themed.color;
  return (
    <View aria-hidden={!props.accessibilityLabel} {...props} style={[centred, resolved.native]}>
      {Drawing ? (
        <Drawing
          width={size}
          height={size}
          color={iconColor}
          fill={fill ?? themed.fill}
          stroke={stroke ?? themed.stroke ?? iconColor}
          strokeWidth={strokeWidth ?? themed.strokeWidth}
        />
      ) : (
        <MaterialIcons name={glyph} size={size} color={iconColor} />
      )}
    </View>
  );
}
