import { type ComponentType, useRef } from 'react';
import { connect } from 'react-redux';
import { type ActionCreatorsMapObject, bindActionCreators, type Dispatch } from 'redux';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { Route, ScreenProps } from '~/extensions/trellik.navigation/app/types';
import type { AnyComponent } from '~/platform/app-builder';
import { connectStyle } from '~/platform/kit';
import { withValidateUserAttributes } from '../components/withValidateUserAttributes';
import { ext } from '../const';
import { loginRequired } from '../guard/loginRequired';
import { pointsAccount } from '../services/pointsAccount';
import { getTermsLinks, type TermsLinks } from '../services/termsLinks';
import {
  getAllowedCountries,
  getAppSettings,
  getCustomUserFields,
  getPelnaSettings,
  getUser,
} from '../state/selectors';
import type { CustomUserField } from '../state/types';
import { registerActions } from './registerActions';
import type { RegisterParams, RegisterProps } from './types';

const NO_FIELDS: CustomUserField[] = [];

let termsLinks: TermsLinks | undefined;

/** The same record as long as the addresses stay, so that the screen doesn't draw anew. */
function selectTermsLinks(state: unknown) {
  const links = getTermsLinks(state);
  const isKnown =
    termsLinks?.terms === links.terms && termsLinks?.privacyPolicy === links.privacyPolicy;
  if (!isKnown) termsLinks = links;
  return termsLinks;
}

const getParams = (props: { route?: Route }) => getRouteParams<RegisterParams>(props);

const mapStateToProps = (state: unknown, ownProps: { route?: Route }) => ({
  appSettings: getAppSettings(state),
  authExtensionSettings: getPelnaSettings(state, 'auth'),
  canRedeemInviteCode:
    pointsAccount.getCustomerRelationship(state)?.can_redeem_invite_code === true,
  customUserFields: getCustomUserFields(state) ?? NO_FIELDS,
  user: getUser(state),
  allowedCountries: getAllowedCountries(state),
  termsLinks: selectTermsLinks(state),
  signupMode: true,
  ...getParams(ownProps),
});

const mapDispatchToProps = (dispatch: Dispatch) => ({
  actions: bindActionCreators(registerActions as ActionCreatorsMapObject, dispatch),
});

/**
 * Counts the forms of a route. An account may owe something else once it is completed; then the same
 * route is opened again, and the form that has been sent must not answer for the next one.
 */
function useFormNumber(opening: RegisterParams['onVerificationSuccess']) {
  const form = useRef({ number: 0, isCompleted: false, opening });
  const { number, isCompleted, opening: earlier } = form.current;
  if (isCompleted && earlier !== opening) {
    form.current = { number: number + 1, isCompleted: false, opening };
  }
  const complete = () => {
    form.current = { ...form.current, isCompleted: true, opening };
  };
  return { number: form.current.number, complete };
}

/**
 * Makes a register screen of the class: open to guests, and fresh for each purpose, since the same
 * route serves the sign-up and then the completion of the account.
 */
export function connectRegisterScreen(
  name: string,
  Screen: AnyComponent,
  selectMore: (state: unknown) => object = () => ({}),
) {
  const Connected: ComponentType<ScreenProps & Pick<RegisterProps, 'onCompleted'>> =
    withValidateUserAttributes(
      connect(
        (state: unknown, ownProps: { route?: Route }) => ({
          ...mapStateToProps(state, ownProps),
          ...selectMore(state),
        }),
        mapDispatchToProps,
      )(connectStyle(ext(name))(Screen)),
    );
  function RegisterRoute(props: ScreenProps) {
    const { signupMode = true, needsTos = false, onVerificationSuccess } = getParams(props);
    const { number, complete } = useFormNumber(onVerificationSuccess);
    return (
      <Connected key={`${signupMode} ${needsTos} ${number}`} {...props} onCompleted={complete} />
    );
  }
  return loginRequired(RegisterRoute, false);
}
