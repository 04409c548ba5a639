export interface AlertButton {
  text?: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface AlertOptions {
  /** The back button closes the alert too. */
  cancelable?: boolean;
  /** Called when the alert was closed without a button. */
  onDismiss?: () => void;
  /** While it is open, further alerts are not shown, neither now nor later. */
  isLast?: boolean;
  /** Tells what has been paid for: it is shown although the same words stand already, or the last ones come. */
  isOutcome?: boolean;
}

export interface AlertApi {
  /** Shows the system's alert; without buttons it gets one "OK". */
  alert(
    title?: string | null,
    message?: string | null,
    buttons?: AlertButton[],
    options?: AlertOptions,
  ): void;
}
