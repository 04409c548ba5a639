// @ts-nocheck
// What becomes of errors that nobody has caught.

export function createErrorModels(phone) {
  /** The natives hand the script's errors over to React Native. */
  phone.meetError = (error) => {
    if (phone.hasEnded) return;
    const { ErrorUtils } = globalThis;
    if (ErrorUtils) ErrorUtils.reportFatalError(error);
    else phone.report('uncaught', error?.stack ?? String(error));
  };

  return {
    turbo: {
      ExceptionsManager: {
        reportException({ message, stack, isFatal }) {
          const frames = (stack ?? [])
            .slice(0, 8)
            .map((frame) => `  ${frame.methodName}:${frame.lineNumber}`);
          phone.report('error', [message, ...frames].join('\n'));
          if (!isFatal) return;
          phone.report('fatal', 'Android has emptied the screen, or iPhones have closed the app');
          phone.views.clear();
        },
      },
    },
  };
}
