/** No reward is chosen. */
export const NO_REWARD = -1;

/** The share of the needed points, cut to two decimals. */
export function getAnimationProgress(neededPoints = 0, points = 0): number {
  if (typeof neededPoints !== 'number' || typeof points !== 'number') {
    console.debug('getAnimationProgress expected two numberic arguments!');
    return 0;
  }
  if (neededPoints === NO_REWARD || points === 0) return 0;
  if (points >= neededPoints) return 1;
  // Whole numbers first: 0.29 * 100 is less than 29.
  return Math.floor((points * 100) / neededPoints) / 100;
}

const MOST_CHARACTERS = 70;
const KEPT_CHARACTERS = 50;

/** The name without its markup, cut when it is long. */
export function getRewardName(name = ''): string {
  const text = name.replace(/<[^>]+>/g, '');
  return text.length > MOST_CHARACTERS ? `${text.slice(0, KEPT_CHARACTERS)}...` : text;
}
