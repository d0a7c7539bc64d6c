import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

type NotificationType = 'default' | 'success' | 'error';

export interface NotificationProps {
  children?: ReactNode;
  type?: NotificationType;
  isToast?: boolean;
  /** The overlay or screen that shows the banner. */
  componentId?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** How many milliseconds a toast shows; null keeps it until it is closed. */
  duration?: number | null;
  dismissable?: boolean;
}

export interface ToastOptions extends Omit<NotificationProps, 'children' | 'isToast' | 'componentId'> {
  /** For a toast that is taken back once it is no longer true. */
  id?: ToastId;
}

export enum ToastId {
  Offline = 'OFFLINE_TOAST',
  SignedOut = 'SIGNED_OUT_TOAST',
}
