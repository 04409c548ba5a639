import { Alert as SystemAlert } from 'react-native';
import { showAlert } from './alerts';

/** Android's: a new alert closes the open one. */
function openSystem() {
  type Shown = Parameters<typeof SystemAlert.alert>;
  let shown: Shown | undefined;
  const dismiss = () => {
    const options = shown?.[3];
    shown = undefined;
    options?.onDismiss?.();
  };
  jest.spyOn(SystemAlert, 'alert').mockImplementation((...alert) => {
    const before = shown?.[3];
    shown = alert;
    before?.onDismiss?.();
  });
  return {
    title: () => shown?.[0],
    goBack: () => shown?.[3]?.cancelable && dismiss(),
    press() {
      const [button] = shown?.[2] ?? [];
      shown = undefined;
      button?.onPress?.();
    },
  };
}

test('Android closes an alert for a newer one: it comes again, and a double press answers one', () => {
  jest.useFakeTimers();
  const system = openSystem();
  const onDismiss = jest.fn();
  const onPress = jest.fn(() => showAlert('Thanks'));
  showAlert('Rate us?', '', undefined, { cancelable: true, onDismiss });
  showAlert('Redeemed', '', [{ text: 'OK', onPress }]);
  showAlert('News');
  for (const title of ['News', 'Redeemed', 'Thanks']) {
    expect(system.title()).toBe(title);
    system.goBack(); // without effect
    system.press();
    system.press();
    jest.advanceTimersByTime(1000);
  }
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(system.title()).toBe('Rate us?');
  expect(onDismiss).not.toHaveBeenCalled();
  system.goBack();
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(system.title()).toBeUndefined();
});

test('what Android is asked for while the app is behind waits until it is in front', () => {
  const system = openSystem();
  device?.appState('background');
  showAlert('Redeemed');
  expect(system.title()).toBeUndefined();
  device?.appState('active');
  expect(system.title()).toBe('Redeemed');
  system.press();
});
