import { ext } from './const';
import { PaidRewardLayer } from './rewards/codes/PaidRewardLayer';

export const render = () => <PaidRewardLayer key={ext()} />;
