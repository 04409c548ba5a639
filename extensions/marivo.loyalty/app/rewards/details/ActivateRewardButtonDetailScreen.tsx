import { connectStyle } from '~/platform/kit';
import { ext } from '../../const';
import { ActivateRewardButtonView } from './ActivateRewardButton';

/** The activation button of the reward's own screen. */
export const ActivateRewardButtonDetailScreen = connectStyle(
  ext('ActivateRewardButtonDetailScreen'),
)(ActivateRewardButtonView);
