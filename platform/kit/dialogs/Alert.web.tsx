import { flushSync } from 'react-dom';
import { createRoot, type Root } from 'react-dom/client';
import { shieldFromSecondPress } from '~/platform/device/press-shield';
import { AlertDialog, type AlertRequest } from './AlertDialog.web';
import type { AlertApi, AlertButton } from './alertTypes';

// A root of its own, so that alerts work before the app has drawn anything and
// outlive the screen that asked for them.
let root: Root | undefined;
let nextId = 0;
const waiting: AlertRequest[] = [];

function draw() {
  if (!root) {
    const container = document.createElement('div');
    document.body.appendChild(container);
    root = createRoot(container);
  }
  const request = waiting[0];
  root.render(
    request ? (
      <AlertDialog
        key={request.id}
        request={request}
        onClose={(button) => close(request, button)}
      />
    ) : null,
  );
}

function close(request: AlertRequest, button?: AlertButton) {
  if (waiting[0] !== request) return;
  waiting.shift();
  shieldFromSecondPress();
  flushSync(draw); // what the button does may move the focus, and an open alert holds it
  if (button) button.onPress?.();
  else request.onDismiss?.();
}

export const Alert: AlertApi = {
  alert(title, message, buttons, options) {
    if (waiting.some(({ isLast }) => isLast)) return;
    nextId += 1;
    waiting.push({
      id: nextId,
      title: title ?? '',
      message: message ?? '',
      buttons: buttons?.length ? buttons : [{ text: 'OK' }],
      cancelable: options?.cancelable === true,
      isLast: options?.isLast === true,
      onDismiss: options?.onDismiss,
    });
    if (waiting.length === 1) draw();
  },
};
