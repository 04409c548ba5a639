import { untilRestartIsFree } from '~/extensions/trellik.application/app/services/holdRestart';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { delayedAlert } from '~/platform/kit';
import { ext } from '../const';
import { codePush } from './codePush';

/** Modal screens stay open below the question: one may hold a login link, or close the app. */
const askMember = () =>
  delayedAlert(I18n.t(ext('newContentAlertTitle')), I18n.t(ext('newContentAlertMessage')), [
    { text: I18n.t(ext('laterButton')) },
    { text: I18n.t(ext('acceptButton')), onPress: () => codePush.installNow() },
  ]);

/** Loads a newer script, if there is one. A failure is no concern of the member: the next start tries again. */
export async function syncPackage(shouldAsk: boolean) {
  try {
    if (!(await codePush.checkForUpdate())) return;
    await codePush.downloadUpdate();
  } catch (error) {
    console.warn('No update of the app could be loaded', error);
    return;
  }
  await untilRestartIsFree();
  if (shouldAsk) askMember();
  else codePush.installNow();
}
