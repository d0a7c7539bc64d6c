import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import type { NormalizedAddress } from '@/commerce/records/address';
import { useCardForm } from '@/features/payment/CreditCardForm/useCardForm';
import type { PaymentLock } from '@/screens/Checkout/types';
import { useBillingAddress } from './card/useBillingAddress';
import { useSavedCard } from './card/useSavedCard';
import { useGiftCards } from './giftCards/useGiftCards';

interface PaymentEntryProps {
  lock: PaymentLock;
  /** Absent where nothing is shipped. */
  shippingAddress?: NormalizedAddress;
}

function useEntry({ lock, shippingAddress }: PaymentEntryProps) {
  const [needSave, setNeedSave] = useState(false);
  const card = useCardForm();
  const saved = useSavedCard(card.dirty);
  const billing = useBillingAddress(shippingAddress);
  return {
    card,
    needSave,
    setNeedSave,
    ...saved,
    giftCards: useGiftCards(lock),
    billing,
    typed: [card.values, saved.code.values.cvv, billing.form.values, billing.useShippingAsBillingAddress],
  };
}

const PaymentEntryContext = createContext<ReturnType<typeof useEntry> | undefined>(undefined);

/**
 * Holds what the shopper types and chooses in order to pay. The payment step and its parts come and go with the
 * address, the delivery and the gift cards; this ends with the checkout. A keystroke redraws only who reads it.
 */
export function PaymentEntry({ children, ...props }: PropsWithChildren<PaymentEntryProps>) {
  return <PaymentEntryContext value={useEntry(props)}>{children}</PaymentEntryContext>;
}

export function usePaymentEntry() {
  const entry = useContext(PaymentEntryContext);
  if (!entry) throw new Error('A way to pay must be a child of <PaymentEntry />');
  return entry;
}
