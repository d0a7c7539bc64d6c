import { useState } from 'react';
import { sleep } from '@/foundation/utils/sleep';
import { useHasLeft } from '@/platform/navigation/useHasLeft';

/** Long enough for the sheet, or a full-screen page, to slide away. */
export const LEAVING_MS = 500;

export type PaymentSheet = ReturnType<typeof usePaymentSheet>;

/** The state of the sheet of payment choices. Its error message lasts until it is closed. */
export function usePaymentSheet() {
  const [isOpen, setOpen] = useState(false);
  const [isAside, setAside] = useState(false);
  const [errorMessage, setErrorMessage] = useState('');
  const hasLeft = useHasLeft();

  return {
    isVisible: isOpen && !isAside,
    errorMessage,
    /** Whether the shopper has gone from the bag, after which a way to pay must put nothing in front of them. */
    hasLeft,
    clearError: () => setErrorMessage(''),
    openModal: () => setOpen(true),

    dismissModal() {
      setOpen(false);
      setErrorMessage('');
    },

    /** Also when the shopper has closed the sheet meanwhile: there is no other place for the message. */
    showError(message: string) {
      setErrorMessage(message);
      setOpen(!hasLeft());
    },

    /** Hides the sheet for as long as a full-screen page shows: it would cover the page, or on iOS block it. */
    async makeWayFor<Result>(showPage: () => Promise<Result>): Promise<Result | undefined> {
      setAside(true);
      await sleep(LEAVING_MS);
      try {
        if (!hasLeft()) return await showPage();
        setOpen(false);
        return undefined;
      } finally {
        void sleep(LEAVING_MS).then(() => setAside(false));
      }
    },
  };
}
