import { connectStyle } from '~/platform/kit';
import { ext } from '../const';
import { TallCard } from './TallCard';

/** A reward over the full width, with a tall picture. */
export const RewardLargeCard = connectStyle(ext('RewardLargeCard'))(TallCard);
