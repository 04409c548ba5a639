// What becomes of errors that nobody has caught.
import type { Models, Phone } from '../../types';

/**
 * Takes errors on two ways. `phone.meetError` offers an uncaught one to the script's global
 * `ErrorUtils` and reports it itself if there is none; `reportException` is what the script calls
 * to have an error shown, and a fatal one also empties the screen.
 */
interface Report {
  message: string;
  stack?: { methodName: string; lineNumber?: number }[];
  isFatal: boolean;
}

export function createErrorModels(phone: Phone): Models {
  /** The natives hand the script's errors over to its own `ErrorUtils`: `cxxreact/ErrorUtils.h`. */
  phone.meetError = (error) => {
    if (phone.hasEnded) return;
    // Looked up at each error, since the script may install it long after these models are made.
    const utils: { reportFatalError(error: unknown): void } | undefined = Reflect.get(
      globalThis,
      'ErrorUtils',
    );
    if (utils) utils.reportFatalError(error);
    else phone.report('uncaught', String((error instanceof Error && error.stack) || error));
  };

  return {
    turbo: {
      ExceptionsManager: {
        reportException({ message, stack = [], isFatal }: Report) {
          const frames = stack
            .slice(0, 8)
            .map((frame) => `  ${frame.methodName}:${frame.lineNumber}`);
          phone.report('error', [message, ...frames].join('\n'));
          // Other errors leave the views standing.
          if (!isFatal) return;
          phone.report('fatal', 'Android has emptied the screen, or iPhones have closed the app');
          phone.views.clear();
        },
      },
    },
  };
}
