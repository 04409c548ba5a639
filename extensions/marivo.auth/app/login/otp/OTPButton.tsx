/*
 * Shows a button that first asks for the terms and opens the code screen only once they are
 * accepted. The modal has to be rendered next to the button, because the hook merely returns it.
 */
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { Text } from '~/platform/kit';
import { ext } from '../../const';
import { useTermsModal } from '../useTermsModal';

interface Props {
  onLoginSuccess: () => void;
  onLoginFailed: (error: unknown) => void;
}

/** Leads to the login with a one-time code, which gets the button's properties as parameters. */
export function OTPButton(props: Props) {
  // Runs on acceptance only; a rejection just hides the modal.
  const { askForTerms, termsModal } = useTermsModal(() =>
    navigateTo(ext('OTPScreen'), { ...props }),
  );
  return (
    <>
      {termsModal}
      <PelnaButton iconName="email_login" defaultIcon="email" onPress={askForTerms}>
        <Text>{I18n.t(ext('optButtonText'))}</Text>
      </PelnaButton>
    </>
  );
}
