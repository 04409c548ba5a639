// The keyboard: which field it writes to, and what a member can't do with it.
import type { Phone } from '../types';
import type { Dispatch, Props, View } from './tree';

interface Tree {
  dispatch: Dispatch;
  /** The view as it was drawn last. */
  findCurrent(view: View): View;
}

export function createKeyboard(phone: Phone, { dispatch, findCurrent }: Tree) {
  const { screen } = phone;
  let focused: View | undefined;

  function report(change: 'Show' | 'Hide', height: number) {
    const { width, height: bottom } = screen;
    const endCoordinates = { screenX: 0, screenY: bottom - height, width, height };
    const event = { startCoordinates: endCoordinates, endCoordinates, duration: 250 };
    if (phone.os === 'ios') phone.emit(`keyboardWill${change}`, event);
    phone.emit(`keyboardDid${change}`, event);
  }

  /** iPhones' number pads have no key that closes them: a bar above does, in English unless told. */
  const isUnclosable = ({ keyboardType = '', inputAccessoryViewButtonLabel: label }: Props) =>
    phone.os === 'ios' && /^(numeric|(number|phone|decimal)-pad)$/.test(keyboardType) && !label;

  /**
   * React Native's `RCTTextInputComponentView.mm` refuses every change that leaves a text too long, a
   * deleted letter among them.
   */
  const isStuck = ({ text = '', maxLength = Infinity }: Props) =>
    phone.os === 'ios' && text.length > maxLength;

  return {
    /** The keyboard stays until another field takes it or the app closes it. */
    focus(field: View) {
      const last = focused;
      if (last?.tag === field.tag) return;
      focused = field;
      if (last) dispatch(findCurrent(last), 'topBlur');
      dispatch(field, 'topFocus');
      if (!last) report('Show', 300);
    },
    blur(field: View) {
      if (focused?.tag !== field.tag) return;
      focused = undefined;
      dispatch(field, 'topBlur');
      report('Hide', 0);
    },
    /** Looks at a field that is there for the first time. */
    check({ props }: View) {
      if (isUnclosable(props))
        phone.report('keyboard', `No word closes the number pad of "${props.placeholder}"`);
      if (isStuck(props)) phone.report('keyboard', `Nothing can be deleted from "${props.text}"`);
    },
  };
}
