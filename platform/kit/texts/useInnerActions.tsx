/*
 * Lets press areas tell the one around them of themselves through a context. An inner area
 * registers its label and handler in an effect; the outer one keeps them in its state and returns
 * props with an action for each.
 */
import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import type {
  AccessibilityActionEvent,
  GestureResponderEvent,
  TouchableOpacityProps,
} from 'react-native';
import { os } from '~/platform/device/system';
import { getPressName } from './getSpokenName';

interface InnerButton {
  label: string;
  press: () => void;
}

type Register = (button: InnerButton) => () => void;

const Surrounding = createContext<Register | undefined>(undefined);

/**
 * Screen readers on iPhones take a press area as one thing, with all that lies in it. The buttons
 * inside become its actions there.
 */
export function useInnerActions(props: TouchableOpacityProps): TouchableOpacityProps {
  const register = useContext(Surrounding);
  const [buttons, setButtons] = useState<readonly InnerButton[]>([]);
  // Kept in a ref so that it stays the same function; otherwise the effects of the buttons would
  // run again after each render.
  const add = useRef<Register>((button) => {
    setButtons((known) => [...known, button]);
    return () => setButtons((known) => known.filter((other) => other !== button));
  }).current;

  const { onPress, onAccessibilityAction, accessibilityActions = [] } = props;
  const press = useRef(onPress);
  // Renewed at each render, so a registered button calls its latest handler without registering
  // again.
  press.current = onPress;
  const label = register && onPress && !props.disabled ? getPressName(props) : undefined;
  useEffect(
    () =>
      label
        ? register?.({ label, press: () => press.current?.({} as GestureResponderEvent) })
        : undefined,
    [register, label],
  );

  // Without a provider, as on Android, the areas inside find nothing to register with.
  if (os() !== 'ios' || !onPress) return props;
  const children: ReactNode = <Surrounding value={add}>{props.children}</Surrounding>;
  if (!buttons.length) return { ...props, children };
  const inner = buttons.map((button) => ({ name: button.label, label: button.label }));
  return {
    ...props,
    children,
    accessibilityActions: [...accessibilityActions, ...inner],
    // Of two buttons with the same label the first registered is pressed. Names that fit no button
    // go to the area's own handler.
    onAccessibilityAction: (event: AccessibilityActionEvent) => {
      const chosen = buttons.find((button) => button.label === event.nativeEvent.actionName);
      if (chosen) chosen.press();
      else onAccessibilityAction?.(event);
    },
  };
}
