import { useState } from 'react';
import { Notification } from '@/foundation/toast/Notification';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { useLatest } from '@/platform/utils/useLatest';

export type PaymentSheet = ReturnType<typeof usePaymentSheet>;

/** The state of the sheet of payment choices. Its error message lasts until it is closed. */
export function usePaymentSheet() {
  const [isVisible, setVisible] = useState(false);
  const [errorMessage, setErrorMessage] = useState('');
  const hasLeft = useHasLeft();
  const isShown = useLatest(isVisible);

  return {
    isVisible,
    errorMessage,
    /** Whether the shopper has gone from the bag, after which a way to pay must put nothing in front of them. */
    hasLeft,
    isShown: () => isShown.current,
    clearError: () => setErrorMessage(''),
    openModal: () => setVisible(true),

    dismissModal() {
      setVisible(false);
      setErrorMessage('');
    },

    /** Opens the sheet again if the shopper has closed it meanwhile: in the bag there is no other place for the message. */
    showError(message: string) {
      if (hasLeft()) return Notification.showToast(message, { type: 'error' });
      setErrorMessage(message);
      setVisible(true);
    },

    /** Shows a full-screen page in the sheet's place. */
    async makeWayFor<Result>(showPage: () => Promise<Result>): Promise<Result | undefined> {
      if (!hasLeft()) return showPage();
      setVisible(false);
      return undefined;
    },
  };
}
