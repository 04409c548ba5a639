import { flushSync } from 'react-dom';
import { createRoot, type Root } from 'react-dom/client';
import { shieldFromSecondPress } from '~/platform/device/press-shield';
import { AlertDialog, type AlertRequest } from './AlertDialog.web';
import type { AlertApi, AlertButton } from './alertTypes';
import { readAlertText } from './readAlertText';

// A root of its own, so that alerts work before the app has drawn anything and
// outlive the screen that asked for them.
let root: Root | undefined;
let nextId = 0;
/** The newest first: as on phones it lies above the others, whose answer may depend on it. */
const open: AlertRequest[] = [];

function draw() {
  if (!root) {
    const container = document.createElement('div');
    document.body.appendChild(container);
    root = createRoot(container);
  }
  const [request] = open;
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
  if (open[0] !== request) return;
  open.shift();
  shieldFromSecondPress();
  flushSync(draw); // what the button does may move the focus, and an open alert holds it
  if (button) button.onPress?.();
  else request.onDismiss?.();
}

export const Alert: AlertApi = {
  alert(title, message, buttons, options) {
    if (open.some(({ isLast }) => isLast)) return;
    nextId += 1;
    open.unshift({
      id: nextId,
      title: readAlertText(title),
      message: readAlertText(message),
      buttons: buttons?.length ? buttons : [{ text: 'OK' }],
      cancelable: options?.cancelable === true,
      isLast: options?.isLast === true,
      onDismiss: options?.onDismiss,
    });
    draw();
  },
};
