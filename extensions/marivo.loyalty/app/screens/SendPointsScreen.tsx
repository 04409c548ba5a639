import { loginRequired } from '~/extensions/marivo.auth/app/components/loginRequired';
import { Screen } from '~/platform/kit';
import { SendPointsForm } from '../components/SendPointsForm';
import { SendPointsList } from '../components/SendPointsList';

/** Gives points away by link. */
export const SendPointsScreen = loginRequired(() => (
  <Screen>
    <SendPointsList header={<SendPointsForm />} />
  </Screen>
));
