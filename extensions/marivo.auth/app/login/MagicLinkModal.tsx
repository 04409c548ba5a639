/*
 * Exchanges the token of a login link for a session, after the terms have been accepted. Someone
 * coming from the OTP screen skips the terms and is verified on opening; all others start with the
 * terms dialog, and accepting it starts the check. Success goes on to the flow for logged-in
 * users, failure to a fallback that knows the address or phone number.
 */
import { useState } from 'react';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { closeModal } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import {
  connectStyle,
  getTestProps,
  Screen,
  ScrollView,
  Spinner,
  type Style,
  Text,
  Title,
  useOnOpen,
} from '~/platform/kit';
import { TOSModal } from '../components/TOSModal';
import { ext } from '../const';
import { handleUserAuthenticatedFlow } from '../guard/handleUserAuthenticatedFlow';
import { loginWithMagicToken } from './login';
import { openMagicLinkFallback } from './openMagicLinkFallback';

const text = textsOf(ext('magicLinkModal'));

/**
 * Only the token takes part in the login. The address and the phone number are there for the
 * fallback.
 */
interface Params {
  token: string;
  email?: string;
  phone?: string;
}

function MagicLinkModalView(props: ScreenProps & { style: Style }) {
  const { style } = props;
  const { token, email, phone, previousRoute } = getRouteParams<Params>(props);
  // Who asked for a code has accepted the terms before.
  const wasCodeRequested = previousRoute?.name === ext('OTPScreen');
  const dispatch = useAppDispatch();
  // The two flags start as opposites and give three views: the spinner, the terms dialog, or, when
  // both are false after a refusal, an explanation with a button that reopens the terms.
  const [isVerifying, setIsVerifying] = useState(wasCodeRequested);
  const [areTermsShown, setAreTermsShown] = useState(!wasCodeRequested);

  // Both outcomes close the modal before the next step, so that closing cannot hit a screen which
  // that step has opened. The spinner flag is never reset, as the modal is gone by then.
  async function verify() {
    try {
      await dispatch(loginWithMagicToken(token));
    } catch {
      closeModal();
      openMagicLinkFallback({ email, phone, wasCodeRequested });
      return;
    }
    closeModal();
    handleUserAuthenticatedFlow();
  }

  // A token works once.
  useOnOpen(() => {
    // Without a requested code nothing is sent yet; onAccept calls verify later.
    if (wasCodeRequested) verify();
  });

  return (
    <Screen style={{ backgroundColor: style.backgroundColor }}>
      <TOSModal
        visible={areTermsShown}
        onAccept={() => {
          // Setting isVerifying also hides the button that reopens the terms, so they cannot be
          // accepted again and the token is not sent twice.
          setAreTermsShown(false);
          setIsVerifying(true);
          verify();
        }}
        onReject={() => setAreTermsShown(false)}
      />
      <ScrollView contentContainerStyle={style.container}>
        {isVerifying ? <Spinner /> : null}
        {isVerifying || areTermsShown ? null : (
          <>
            <Title styleName="h-center md-gutter" style={style.title}>
              {text('tosTitle')}
            </Title>
            <Text styleName="h-center md-gutter">{text('tosDescription')}</Text>
            <PelnaButton
              onPress={() => setAreTermsShown(true)}
              {...getTestProps('magicLinkModal.showTerms')}
            >
              <Text>{text('tosButtonText')}</Text>
            </PelnaButton>
          </>
        )}
      </ScrollView>
    </Screen>
  );
}

/** Logs in a member who has opened a login link. */
export const MagicLinkModal = connectStyle(ext('MagicLinkModal'))(MagicLinkModalView);
