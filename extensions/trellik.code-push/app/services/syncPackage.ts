import { delayedAlert } from '~/extensions/marivo.pelnova/app/services/timing';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { closeModal } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import { ext } from '../const';
import { codePush } from './codePush';

function askMember() {
  // An open modal would cover the question on some phones.
  closeModal();
  delayedAlert(I18n.t(ext('newContentAlertTitle')), I18n.t(ext('newContentAlertMessage')), [
    { text: I18n.t(ext('laterButton')), onPress: () => closeModal() },
    {
      text: I18n.t(ext('acceptButton')),
      onPress: () => {
        closeModal();
        codePush.installNow();
      },
    },
  ]);
}

/** Loads a newer script, if there is one. A failure is no concern of the member: the next start tries again. */
export async function syncPackage(shouldAsk: boolean) {
  try {
    if (!(await codePush.checkForUpdate())) return;
    await codePush.downloadUpdate();
  } catch (error) {
    console.warn('No update of the app could be loaded', error);
    return;
  }
  if (shouldAsk) askMember();
  else codePush.installNow();
}
