/*
 * Draws the payment step for gift cards, a typed or saved card and the additional methods. What
 * the shopper entered comes from usePaymentEntry; payment errors, the running flow and the calls
 * that place an order come from step. With isPaidByGiftCards set, the card views disappear and the
 * button places the order without checking a form here; otherwise payWithCard checks the entries
 * first. A gift card that doesn't cover the order still hides the additional methods.
 */
import { View } from 'react-native';
import type { OrderParts } from '@/commerce/orders/orderParts';
import type { SavedPaymentMethod } from '@/commerce/records/payment';
import { ErrorLine } from '@/components/FormTextInput/ErrorLine';
import { PaymentErrorStatuses, PaymentErrorTypes } from '@/features/payment/types';
import { logError } from '@/foundation/errors/logError';
import { checkForm } from '@/foundation/forms/checkForm';
import { keys, string } from '@/foundation/i18n/i18n';
import { useModals } from '@/framework/modals/useModals';
import { EditLink } from '@/screens/Checkout/EditLink';
import { useAppSelector } from '@/state/hooks';
import { getSavedPayments } from '@/state/selectors/account';
import { AdditionalPaymentMethods } from './AdditionalPaymentMethods';
import { CheckoutPaymentFooter } from './CheckoutPaymentFooter';
import { CreditCardPayment } from './card/CreditCardPayment';
import { SavedCardPayment } from './card/SavedCardPayment';
import { GiftCardSectionContainer } from './giftCards/GiftCardSectionContainer';
import { usePaymentEntry } from './PaymentEntry';
import type { PaymentStep } from './useCheckoutPayment';

export function RegularPayment({ step }: { step: PaymentStep }) {
  const { paymentError, runningFlow, isPaidByGiftCards, hasGiftCard } = step;
  const { showModal } = useModals();
  const savedPayments = useAppSelector(getSavedPayments);
  const { card, needSave, savedPayment, setSavedPayment, hasCardGone, code, billing } = usePaymentEntry();
  // True for any flow, whereas the footer shows loading only for 'card'. A flow started from
  // another method thus locks the card controls without making this button look busy.
  const isPaying = runningFlow !== undefined;

  // Called without a payment, it drops the saved card and so brings back the form for typing one.
  // The error is cleared because it concerned the previous choice.
  function choose(payment?: SavedPaymentMethod) {
    setSavedPayment(payment);
    step.clearError();
  }

  async function openSavedPaymentsModal() {
    // The import starts on the press, and its promise is passed on without waiting, so the modal's
    // code isn't loaded until someone asks for it.
    const cards = import('./card/SavedPaymentsModal').then((code) => code.SavedPaymentsModal);
    const chosen = (await showModal(cards, { savedPayments }))?.savedPayment;
    // Closing the modal without a choice, or choosing an entry that has no paymentCard, leaves the
    // current selection and any error as they were.
    if (chosen?.paymentCard) choose(chosen);
  }

  async function payWithCard(approved: OrderParts) {
    // Both checks start together, so an invalid card doesn't keep the billing address from being
    // read. For a saved card only the code is checked, as the card form isn't on screen.
    const [isValid, address] = await Promise.all([
      savedPayment ? checkForm(code) : checkForm(card),
      billing.readBilling(),
    ]);
    // Ends without an order or an exception, so to step.run this looks like a normal finish.
    if (!isValid || !address) return;
    const order = { approved, billing: address };
    // The saved card goes with its freshly typed code; needSave matters only for a typed card.
    if (savedPayment) await step.placeOrderWithToken(order, savedPayment, code.values.cvv);
    else await step.handlePlaceWithCard(order, card.values, needSave);
  }

  return (
    <View>
      {savedPayment && !isPaidByGiftCards && !isPaying && (
        <EditLink label={string(keys.accessibilityLabels.editPayment)} onPress={() => choose()} />
      )}
      <GiftCardSectionContainer step={step} />
      <ErrorLine message={step.errorAt(PaymentErrorTypes.CREDIT_CARD)} />
      <ErrorLine message={hasCardGone ? string(keys.checkout.cardGone) : ''} />
      {!isPaidByGiftCards &&
        (savedPayment ? (
          <SavedCardPayment card={savedPayment.paymentCard} />
        ) : (
          <CreditCardPayment
            errorStatus={
              paymentError.type === PaymentErrorTypes.CREDIT_CARD &&
              paymentError.status === PaymentErrorStatuses.SELECTED
            }
            isPaying={isPaying}
            onPressSavedPayments={
              savedPayments.length > 0 ? () => openSavedPaymentsModal().catch(logError) : undefined
            }
          />
        ))}
      {!isPaidByGiftCards && !hasGiftCard && <AdditionalPaymentMethods step={step} />}
      <CheckoutPaymentFooter
        hideRule={isPaidByGiftCards}
        step={step}
        loading={runningFlow === 'card'}
        onPressPlaceOrder={() =>
          step.run('card', isPaidByGiftCards ? step.handlePlaceWithGiftCard : payWithCard)
        }
      />
    </View>
  );
}
