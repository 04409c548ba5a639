import { connectStyle } from '~/platform/kit';
import { ext } from '../../const';
import { ActivateRewardButtonView } from './ActivateRewardButton';

/** The activation button of a reward in a row. */
export const SmallActivateRewardButton = connectStyle(ext('SmallActivateRewardButton'))(
  ActivateRewardButtonView,
);
