/*
 * Draws a few icons as vectors and holds them in one table, keyed by the name under which they are
 * asked for. The built-in ones take size and color from their props and are entered at load.
 * `registerIcons` writes into the same object, so what it adds holds for the whole app.
 */
import type { ComponentType } from 'react';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

export interface IconDrawingProps {
  width: number;
  height: number;
  color?: string;
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
}

export type IconDrawing = ComponentType<IconDrawingProps>;

/**
 * The root has no fill, so the dot needs one of its own. It inherits the stroke as well, whose
 * outer half adds 1 to the radius: 0.5 is seen as 1.5.
 */
const Instagram = ({ width, height, color }: IconDrawingProps) => (
  <Svg width={width} height={height} viewBox="0 0 24 24" fill="none" stroke={color} strokeWidth={2}>
    <Rect x={3} y={3} width={18} height={18} rx={5} />
    <Circle cx={12} cy={12} r={4} />
    <Circle cx={16.75} cy={7.25} r={0.5} fill={color} />
  </Svg>
);

const Linkedin = ({ width, height, color }: IconDrawingProps) => (
  <Svg width={width} height={height} viewBox="0 0 24 24" fill="none" stroke={color} strokeWidth={2}>
    <Rect x={3} y={3} width={18} height={18} rx={2} />
    <Path d="M8 11v6M12 17v-6M12 13.5c0-1.5 1-2.5 2.3-2.5s2.2 1 2.2 2.5V17" />
    <Circle cx={8} cy={7.75} r={0.4} fill={color} />
  </Svg>
);

/**
 * One filled shape without strokes, so `color` goes to the fill here.
 */
const Tweet = ({ width, height, color }: IconDrawingProps) => (
  <Svg width={width} height={height} viewBox="0 0 24 24" fill={color}>
    <Path d="M3 18.2c2.3.2 4.3-.4 6-1.7-1.9-.1-3.3-1.2-3.9-2.9.6.1 1.2.1 1.8-.1-2-.5-3.3-2.2-3.3-4.2.6.3 1.2.5 1.9.5C3.7 8.5 3.2 6.100 4.200 4.300c2.100 2.500 4.800 4 8 4.200C11.600 5.800 13.600 3.500 16.200 3.500c1.200 0 2.300.5 3 1.300 1-.2 1.900-.5 2.600-1-.3 1-1 1.800-1.800 2.300.8-.1 1.600-.3 2.400-.6-.6.8-1.300 1.500-2 2.100C20.700 14 16 20.500 9 20.500c-2.200 0-4.300-.9-6-2.300z" />
  </Svg>
);

/** Drawings by icon name: those the glyph font lacks, then what extensions register. */
export const drawings: Record<string, IconDrawing> = {
  instagram: Instagram,
  linkedin: Linkedin,
  tweet: Tweet,
};

/** Adds drawings to the icon set; they win over earlier ones and over glyphs of the same name. */
export function registerIcons(icons: readonly { name: string; icon: IconDrawing }[]): void {
  // A plain write causes no render by itself: icons on the screen keep their looks until they are
  // drawn again.
  for (const { name, icon } of icons) drawings[name] = icon;
}
