/*
 * Keeps an unverified member on a waiting page and reports through a callback once the user in the
 * store counts as verified. That user record decides everything: the button and a return to the
 * app both fetch the profile again, the selector then delivers the new record, and an effect calls
 * onEmailVerificationDone. Nothing leaves the page directly after a fetch. The age of the
 * registration decides whether the member may skip or is offered the logout instead, and which
 * description is shown.
 */
import dayjs from 'dayjs';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import {
  sendVerificationEmail,
  tellUnverified,
} from '~/extensions/marivo.pelnova/app/services/requests/emailVerification';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { openURL } from '~/platform/device/links';
import { AppState } from '~/platform/device/system';
import { connectStyle, Screen, ScrollView, type Style, Text, Title, View } from '~/platform/kit';
import { isBusy } from '~/platform/resource-store';
import { useHiddenHeader } from '../components/useHiddenHeader';
import { ext } from '../const';
import { escapeHtml } from '../services/escapeHtml';
import { fetchUserProfile } from '../services/loads';
import { logoutAction } from '../services/profile';
import { getAccessToken, getUser, isUserVerified, selectScreenConfig } from '../state/selectors';
import type { UserRecord } from '../state/types';

/**
 * Filled from the route params and the configured props together. Both callbacks are called
 * without a check, so one of the two sources has to supply them.
 */
interface Settings {
  onEmailVerificationDone(): void;
  onEmailVerificationSkipped(): void;
  /** How long after the registration the member may go on without a verified address. */
  skippableDaysAmount?: number;
}

/** Lets the press be seen before the app restarts. */
const LOGOUT_DELAY = 100;

/** Else a long address in large letters would push the texts off the screen. */
const FITS = { maxWidth: '100%' } as const;

const text = textsOf(ext('emailVerificationScreen'));

/**
 * With 3 days, someone who joined on 1 March at 10:00 may skip until 4 March at 10:00; with 0 days
 * a past date never passes. The empty text matters when the date is missing: dayjs('') is invalid
 * and compares as false, whereas dayjs(undefined) would mean now and allow skipping.
 */
const isSkippable = (user: UserRecord | undefined, days: number) =>
  dayjs(user?.date_joined || '')
    .add(days, 'day')
    .isAfter(dayjs());

/** Coming back from the mail app shows at once whether the address is confirmed. */
function useReloadOnReturn(isVerified: boolean, reload: () => void) {
  // A ref, because the listener needs the previous state across calls and a change of it should
  // not render the screen again.
  const lastState = useRef(AppState.currentState);
  useEffect(() => {
    // A verified member has nothing to wait for. When the flag turns true, the cleanup of the
    // previous run has already removed the listener.
    if (isVerified) return undefined;
    const subscription = AppState.addEventListener('change', (state) => {
      // Reloads on the step into the foreground only: background to active fetches, active to
      // inactive just gets remembered. The comparison has to come before the ref is overwritten in
      // the next statement.
      if (state === 'active' && /inactive|background/.test(lastState.current)) reload();
      lastState.current = state;
    });
    return () => subscription.remove();
  }, [isVerified, reload]);
}

/**
 * Returns the busy flag and the sender as a pair, so that the screen can show the sending on its
 * main button.
 */
function useResend(accessToken: string | null, email: string | undefined) {
  const [isResendEmailBusy, setIsResendEmailBusy] = useState(false);
  const resend = async () => {
    // Further presses are dropped while a mail is being sent, and without an address there is
    // nothing to send to.
    if (isResendEmailBusy || !email) return;
    setIsResendEmailBusy(true);
    await sendVerificationEmail(accessToken ?? '', email);
    setIsResendEmailBusy(false);
  };
  return [isResendEmailBusy, resend] as const;
}

function EmailVerificationScreenView({ navigation, route, style }: ScreenProps & { style: Style }) {
  const dispatch = useAppDispatch();
  const store = useStore<object>();
  const user = useSelector(getUser);
  const accessToken = useSelector(getAccessToken);
  const config = useSelector((state) => selectScreenConfig(state!, 'emailVerificationScreen'));
  // The configured props are spread last and win: 7 days in the route params and 3 in the
  // configuration give 3. The default of 0 applies when neither names a value.
  const settings: Settings = { ...getRouteParams({ route }), ...config?.props };
  const { onEmailVerificationDone, onEmailVerificationSkipped, skippableDaysAmount = 0 } = settings;

  const isVerified = isUserVerified(user);
  const [isResendEmailBusy, resend] = useResend(accessToken, user?.email);
  // A failed fetch becomes undefined, which lets check tell it from an answer. The stable identity
  // also matters, since useReloadOnReturn lists reload as a dependency and would otherwise
  // subscribe anew on each render.
  const reload = useCallback(() => dispatch(fetchUserProfile()).catch(() => undefined), [dispatch]);
  const check = async () => {
    const answer = await reload();
    // Reads the store afresh because the user of this closure dates from before the fetch. After a
    // failed fetch the member is not told that the address is unverified, as nothing was learned.
    // If it is verified, the effect below takes over.
    if (answer && !isUserVerified(getUser(store.getState()))) tellUnverified();
  };
  const belowBar = useHiddenHeader(navigation);
  useReloadOnReturn(isVerified, reload);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the address is confirmed.
  useEffect(() => {
    // Runs on mount too, so a member who is already verified passes straight through. With the
    // flag as sole dependency, a new callback identity doesn't report the same confirmation twice.
    if (isVerified) onEmailVerificationDone();
  }, [isVerified]);

  // Worked out while rendering, without a timer: if the period ends while the screen is open, the
  // choice changes with the next render.
  const canSkip = isSkippable(user, skippableDaysAmount);
  const link = [style.textButton, style.highlightedText];
  // The empty text stands for no footer and keeps the block at the end from being rendered for
  // those who may skip.
  const footer = canSkip ? '' : text('footerContent');
  return (
    <Screen style={belowBar}>
      <ScrollView contentContainerStyle={style.container}>
        <View styleName="flexible center" style={FITS}>
          <View style={[style.textWrapper, FITS]}>
            <Title style={style.title}>{text('title')}</Title>
            <View style={FITS}>
              <PelnaHtml
                styleName=""
                html={`<p>${text(canSkip ? 'skippableDescription' : 'description', {
                  email: escapeHtml(user?.email ?? ''),
                  days: skippableDaysAmount,
                })}</p>`}
                customTagStyles={style.htmlTags}
                customHandleLinkPress={openURL}
              />
            </View>
          </View>
          <PelnaButton
            fullWidth
            viewStyle={style.button.parentStyle}
            buttonStyle={style.button.buttonStyle}
            loading={isBusy(user) || isResendEmailBusy}
            onPress={check}
          >
            <Text style={style.button.textStyle}>{text('buttonText')}</Text>
          </PelnaButton>
          <Text style={style.textButton} onPress={resend}>
            {text('emailButtonText.normal')}
            <Text style={style.highlightedText}>{text('emailButtonText.highlighted')}</Text>
          </Text>
          {canSkip ? null : (
            <Text
              styleName="lg-gutter-top"
              style={link}
              onPress={() => setTimeout(() => dispatch(logoutAction()), LOGOUT_DELAY)}
            >
              {text('logoutButtonText')}
            </Text>
          )}
        </View>
        {canSkip ? (
          <Text
            styleName="xl-gutter-vertical"
            style={link}
            onPress={() => onEmailVerificationSkipped()}
          >
            {text('skipButtonText')}
          </Text>
        ) : null}
        {footer ? <PelnaHtml html={footer} customTagStyles={style.htmlTags} /> : null}
      </ScrollView>
    </Screen>
  );
}

/** Holds the member until the backend reports the address as confirmed. */
export const EmailVerificationScreen = connectStyle(ext('EmailVerificationScreen'))(
  EmailVerificationScreenView,
);
