/*
 * Composes SVG pictures from a motif and a ground, which supplies the colours and the backdrop.
 * Scenes and previews share one content and differ only in the part of it they show; the banner
 * puts three motifs into the same room. Portraits and logos use the ground's colours without the
 * room. SVG paints in the order of the text, so whatever stands in front has to come later in the
 * string.
 */
import { backdrops } from '~/backend/files/backdrops';
import { line, oval, placed, shape } from '~/backend/files/draw';
import { type Motif, motifs } from '~/backend/files/motifs';
import { colors, type Ground, grounds } from '~/backend/files/palette';
import { svg } from '~/backend/files/svg';

/** A motif and the colours around it: "croissant-honey". */
export type SceneName = `${Motif}-${Ground}`;

function parse(name: SceneName) {
  const [motif, ground] = name.split('-') as [Motif, Ground];
  return { motif, ground };
}

export function isScene(name: string): name is SceneName {
  // Own keys only, so that inherited names such as "constructor" don't pass. Without a dash
  // `ground` is undefined, which is looked up as the key "undefined" and fails.
  const [motif, ground] = name.split('-');
  return Object.hasOwn(motifs, motif) && Object.hasOwn(grounds, ground);
}

/** Wall and table, 400 by 300. */
function room(ground: Ground) {
  const { wall, table, edge } = grounds[ground];
  return [
    `<rect width="400" height="300" fill="${wall}"/>`,
    backdrops[ground](),
    shape('M0 224c120-14 280-14 400 0v76H0Z', table),
    line('M0 225c120-14 280-14 400 0', edge, 2.5, 0.6),
  ].join('');
}

function drawContent(name: SceneName) {
  const { motif, ground } = parse(name);
  const shadow = oval(206, 249, 112, 14, grounds[ground].edge, 0.75);
  return room(ground) + shadow + placed(80, 50, 1.2, motifs[motif]());
}

export const drawScene = (name: SceneName) => svg(1200, 900, '0 0 400 300', drawContent(name));

/** The same from nearer, for small places. */
export const drawPreview = (name: SceneName) => svg(600, 600, '72 32 256 256', drawContent(name));

/** Three things side by side, twice as wide as high. */
export function drawBanner(ground: Ground, left: Motif, middle: Motif, right: Motif) {
  // The view runs from y 64 to 264, so the room loses 64 units above and 36 below. The middle
  // motif comes last because it overlaps its neighbours.
  const { edge } = grounds[ground];
  const shadow = (x: number, y: number, width: number) => oval(x, y, width, 9, edge, 0.75);
  return svg(
    1200,
    600,
    '0 64 400 200',
    [
      room(ground),
      shadow(82, 231, 58),
      placed(18, 114, 0.68, motifs[left]()),
      shadow(322, 231, 58),
      placed(254, 114, 0.68, motifs[right]()),
      shadow(203, 250, 84),
      placed(108, 88, 0.95, motifs[middle]()),
    ].join(''),
  );
}

/** A motif without surroundings. */
export const drawMotif = (motif: Motif) => svg(800, 800, '0 -10 200 200', motifs[motif]());

/** Someone's photo: the portrait fills it to the lower edge. */
export function drawPortrait(person: Motif, ground: Ground) {
  const { wall, light } = grounds[ground];
  return svg(
    600,
    600,
    '10 12 180 180',
    `<rect width="200" height="200" fill="${wall}"/>${oval(100, 92, 84, 84, light)}${motifs[person]()}`,
  );
}

/** A round sign on the colour of its ground. */
export function drawLogo(motif: Motif, ground: Ground) {
  // The ring's arc ends 0.1 beside its start, and `Z` closes the gap: SVG draws no arc between two
  // equal points.
  const { wall, table } = grounds[ground];
  return svg(
    300,
    300,
    '0 0 100 100',
    `<rect width="100" height="100" fill="${wall}"/>${oval(50, 50, 42, 42, colors.white)}${line('M50 11a39 39 0 1 0 .1 0Z', table, 2)}${placed(22, 18, 0.28, motifs[motif]())}`,
  );
}
