import { useRef } from 'react';
import { View } from 'react-native';
import { PaymentErrorStatuses, PaymentErrorTypes } from '@/features/payment/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { EditLink } from '@/screens/Checkout/EditLink';
import { useAppSelector } from '@/state/hooks';
import { getIsPaidByGiftCards } from '@/state/selectors/cart';
import { AdditionalPaymentMethods } from './AdditionalPaymentMethods';
import { CheckoutPaymentFooter } from './CheckoutPaymentFooter';
import { CreditCardPayment } from './card/CreditCardPayment';
import { SavedCardPayment } from './card/SavedCardPayment';
import { GiftCardSectionContainer } from './giftCards/GiftCardSectionContainer';
import { PaymentErrorLine } from './PaymentErrorLine';
import type { CardBlockHandle } from './types';
import type { PaymentStep } from './useCheckoutPayment';

interface RegularPaymentProps {
  step: PaymentStep;
  enableSavedPayments: boolean;
}

export function RegularPayment({ step, enableSavedPayments }: RegularPaymentProps) {
  const { paymentError, runningFlow, savedPayment } = step;
  const isPaidByGiftCards = useAppSelector(getIsPaidByGiftCards);
  const cardBlock = useRef<CardBlockHandle>(null);
  const isPaying = runningFlow !== undefined;

  const placeOrder = () =>
    step.run('card', (approved) =>
      isPaidByGiftCards
        ? step.handlePlaceWithGiftCard(approved)
        : cardBlock.current?.handleSavePayment(approved),
    );

  const card = savedPayment ? (
    <SavedCardPayment
      key={savedPayment.id}
      ref={cardBlock}
      billing={step.billing}
      card={savedPayment.paymentCard}
      handlePlaceWithToken={(order, cvv) => step.placeOrderWithToken(order, savedPayment, cvv)}
    />
  ) : (
    <CreditCardPayment
      ref={cardBlock}
      billing={step.billing}
      errorStatus={
        paymentError.type === PaymentErrorTypes.CREDIT_CARD &&
        paymentError.status === PaymentErrorStatuses.SELECTED
      }
      isPaying={isPaying}
      onPlaceOrder={step.handlePlaceWithCard}
      onPressSavedPayments={enableSavedPayments ? step.openSavedPaymentsModal : undefined}
    />
  );

  return (
    <View>
      {savedPayment && !isPaidByGiftCards && !isPaying && (
        <EditLink label={string(keys.accessibilityLabels.editPayment)} onPress={step.dismissSavedPayment} />
      )}
      <GiftCardSectionContainer step={step} />
      <PaymentErrorLine paymentError={paymentError} type={PaymentErrorTypes.CREDIT_CARD} />
      {!isPaidByGiftCards && card}
      <AdditionalPaymentMethods step={step} cardBlock={cardBlock} />
      <CheckoutPaymentFooter
        hideRule={isPaidByGiftCards}
        step={step}
        loading={runningFlow === 'card'}
        onPressPlaceOrder={placeOrder}
      />
    </View>
  );
}
