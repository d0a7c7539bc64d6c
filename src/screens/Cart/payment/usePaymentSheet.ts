import { useState } from 'react';
import { sleep } from '@/foundation/utils/sleep';

/** Long enough for the sheet, or a full-screen page, to slide away. */
export const LEAVING_MS = 500;

export type PaymentSheet = ReturnType<typeof usePaymentSheet>;

/** The state of the sheet of payment choices. Its error message lasts until it is closed. */
export function usePaymentSheet() {
  const [isOpen, setOpen] = useState(false);
  const [isAside, setAside] = useState(false);
  const [errorMessage, setErrorMessage] = useState('');

  return {
    isVisible: isOpen && !isAside,
    errorMessage,
    clearError: () => setErrorMessage(''),
    openModal: () => setOpen(true),

    dismissModal() {
      setOpen(false);
      setErrorMessage('');
    },

    /** Also when the shopper has closed the sheet meanwhile: there is no other place for the message. */
    showError(message: string) {
      setErrorMessage(message);
      setOpen(true);
    },

    /** Hides the sheet for as long as a full-screen page shows: it would cover the page, or on iOS block it. */
    async makeWayFor<Result>(showPage: () => Promise<Result>): Promise<Result> {
      setAside(true);
      await sleep(LEAVING_MS);
      try {
        return await showPage();
      } finally {
        void sleep(LEAVING_MS).then(() => setAside(false));
      }
    },
  };
}
