import { StyleSheet, View } from 'react-native';
import { checkIsVGCAndDonationOnlyCart, checkShippingAddressIsRequired } from '@/commerce/cart/lines';
import type { NormalizedAddress } from '@/commerce/records/address';
import type { NormalizedCart } from '@/commerce/records/cart';
import { ContactUsErrorSheet } from '@/components/ContactUsErrorSheet/ContactUsErrorSheet';
import { MicroSignin } from '@/features/signIn/MicroSignin/MicroSignin';
import { keys, string } from '@/foundation/i18n/i18n';
import { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { useAppSelector } from '@/state/hooks';
import type { getAccount } from '@/state/selectors/account';
import { getIsVirtualGiftCardOnlyCart } from '@/state/selectors/cart';
import { NO_ITEMS } from '@/state/selectors/noItems';
import { CheckoutAddress } from './address/CheckoutAddress';
import { CheckoutDelivery } from './delivery/CheckoutDelivery';
import { CheckoutEmail } from './email/CheckoutEmail';
import type { FlowActions } from './flow/createFlowActions';
import type { FlowState } from './flow/flowReducer';
import { CheckoutPayment } from './payment/CheckoutPayment';
import { STEP_PADDING, StepRow } from './StepRow';
import { BagSummary } from './summary/BagSummary';
import { CheckoutSteps, type PaymentLock } from './types';

interface CheckoutComponentProps {
  componentId: string;
  lock: PaymentLock;
  flow: FlowState;
  actions: FlowActions;
  cart: NormalizedCart | null;
  user: ReturnType<typeof getAccount>;
  shippingAddress?: NormalizedAddress;
  isPayPalEnabled: boolean;
}

/** The steps one below the other. A finished step stays as its own summary. */
export function CheckoutComponent({ flow, actions, cart, user, ...props }: CheckoutComponentProps) {
  const lines = cart?.items ?? NO_ITEMS;
  const shippingAddressIsRequired = checkShippingAddressIsRequired(lines);
  const skipDeliveryStep = checkIsVGCAndDonationOnlyCart(lines);
  const isVirtualGiftCardOnlyCart = useAppSelector(getIsVirtualGiftCardOnlyCart);
  const customerInfoEmail = cart?.customerInfo?.email;
  const email = customerInfoEmail || user?.email || '';

  return (
    <>
      <BagSummary cart={cart} />

      {!user?.email && (
        <View style={styles.signIn}>
          <MicroSignin
            pageLocation={PageLocationType.Checkout}
            handleSuccessSignIn={actions.handleSuccessSignIn}
          />
        </View>
      )}

      <StepRow key={flow.round} title={string(keys.checkout.steps.address)}>
        {shippingAddressIsRequired ? (
          <CheckoutAddress
            email={email}
            error={flow.error}
            savedAddress={flow.savedAddress}
            accountAddressesLoading={flow.accountAddressesLoading}
            shippingAddressPresetting={flow.shippingAddressPresetting}
            onSaveAddress={actions.handleSaveAddress}
          />
        ) : (
          <CheckoutEmail
            email={email}
            customerInfoEmail={customerInfoEmail}
            skipDeliveryStep={skipDeliveryStep}
            setCustomerInfo={actions.handleSetCustomerInfo}
            handleSetPreselectedCustomerEmail={actions.handleSetPreselectedCustomerEmail}
          />
        )}
      </StepRow>

      {!skipDeliveryStep && (
        <StepRow title={string(keys.checkout.steps.delivery)}>
          {(flow.savedDelivery || flow.currentStep === CheckoutSteps.second) && (
            <CheckoutDelivery
              cartId={cart?.id}
              cartItems={lines}
              savedAddress={flow.savedAddress}
              savedDelivery={flow.savedDelivery}
              preselectedDelivery={flow.preselectedDelivery}
              shippingAddressIsRequired={shippingAddressIsRequired}
              handleSaveDelivery={actions.handleSaveDelivery}
              handleSetPreselectedDelivery={actions.handleSetPreselectedDelivery}
              handleReloadedDelivery={actions.handleReloadedDelivery}
            />
          )}
        </StepRow>
      )}

      <StepRow title={string(keys.checkout.steps.payment)}>
        {flow.currentStep === CheckoutSteps.third && (
          <CheckoutPayment
            savedAddress={props.shippingAddress}
            componentId={props.componentId}
            lock={props.lock}
            savedPayments={user?.paymentInstruments ?? NO_ITEMS}
            skipDeliveryStep={skipDeliveryStep}
            shippingAddressIsRequired={shippingAddressIsRequired}
            isVirtualGiftCardOnlyCart={isVirtualGiftCardOnlyCart}
            expressPayPalReady={props.isPayPalEnabled && flow.readyExpressPayment === 'payPal'}
            dismissExpressPayPal={actions.dismissExpressPayPal}
            expressKlarnaReady={flow.readyExpressPayment === 'klarna'}
            dismissExpressKlarna={actions.dismissExpressKlarna}
            checkoutDeliveryMethods={flow.checkoutDeliveryMethods}
            showStyleQuizAfterCompleteOrder={flow.signedInHere && !user?.c_vorerozivoroStyleQuiz}
          />
        )}
      </StepRow>

      <ContactUsErrorSheet isVisible={flow.showsErrorSheet} onClose={actions.closeErrorSheet} />
    </>
  );
}

const styles = StyleSheet.create({
  signIn: { paddingHorizontal: STEP_PADDING, paddingTop: 24 },
});
