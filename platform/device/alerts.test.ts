import { Alert as SystemAlert } from 'react-native';
import { showAlert, untilAlertsAreAnswered } from './alerts';

beforeAll(() => jest.useFakeTimers());
beforeEach(() => {
  device?.set({ os: 'android' });
  jest.advanceTimersByTime(1000); // sooner, an answer is the second half of a double press
});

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
    // In place before the old alert hears of its dismissal, so that an alert opened by that
    // callback isn't overwritten.
    shown = alert;
    before?.onDismiss?.();
  });
  return {
    title: () => shown?.[0],
    goBack: () => shown?.[3]?.cancelable && dismiss(),
    press() {
      const [button] = shown?.[2] ?? [];
      // Cleared before the callback, which opens the next waiting alert at once; clearing
      // afterwards would wipe that one.
      shown = undefined;
      button?.onPress?.();
    },
  };
}

test('Android closes an alert for a newer one: it comes again, and a double press answers one', () => {
  const system = openSystem();
  const onDismiss = jest.fn();
  // Opened while "Rate us?" still waits, so "Thanks" lies above it and comes first.
  const onPress = jest.fn(() => showAlert('Thanks'));
  showAlert('Rate us?', '', undefined, { cancelable: true, onDismiss });
  showAlert('Redeemed', '', [{ text: 'OK', onPress }]);
  showAlert('News');
  for (const title of ['News', 'Redeemed', 'Thanks']) {
    expect(system.title()).toBe(title);
    system.goBack(); // without effect
    system.press();
    // This press meets the next alert, which opened in the same moment. It counts as the second
    // half of a double press, so that alert is shown again without its `onPress`.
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

test.each(['android', 'ios'] as const)(
  '%s: what is told behind the app waits for the return',
  (os) => {
    device?.set({ os });
    const system = openSystem();
    device?.appState('background');
    showAlert('Redeemed');
    expect(system.title()).toBeUndefined();
    device?.appState('active');
    expect(system.title()).toBe('Redeemed');
    system.press();
  },
);

test('an alert that Android has lost comes again at the return, or with the next answer', () => {
  const system = openSystem();
  // Swallows one call only; later ones reach the implementation of `openSystem` again.
  const loseNext = () => jest.spyOn(SystemAlert, 'alert').mockImplementationOnce(() => {});
  loseNext(); // asked for in the moment of leaving
  showAlert('Welcome');
  // "Welcome" was asked for less than a second before, so leaving takes back its mark as shown and
  // the return shows it anew.
  device?.appState('background');
  device?.appState('active');
  expect(system.title()).toBe('Welcome');
  system.press();
  jest.advanceTimersByTime(1000);

  loseNext();
  showAlert('Redeemed');
  showAlert('News');
  // Nothing has told the queue that "Redeemed" was lost. The answer to "News" clears the marks of
  // all others on Android, which brings it back.
  system.press();
  expect(system.title()).toBe('Redeemed');
  jest.advanceTimersByTime(1000);
  system.press();
  expect(system.title()).toBeUndefined();
});

test('of two alerts of one moment Android closes none: the lower one comes again once, and counts once', () => {
  const onPress = jest.fn();
  // The reset also drops the calls of earlier tests, so the indices below start at 0: "Redeem?",
  // then "News", then "Redeem?" again.
  const alert = jest.spyOn(SystemAlert, 'alert').mockReset();
  const press = (at: number) => alert.mock.calls[at]?.[2]?.[0]?.onPress?.();
  showAlert('Redeem?', '', [{ text: 'OK', onPress }]);
  showAlert('News');
  // Showings are told apart by their time. Without this millisecond the second showing would have
  // the time of the first, and the late dismissal below would count for it.
  jest.advanceTimersByTime(1);
  press(1);
  expect(alert).toHaveBeenCalledTimes(3);
  alert.mock.calls[0]?.[3]?.onDismiss?.(); // closed for its second showing
  expect(alert).toHaveBeenCalledTimes(3);
  // The repeated showing gives the answer. The press on the first one comes a second later, so it
  // is ignored because the request is closed, not as a double press.
  for (const showing of [2, 0]) {
    jest.advanceTimersByTime(1000);
    press(showing);
  }
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a restart waits for the answer to an alert, but not for one that Android may have lost', async () => {
  const system = openSystem();
  const ready = jest.fn();
  showAlert('Redeemed');
  untilAlertsAreAnswered().then(ready);
  await jest.advanceTimersByTimeAsync(5000);
  expect(ready).not.toHaveBeenCalled();
  system.press();
  // The wait looks every 250 ms, so 300 ms are enough for one more look.
  await jest.advanceTimersByTimeAsync(300);
  expect(ready).toHaveBeenCalledTimes(1);

  showAlert('Never answered');
  untilAlertsAreAnswered().then(ready);
  await jest.advanceTimersByTimeAsync(59_000);
  expect(ready).toHaveBeenCalledTimes(1);
  // The limit is 60,000 ms, or 240 pauses: 59 seconds stay below it and 61 pass it, when Android's
  // unanswered alert is given up.
  await jest.advanceTimersByTimeAsync(2000);
  expect(ready).toHaveBeenCalledTimes(2);

  device?.set({ os: 'ios' }); // loses none, and the window would stay
  showAlert('Answered late');
  untilAlertsAreAnswered().then(ready);
  await jest.advanceTimersByTimeAsync(120_000);
  expect(ready).toHaveBeenCalledTimes(2);
  system.press();
  await jest.advanceTimersByTimeAsync(300);
  expect(ready).toHaveBeenCalledTimes(3);
});
