/*
 * Builds icons from SVG path data and collects them under the names by which they are registered.
 * Each entry calls `outline` once with its paths and gets a component that passes size and colours
 * on to one common frame. A new icon therefore needs only a name and paths drawn for the 24 × 24
 * field.
 */
import Svg, { Path } from 'react-native-svg';
import type { IconDrawing, IconDrawingProps } from '~/platform/kit';

/**
 * Each line is one path and also serves as its React key, so the lines of a drawing must differ. A
 * stroke of almost no length, such as "M16 3v.01", shows as a dot because the line ends are round.
 */
interface OutlineProps extends IconDrawingProps {
  lines: string[];
}

/** Lines of one weight on a field of 24 × 24, in the colours that the icon element gives. */
const Outline = ({ lines, width, height, fill = 'none', stroke, strokeWidth }: OutlineProps) => (
  <Svg
    width={width}
    height={height}
    viewBox="0 0 24 24"
    fill={fill}
    stroke={stroke}
    strokeWidth={strokeWidth ?? 1.5}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    {lines.map((line) => (
      <Path key={line} d={line} />
    ))}
  </Svg>
);

/**
 * Call it once per icon at module level: each call makes a new component type, and React would
 * remount the drawing if that happened during a render.
 */
const outline =
  (...lines: string[]): IconDrawing =>
  (props: IconDrawingProps) => <Outline {...props} lines={lines} />;

/** The drawings that this extension adds to the kit's icon set. */
export const icons: { name: string; icon: IconDrawing }[] = [
  { name: 'filter', icon: outline('M3.5 5h17l-6.5 8v5.5l-4 2V13z') },
  {
    name: 'sort-ascending-letters',
    icon: outline(
      'M6.5 4v16M3 16.5L6.5 20l3.5-3.5',
      'M14 10l3-7 3 7M15 7.7h4',
      'M14.5 14h5l-5 6.5h5',
    ),
  },
  { name: 'circle', icon: outline('M12 2.5a9.5 9.5 0 1 0 0 19a9.5 9.5 0 1 0 0-19z') },
  {
    name: 'party-popper',
    icon: outline(
      'M8.5 9.5L3.5 20.5l11-5z',
      'M12 3c1 1.5 1 3-.5 4.5',
      'M21 12c-1.5-1-3-1-4.5.5',
      'M13.5 10.5C15 8 17 6 20.5 5.5',
      'M16 3v.01M20.5 8.5v.01M18.5 16v.01',
    ),
  },
  {
    name: 'trash',
    icon: outline('M4 6.5h16M9 6.5V4h6v2.5', 'M6 6.5l1 14h10l1-14', 'M10 10.5v6M14 10.5v6'),
  },
  { name: 'arrow-right-material', icon: outline('M4 12h16M13 5l7 7-7 7') },
  { name: 'arrow-down-material', icon: outline('M12 4v16M5 13l7 7 7-7') },
  { name: 'add', icon: outline('M12 5v14M5 12h14') },
  {
    name: 'file-pdf',
    icon: outline(
      'M14 2.5H5.5v19h13V7zM14 2.5V7h4.5',
      'M8 17.5v-5h1a1.3 1.3 0 0 1 0 2.6H8',
      'M11.3 17.5v-5a2.5 2.5 0 0 1 0 5',
      'M15 17.5v-5h1.8M15 15h1.5',
    ),
  },
  {
    name: 'receipt-outline',
    icon: outline(
      'M5.5 3v18l2.2-1.5L9.8 21l2.2-1.5 2.2 1.5 2.1-1.5 2.2 1.5V3l-2.2 1.5L14.2 3 12 4.5 9.8 3 7.7 4.5z',
      'M9 9.5h6M9 13.5h6',
    ),
  },
];
