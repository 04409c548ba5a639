/*
 * Supplies the layer for paid rewards, with a key for React.
 */
import { ext } from './const';
import { PaidRewardLayer } from './rewards/vouchers/PaidRewardLayer';

export const render = () => <PaidRewardLayer key={ext()} />;
