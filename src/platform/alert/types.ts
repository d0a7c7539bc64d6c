export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface AlertOptions {
  /** Android: whether a tap outside, or the back button, closes the alert. */
  cancelable?: boolean;
  onDismiss?: () => void;
}

/** Shows the system's alert. Without buttons it has one, "OK". */
export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => void;
