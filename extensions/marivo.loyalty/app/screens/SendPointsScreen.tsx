import { loginRequired } from '~/extensions/marivo.auth/app/components/loginRequired';
import { Screen } from '~/platform/kit';
import { SendPointsForm } from '../components/transfers/SendPointsForm';
import { SendPointsList } from '../components/transfers/SendPointsList';

/** Gives points away by link. */
export const SendPointsScreen = loginRequired(() => (
  <Screen>
    <SendPointsList header={<SendPointsForm />} />
  </Screen>
));
