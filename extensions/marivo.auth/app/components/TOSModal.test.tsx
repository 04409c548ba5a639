/*
 * Checks which boxes the terms modal shows for different auth settings, and that it lets the
 * member through only when each one is ticked. The settings come from a store built for the case,
 * and the boxes are found by their test IDs.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import { Alert } from '~/platform/kit';
import { TOSModal } from './TOSModal';

/**
 * The entry without a text gets no box but still counts, hence the test IDs with 0 and 2.
 */
const own = [{ description: '<p>AGB</p>' }, {}, { description: '<p>Werbung</p>' }];

beforeEach(() => jest.spyOn(Alert, 'alert').mockReturnValue(undefined));
afterEach(() => jest.restoreAllMocks());

test.each([
  ['one box', {}, ['tosModal.checkbox']],
  [
    'the privacy policy apart',
    { tos_modal_double_checkbox: true },
    ['tosModal.checkbox.privacyPolicy', 'tosModal.checkbox.terms'],
  ],
  [
    'boxes of its own',
    { tos_modal_double_checkbox: true, tos_checkboxes: own },
    ['tosModal.checkbox.0_checkbox', 'tosModal.checkbox.2_checkbox'],
  ],
  ['boxes without a text', { tos_checkboxes: [{}] }, []],
])('a club with %s is accepted only with every tick', (_what, auth, boxes) => {
  const onAccept = jest.fn();
  render(<TOSModal visible onAccept={onAccept} onReject={jest.fn()} />, {
    wrapper: withStore(createAppStore({ settings: { auth } })),
  });
  const accept = () => fireEvent.press(screen.getByTestId('button.tosModalAccept'));
  expect(screen.queryAllByTestId(/^tosModal\.checkbox/).map(({ props }) => props.testID)).toEqual(
    boxes,
  );
  // Accept is pressed before each tick, so two boxes give two refusals, the second with one box
  // already ticked.
  for (const box of boxes) {
    accept();
    fireEvent.press(screen.getByTestId(box));
  }
  expect(Alert.alert).toHaveBeenCalledTimes(boxes.length);
  expect(onAccept).not.toHaveBeenCalled();
  // Without boxes the loop does nothing, and this first press is accepted at once.
  accept();
  expect(onAccept).toHaveBeenCalledTimes(1);
});
