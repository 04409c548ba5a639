/*
 * Builds the stack in which registered modal screens open, above the main layout. Registrations
 * come from the ModalScreens service, and those that can't be drawn are dropped before routes are
 * declared. One rule then decides for each screen whether its header closes the whole modal or
 * goes back one step.
 */
import { transitionListeners } from '~/platform/device/interactions';
import { HeaderBackButton } from '../components/header/HeaderBackButton';
import { HeaderCloseButton } from '../components/header/HeaderCloseButton';
import { HeaderStyles } from '../services/HeaderStyles';
import { closeModal, getModalScreens } from '../services/ModalScreens';
import { goBack } from '../services/navigation';
import type { ScreenRule, Screens } from '../types';
import { keepInitialParams } from './initialParams';
import { Stack } from './Stack';
import { drawOwnTitle } from './screenOptions';

/**
 * Evaluated for each screen. HeaderStyles.noBorder is spread last, so it wins over the options
 * above it.
 */
const modalRule: ScreenRule = ({ route, navigation }) => {
  // Keys are compared, not names, because a key belongs to one entry of the history while the same
  // name may occur twice.
  const isFirst = navigation.getState().routes[0]?.key === route.key;
  return {
    headerTitle: drawOwnTitle(route),
    headerTitleAlign: 'center',
    // With A opened first and B above it, A gets the close button and B the back button. Only an
    // explicit canGoBack of false removes both; a missing parameter counts as allowed.
    headerLeft: ({ tintColor }) =>
      route.params?.canGoBack === false ? null : isFirst ? (
        <HeaderCloseButton tintColor={tintColor} onPress={closeModal} />
      ) : (
        <HeaderBackButton tintColor={tintColor} onPress={goBack} />
      ),
    ...HeaderStyles.noBorder,
  };
};

/** The stack of all registered modal screens. */
export function ModalNavigator({ screens }: { screens: Screens }) {
  // A registration without a component borrows the one that screens holds under its name. With
  // neither, getComponent below would have nothing to return.
  const modalScreens = getModalScreens().filter(
    ({ name, component }) => component || name in screens,
  );
  // The library throws for a navigator without screens.
  if (modalScreens.length === 0) return null;
  return (
    <Stack.Navigator screenOptions={modalRule} screenListeners={transitionListeners}>
      {modalScreens.map((modalScreen) => {
        const { name, component, initialParams, ...route } = modalScreen;
        // The registration object is the owner, so its screenId, which is also the key below,
        // stays the same between renders. A new object under the same name would get a new id and
        // be mounted anew.
        const params = keepInitialParams(modalScreen, name, () => ({ ...initialParams }));
        return (
          <Stack.Screen
            {...route}
            key={params.screenId}
            name={name}
            getComponent={() => component ?? screens[name]}
            initialParams={params}
          />
        );
      })}
    </Stack.Navigator>
  );
}
