export type ToastDuration = 'short' | 'long';

/** False where the system has no toasts: only Android phones do. */
export const showSystemToast = (_text: string, _duration: ToastDuration): boolean => false;
