import { AppState } from '../device/system';

/** Resolves while the member sees the app: at once, or when they come back. */
export async function untilActive(): Promise<void> {
  if (AppState.currentState === 'active') return;
  await new Promise<void>((resolve) => {
    const listener = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      listener.remove();
      resolve();
    });
  });
}
