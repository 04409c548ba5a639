import { type AlertButton, type AlertOptions, Alert as SystemAlert } from 'react-native';
import { LENGTH_OF_A_DOUBLE_PRESS } from '../device/double-press';
import { AppState, os } from '../device/system';

interface Options extends AlertOptions {
  /** Tells what has been paid for, and is never forgotten unread. */
  isOutcome?: boolean;
}

interface Request {
  title: string;
  message?: string;
  buttons: AlertButton[];
  options: Options;
  /** By `performance.now()`; nothing while it isn't on show. Tells one showing from the next. */
  shownAt?: number;
}

/** What nobody has answered yet, the newest last. */
let open: Request[] = [];
let answeredAt = Number.NEGATIVE_INFINITY;

const isShown = ({ shownAt }: Request) => shownAt !== undefined;

function close(request: Request, answer?: () => void) {
  open = open.filter((other) => other !== request);
  // Android has only one, and may have lost another.
  if (os() === 'android') for (const other of open) other.shownAt = undefined;
  answeredAt = performance.now();
  try {
    answer?.();
  } finally {
    showNewest();
  }
}

function press(request: Request, { onPress }: AlertButton) {
  // Of an earlier showing.
  if (!open.includes(request)) return;
  if (performance.now() - answeredAt > LENGTH_OF_A_DOUBLE_PRESS) {
    close(request, onPress);
    return;
  }
  // A double press on the one before: nobody has read this one.
  request.shownAt = undefined;
  showNewest();
}

function handleDismissal(request: Request, shownAt: number) {
  // Two alerts of one moment both lie open on Android: the lower one is closed when it is shown again.
  if (shownAt !== request.shownAt) return;
  request.shownAt = undefined;
  const { cancelable, onDismiss } = request.options;
  if (cancelable && open.at(-1) === request) close(request, onDismiss);
  else showNewest();
}

function showNewest() {
  const request = open.at(-1);
  if (!request || isShown(request) || AppState.currentState !== 'active') return;
  const shownAt = performance.now();
  request.shownAt = shownAt;
  const buttons = request.buttons.map((button) => ({
    ...button,
    onPress: () => press(request, button),
  }));
  SystemAlert.alert(request.title, request.message, buttons, {
    ...request.options,
    onDismiss: () => handleDismissal(request, shownAt),
  });
}

/** Only iPhones keep an alert open below others, and until it is answered. */
const staysOpen = (request: Request) => isShown(request) && os() !== 'android';

/** Nothing that waits is shown any more, but for outcomes. */
export function forgetAlerts() {
  open = open.filter((request) => request.options.isOutcome || staysOpen(request));
}

/** For a new window of the app: iPhones have closed the alerts with the earlier one, and tell nobody. */
export function showAlertsAgain() {
  for (const request of open.filter(staysOpen)) request.shownAt = undefined;
  showNewest();
}

/** Milliseconds between two looks. */
const PAUSE = 250;
const LONGEST_WAIT = 60_000;

/**
 * Await it before the script ends: the buttons of an open alert would do nothing any more, and its
 * window would take all presses on iPhones. Android may have lost an alert, which holds nothing up for
 * ever; a restart that nobody waits for gives `Infinity`.
 */
export async function untilAlertsAreAnswered(longest = LONGEST_WAIT): Promise<void> {
  // Pauses are counted, since clocks run on while the app is behind.
  for (let waited = 0; open.length > 0; waited += PAUSE) {
    if (waited >= longest) open = open.filter(staysOpen);
    if (open.length > 0) await new Promise((resolve) => setTimeout(resolve, PAUSE));
  }
}

/** Milliseconds that a busy script may need to hear that the app has left. */
const LATENESS = 1000;

AppState.addEventListener('change', (state) => {
  const newest = open.at(-1);
  // Until the script hears of it, Android drops what is asked for.
  const mayBeLost = os() === 'android' && state !== 'active';
  if (newest?.shownAt && mayBeLost && performance.now() - newest.shownAt < LATENESS)
    newest.shownAt = undefined;
  showNewest();
});

/**
 * The system's alert; a newer one lies above those that are open. No system shows what is asked for
 * while the app is behind: it waits for the return. Android has only one, and closes the open one
 * without an answer: it comes again.
 */
export function showAlert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  options: Options = {},
): void {
  open.push({ title, message, buttons, options });
  showNewest();
}
