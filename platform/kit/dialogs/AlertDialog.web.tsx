import { type CSSProperties, useEffect, useLayoutEffect, useRef } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import { hasLargeText, useStyle } from '../engine';
import { Text } from '../texts';
import { useBackButton } from '../useBackButton';
import type { AlertButton } from './alertTypes';

export interface AlertRequest {
  id: number;
  title: string;
  message: string;
  buttons: AlertButton[];
  cancelable: boolean;
  isLast: boolean;
  onDismiss?: () => void;
}

interface Props {
  request: AlertRequest;
  /** Without a button: closed by the back button. */
  onClose: (button?: AlertButton) => void;
}

// The element covers the page; the card inside is what people see.
const pageSize: CSSProperties = {
  width: '100%',
  height: '100%',
  maxWidth: '100%',
  maxHeight: '100%',
  margin: 0,
  padding: 0,
  border: 'none',
  display: 'flex',
  background: 'transparent',
};

export function AlertDialog({ request, onClose }: Props) {
  const { title, message, buttons, cancelable } = request;
  const dialog = useRef<HTMLDialogElement>(null);
  const style = useStyle('trellik.ui.Alert');
  const isStacked = buttons.length > 2 || hasLargeText();
  const goBack = () => cancelable && onClose();

  // The browser's top layer lies above every modal and keeps the focus inside. What had the focus
  // before gets it back from a dialog that is closed, but not from one that is only taken away.
  useLayoutEffect(() => {
    const element = dialog.current;
    element?.showModal();
    return () => element?.close();
  }, []);
  useBackButton(true, goBack);
  useEscape(goBack);

  return (
    <dialog
      ref={dialog}
      role="alertdialog"
      aria-label={title || message}
      data-testid="alert"
      style={pageSize}
    >
      <View style={style.backdrop}>
        <View style={style.card}>
          {title ? (
            <Text testID="alert.title" style={style.title}>
              {title}
            </Text>
          ) : null}
          {message ? (
            <ScrollView style={style.messageArea}>
              <Text testID="alert.message" style={style.message}>
                {message}
              </Text>
            </ScrollView>
          ) : null}
          <View style={[style.buttons, isStacked && style.manyButtons]}>
            {buttons.map((button, index) => (
              <Pressable
                // biome-ignore lint/suspicious/noArrayIndexKey: the buttons of an alert never change
                key={index}
                testID={`alert.button.${index}`}
                role="button"
                style={style.button}
                onPress={() => onClose(button)}
              >
                <Text style={[style.buttonText, style[`${button.style}ButtonText`]]}>
                  {button.text || 'OK'}
                </Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </dialog>
  );
}

/** Keeps the key from the browser, which would close the dialog, and from modals below. */
function useEscape(onEscape: () => void) {
  const handler = useRef(onEscape);
  handler.current = onEscape;
  useEffect(() => {
    const listener = (event: KeyboardEvent) => {
      if (event.key !== 'Escape') return;
      event.preventDefault();
      event.stopPropagation();
      if (event.type === 'keyup') handler.current();
    };
    window.addEventListener('keydown', listener, true);
    window.addEventListener('keyup', listener, true);
    return () => {
      window.removeEventListener('keydown', listener, true);
      window.removeEventListener('keyup', listener, true);
    };
  }, []);
}
