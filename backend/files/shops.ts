/*
 * Draws a shop's house and street from its number alone, so the same number gives the same picture
 * on every call. The number chooses the sky and the parts of the house, which is then placed last,
 * in front of the bushes.
 */
import { backdrops } from '~/backend/files/backdrops';
import { line, oval, placed, shape } from '~/backend/files/draw';
import { type House, shop } from '~/backend/files/motifs/rooms';
import { colors as c, type Ground, grounds } from '~/backend/files/palette';
import { svg } from '~/backend/files/svg';

const facades = [c.cream, '#F2C9B4', '#D7E3CB', '#CFE2E6', '#F7DFA6'];
const awnings = [c.berry, c.leaf, c.crust, c.steel];
const doors = [c.leaf, c.baked, c.steel, c.berry, c.cocoa];
const roofs: House['roof'][] = ['sign', 'gable', 'arch'];
const skies: Ground[] = ['sky', 'honey', 'cream', 'rose', 'sage'];

/** Every shop has a house of its own, on a street. */
export function drawShop(number: number) {
  // Shop 7 gets sky 3, "rose" (7 / 2, rounded down), facade 2, awning 3, door 2 and roof 1.
  // Numbers 0 to 59 all differ; 60 looks like 0.
  const pick = <T>(list: readonly T[], step = 1) => list[Math.floor(number / step) % list.length];
  const ground = pick(skies, 2);
  const { wall, table, edge } = grounds[ground];
  const house = shop({
    facade: pick(facades),
    awning: pick(awnings),
    door: pick(doors, 3),
    roof: pick(roofs),
  });
  return svg(
    1200,
    900,
    '0 0 400 300',
    [
      `<rect width="400" height="300" fill="${wall}"/>`,
      backdrops[ground](),
      shape('M0 246h400v54H0Z', table),
      line('M0 247h400', edge, 3),
      line('M20 276h60M150 276h60M280 276h60', c.white, 4, 0.5),
      oval(56, 246, 26, 16, c.leaf),
      oval(350, 244, 30, 20, c.moss),
      oval(326, 248, 18, 11, c.leaf),
      placed(80, 48, 1.2, house),
    ].join(''),
  );
}
