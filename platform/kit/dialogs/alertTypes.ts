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
  /** What follows it ends this run of the app: no later alert shows. */
  isLast?: boolean;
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
