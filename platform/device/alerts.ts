import { type AlertButton, type AlertOptions, Alert as SystemAlert } from 'react-native';
import { LENGTH_OF_A_DOUBLE_PRESS } from '../device/double-press';
import { AppState, os } from '../device/system';

interface Request {
  title: string;
  message?: string;
  buttons: AlertButton[];
  options: AlertOptions;
  isShown: boolean;
}

/** Android's, the newest last. */
let open: Request[] = [];
let answeredAt = Number.NEGATIVE_INFINITY;

function close(request: Request, answer?: () => void) {
  open = open.filter((other) => other !== request);
  answeredAt = performance.now();
  try {
    answer?.();
  } finally {
    showNewest();
  }
}

function press(request: Request, { onPress }: AlertButton) {
  if (performance.now() - answeredAt > LENGTH_OF_A_DOUBLE_PRESS) {
    close(request, onPress);
    return;
  }
  // A double press on the one before: nobody has read this one.
  request.isShown = false;
  showNewest();
}

function handleDismissal(request: Request) {
  request.isShown = false;
  const { cancelable, onDismiss } = request.options;
  if (cancelable && open.at(-1) === request) close(request, onDismiss);
  else showNewest();
}

function showNewest() {
  const request = open.at(-1);
  if (!request || request.isShown || AppState.currentState !== 'active') return;
  request.isShown = true;
  const buttons = request.buttons.map((button) => ({
    ...button,
    onPress: () => press(request, button),
  }));
  SystemAlert.alert(request.title, request.message, buttons, {
    ...request.options,
    onDismiss: () => handleDismissal(request),
  });
}

/** Nothing that is open comes again. */
export function forgetAlerts() {
  open = [];
}

if (os() === 'android') AppState.addEventListener('change', showNewest);

/**
 * The system's alert; a newer one lies above those that are open. Android has only one: it closes
 * the open one without an answer, and never shows what is asked for while the app is behind. So what
 * nobody has answered comes again there.
 */
export function showAlert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  options: AlertOptions = {},
): void {
  if (os() !== 'android') {
    SystemAlert.alert(title, message, buttons, options);
    return;
  }
  open.push({ title, message, buttons, options, isShown: false });
  showNewest();
}
