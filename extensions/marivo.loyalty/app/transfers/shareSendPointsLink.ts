import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { share } from '~/platform/device/share';
import { ext } from '../const';

/** Opens the share sheet with the link that gives the points away. */
export const shareSendPointsLink = (url: string, points: number) =>
  share({
    title: I18n.t(ext('sendPointsScreen.share.title')),
    message: I18n.t(ext('sendPointsScreen.share.message'), { points, count: points }),
    url,
  });
