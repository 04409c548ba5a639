import { type AlertButton, type AlertOptions, Alert as SystemAlert } from 'react-native';
import { LENGTH_OF_A_DOUBLE_PRESS } from '../device/double-press';
import { AppState, os } from '../device/system';

interface Request {
  title: string;
  message?: string;
  buttons: AlertButton[];
  options: AlertOptions;
  isShown: boolean;
  /** How often it has been shown. */
  showings: number;
}

/** What nobody has answered yet, the newest last. */
let open: Request[] = [];
let answeredAt = Number.NEGATIVE_INFINITY;

function close(request: Request, answer?: () => void) {
  open = open.filter((other) => other !== request);
  // Android has only one, and may have lost another: one that is asked for while the app leaves.
  if (os() === 'android') for (const other of open) other.isShown = false;
  answeredAt = performance.now();
  try {
    answer?.();
  } finally {
    showNewest();
  }
}

function press(request: Request, { onPress }: AlertButton) {
  // Answered already, in another showing.
  if (!open.includes(request)) return;
  if (performance.now() - answeredAt > LENGTH_OF_A_DOUBLE_PRESS) {
    close(request, onPress);
    return;
  }
  // A double press on the one before: nobody has read this one.
  request.isShown = false;
  showNewest();
}

function handleDismissal(request: Request, showing: number) {
  // Two alerts of one moment both lie open on Android: the lower one is closed when it is shown again.
  if (showing !== request.showings) return;
  request.isShown = false;
  const { cancelable, onDismiss } = request.options;
  if (cancelable && open.at(-1) === request) close(request, onDismiss);
  else showNewest();
}

function showNewest() {
  const request = open.at(-1);
  if (!request || request.isShown || AppState.currentState !== 'active') return;
  request.isShown = true;
  request.showings += 1;
  const { showings } = request;
  const buttons = request.buttons.map((button) => ({
    ...button,
    onPress: () => press(request, button),
  }));
  SystemAlert.alert(request.title, request.message, buttons, {
    ...request.options,
    onDismiss: () => handleDismissal(request, showings),
  });
}

/** Nothing that waits is shown any more. On iPhones those below stay open until they are answered. */
export function forgetAlerts() {
  open = os() === 'android' ? [] : open.filter(({ isShown }) => isShown);
}

/** Milliseconds between two looks, and how many of them: a minute in all. */
const PAUSE = 250;
const MOST_LOOKS = 240;

/**
 * Await it before the script ends: the buttons of an open alert would do nothing any more, and its
 * window would take all presses on iPhones. An alert that the system has lost holds nothing up for ever.
 */
export async function untilAlertsAreAnswered(): Promise<void> {
  // Looks are counted, since clocks run on while the app is behind.
  for (let looks = 0; open.length > 0; looks += 1) {
    if (looks === MOST_LOOKS) open = [];
    else await new Promise((resolve) => setTimeout(resolve, PAUSE));
  }
}

AppState.addEventListener('change', showNewest);

/**
 * The system's alert; a newer one lies above those that are open. No system shows what is asked for
 * while the app is behind: it waits for the return. Android has only one, and closes the open one
 * without an answer: it comes again.
 */
export function showAlert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  options: AlertOptions = {},
): void {
  open.push({ title, message, buttons, options, isShown: false, showings: 0 });
  showNewest();
}
