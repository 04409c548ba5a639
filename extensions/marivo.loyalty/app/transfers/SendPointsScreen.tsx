import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { Screen } from '~/platform/kit';
import { SendPointsForm } from './SendPointsForm';
import { SendPointsList } from './SendPointsList';

/** Gives points away by link. */
export const SendPointsScreen = loginRequired(() => (
  <Screen>
    <SendPointsList header={<SendPointsForm />} />
  </Screen>
));
