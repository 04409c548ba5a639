/*
 * Lists the rows of the account page that lead to other places, such as the history, the terms or
 * the password screen. getShownDisclosures picks the keys and their order from state and options;
 * each key then finds its text and icon in DISCLOSURES and its handler in useActions. A new row
 * therefore needs an entry in both.
 */
import { shallowEqual, useSelector } from 'react-redux';
import { fetchUserProfile } from '~/extensions/marivo.auth/app/services/loads';
import { getTermsLinks } from '~/extensions/marivo.auth/app/services/termsLinks';
import { PelnaIcon } from '~/extensions/marivo.pelnova/app/components/PelnaIcon';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { NAV_APP_SCREENS_STACK } from '~/extensions/trellik.navigation/app/const';
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { openURL } from '~/extensions/trellik.web-view/app/services/openURL';
import { Divider, Icon, Row, type Style, Text, Touchable, View } from '~/platform/kit';
import { ext } from '../const';
import { performReload } from '../shared/performReload';
import {
  DISCLOSURES,
  type DisclosureKey,
  type DisclosureOptions,
  getShownDisclosures,
} from './disclosures';

interface Props extends DisclosureOptions {
  onRedeemInviteCode: () => void;
  dividerStyleName: string;
  style: Style;
}

const DIGITAL_RECEIPTS = {
  configurationKey: 'digital-receipts',
  dataType: 'DIGITAL_RECEIPTS',
  uiComponentName: 'DigitalReceiptListItem',
};

/**
 * Changing and first setting a password share one screen, and screenView tells it which of the two
 * is wanted.
 */
const openPasswordScreen = (screenView: string) =>
  navigateTo(ext('PasswordChangeScreen'), { screenView });

/**
 * The Record type makes the compiler demand a handler for each DisclosureKey, so the lookup by key
 * can't miss one.
 */
function useActions(onRedeemInviteCode: () => void): Record<DisclosureKey, () => void> {
  const dispatch = useAppDispatch();
  const links = useSelector(getTermsLinks, shallowEqual);
  return {
    redeemInviteCode: onRedeemInviteCode,
    connectCustomerId: () =>
      navigateTo('marivo.auth.UserMergeScreen', {
        showSkip: false,
        // The profile is fetched again and a reload started after the merge. Leaving doesn't wait
        // for either, and a failed reload is swallowed so that it causes no unhandled rejection.
        onMergeSuccess(leave: () => void) {
          dispatch(fetchUserProfile());
          dispatch(performReload()).catch(() => undefined);
          leave();
        },
      }),
    voucherCodes: () => navigateTo(ext('PromoCodeListScreen')),
    history: () => navigateTo(ext('ActivityFeedScreen')),
    digitalReceipts: () => navigateTo(ext('GenericListScreen'), DIGITAL_RECEIPTS),
    language: () =>
      NavigationStacks.openStack(NAV_APP_SCREENS_STACK, {}, 'marivo.auth.SelectLanguageScreen'),
    privacyPolicy: () => openURL(links.privacyPolicy),
    terms: () => openURL(links.terms),
    changePassword: () => openPasswordScreen('password-change'),
    setPassword: () => openPasswordScreen('password-set'),
  };
}

/** The rows of the account page that lead on. */
export function Disclosures({ onRedeemInviteCode, dividerStyleName, style, ...options }: Props) {
  // shallowEqual compares the keys one by one, so a new array with the same keys causes no render.
  const keys = useSelector((state: unknown) => getShownDisclosures(state, options), shallowEqual);
  const actions = useActions(onRedeemInviteCode);
  return keys.map((key, index) => {
    // Everything except the text is passed on to PelnaIcon as its props.
    const { text, ...icon } = DISCLOSURES[key];
    return (
      <View key={key}>
        <Touchable accessibilityRole="link" onPress={actions[key]} testID={`account.${key}`}>
          <Row styleName="small">
            <PelnaIcon
              {...icon}
              height={style.disclosureItemIcon?.height}
              style={style.disclosureItemIconStyle}
            />
            <View styleName="vertical">
              <Text>{I18n.t(ext(text))}</Text>
            </View>
            <Icon name="right-arrow" styleName="disclosure" style={style.disclosureIconStyle} />
          </Row>
        </Touchable>
        {index < keys.length - 1 ? <Divider styleName={dividerStyleName} /> : null}
      </View>
    );
  });
}
