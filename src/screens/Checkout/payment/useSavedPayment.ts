import { useState } from 'react';
import type { SavedPaymentMethod } from '@/commerce/records/payment';
import { logError } from '@/foundation/errors/logError';
import { useModals } from '@/framework/modals/useModals';

/** The saved card chosen for this order: at first, and whenever another becomes so, the account's default. */
export function useSavedPayment(
  savedPayments: SavedPaymentMethod[],
  isPaying: boolean,
  onChange: () => void,
) {
  const { showModal } = useModals();
  const defaultCard = savedPayments.find(({ defaultPaymentCard }) => defaultPaymentCard);
  const [choice, setChoice] = useState({ defaultId: defaultCard?.id, payment: defaultCard });

  // Saving a new card reloads the list, which must not swap the card that is being charged.
  if (defaultCard && defaultCard.id !== choice.defaultId && !isPaying) {
    setChoice({ defaultId: defaultCard.id, payment: defaultCard });
  }

  function setSavedPayment(payment: SavedPaymentMethod | undefined) {
    setChoice((current) => ({ ...current, payment }));
    onChange();
  }

  async function chooseFromList() {
    const { SavedPaymentsModal } = await import('./card/SavedPaymentsModal');
    const chosen = (await showModal(SavedPaymentsModal, { savedPayments }))?.savedPayment;
    if (chosen?.paymentCard) setSavedPayment(chosen);
  }

  return {
    savedPayment: choice.payment,
    dismissSavedPayment: () => setSavedPayment(undefined),
    openSavedPaymentsModal: () => chooseFromList().catch(logError),
  };
}
