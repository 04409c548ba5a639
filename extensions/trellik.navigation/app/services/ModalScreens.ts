/*
 * Keeps the screens that may open as modals and opens them by name in the `MODAL` stack. A name
 * must be registered before `openInModal` accepts it; the array keeps the entries in order, the
 * set answers whether a name is known.
 */
import { MODAL } from '../const';
import type { RouteParams, ScreenComponent } from '../types';
import { closeStack, openStack } from './NavigationStacks';

export interface ModalScreen {
  name: string;
  /** Without one the app's screen of that name is shown. */
  component?: ScreenComponent;
  initialParams?: RouteParams;
  options?: object;
  [field: string]: unknown;
}

const modalScreens: ModalScreen[] = [];
const registeredNames = new Set<string>();

export const getModalScreens = () => modalScreens;

/** The first registration of a name wins. */
export function registerModalScreens(screens?: readonly (string | ModalScreen)[]) {
  // A missing list does nothing. An entry without a name throws, and those before it stay
  // registered.
  for (const entry of screens ?? []) {
    const screen = typeof entry === 'string' ? { name: entry } : entry;
    if (!screen?.name) {
      throw new Error(
        `Attempted to register invalid modal screen with configuration: ${JSON.stringify(entry)}`,
      );
    }
    if (registeredNames.has(screen.name)) continue;
    registeredNames.add(screen.name);
    modalScreens.push(screen);
  }
}

export function openInModal(name: string, params?: RouteParams) {
  // `openStack` lets `MODAL` through even when it is not a registered stack and then checks no
  // screen name, so that happens here.
  if (!registeredNames.has(name)) {
    console.warn('Attempting to navigate to modal screen that is not registered');
    return;
  }
  openStack(MODAL, { ...params }, name);
}

export function closeModal() {
  closeStack(MODAL);
}

/** The screens that may open over the whole app. */
export const ModalScreens = { registerModalScreens, getModalScreens };
