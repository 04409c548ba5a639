/*
 * Runs the modal queue against the real reducer with fake timers and checks that each modal gets
 * its turn. The registered Greeting hands its closeModal out to the test, which calls it twice at
 * once and again long after its modal has gone. Time is moved by hand around the pause of 1000 ms
 * between two modals.
 */
import { act, render, screen } from '@testing-library/react-native';
import { combineReducers, createStore } from 'redux';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import { Text } from '~/platform/kit';
import { ext } from '../const';
import { registerGlobalModalComponents } from '../services/globalModals';
import { modalQueueAdd, modalQueueEnable } from '../state/actions';
import { reducer } from '../state/reducer';
import { GlobalModalComponent } from './GlobalModalComponent';

/**
 * Set on each render of a Greeting, so it belongs to the modal drawn last; closeFirst keeps the
 * one of Anna.
 */
let close: () => void;
registerGlobalModalComponents({
  Greeting: ({ name, closeModal }: { name: string; closeModal: () => void }) => {
    close = closeModal;
    return <Text>{name}</Text>;
  },
});

const greet = (name: string) =>
  modalQueueAdd({ componentName: 'Greeting', componentProps: { name } });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('shows one modal after the other, and loses none to a second call', () => {
  const store = createStore(combineReducers({ [ext()]: reducer }) as never);
  render(<GlobalModalComponent />, { wrapper: withStore(store) });
  act(() => {
    store.dispatch(greet('Anna'));
    store.dispatch(greet('Bert'));
    store.dispatch(greet('Cora'));
  });
  // The queue collects entries before it is enabled but shows none.
  expect(screen.toJSON()).toBeNull();
  act(() => {
    store.dispatch(modalQueueEnable());
  });
  act(() => jest.advanceTimersByTime(400));
  expect(screen.getByText('Anna')).toBeTruthy();

  // Two calls in one act may take away only Anna; a second removal would cost Bert his turn.
  const closeFirst = close;
  act(() => {
    closeFirst();
    closeFirst();
  });
  // 900 ms is still within the pause; the 600 ms after it pass the 1000 mark, and Bert becomes the
  // head.
  act(() => jest.advanceTimersByTime(900));
  expect(screen.queryByText(/Anna|Bert|Cora/)).toBeNull();
  act(() => jest.advanceTimersByTime(600));
  act(() => closeFirst());
  act(() => jest.advanceTimersByTime(2000));
  expect(screen.getByText('Bert')).toBeTruthy();

  act(() => close());
  act(() => jest.advanceTimersByTime(500));
  // Comes 500 ms after Bert was closed. If it counted, a second removal would follow at 1500 ms,
  // after Bert's own at 1000, and Cora would be lost.
  act(() => closeFirst());
  act(() => jest.advanceTimersByTime(1500));
  act(() => jest.advanceTimersByTime(500));
  expect(screen.getByText('Cora')).toBeTruthy();

  act(() => close());
  act(() => jest.advanceTimersByTime(2000));
  expect(screen.toJSON()).toBeNull();
});
