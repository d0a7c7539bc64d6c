/*
 * Turns one options object, or a bare string, into a call of the platform's `alert` with its
 * title, text and buttons. A bare string passes no buttons, while options pass one or two.
 */
import { alert } from '@/platform/alert/alert';
import type { AlertButton } from '@/platform/alert/types';
import { tr, trKeys } from './translations';

export interface AlertOptions {
  title: string;
  text?: string;
  confirmButtonText?: string;
  onConfirm?: () => void;
  showCancelButton?: boolean;
  cancelButtonText?: string;
  onCancel?: () => void;
}

export const Alert = {
  alert(options: string | AlertOptions): void {
    if (typeof options === 'string') {
      alert(options);
      return;
    }
    const { ok, cancel } = trKeys.keldane.alertDefaults;
    // The translated caption stands in for null or undefined only, so an empty string is kept.
    const confirmButton: AlertButton = {
      text: options.confirmButtonText ?? tr.string(ok),
      onPress: options.onConfirm,
    };
    const cancelButton: AlertButton = {
      text: options.cancelButtonText ?? tr.string(cancel),
      style: 'cancel',
      onPress: options.onCancel,
    };
    alert(
      options.title,
      options.text,
      options.showCancelButton ? [cancelButton, confirmButton] : [confirmButton],
    );
  },
};
