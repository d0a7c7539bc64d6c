/*
 * Lays out the checkout from the flow, which says which step is current, open or skipped, and from
 * the cart its parent hands down. The first step always has a body, either an address or just an
 * e-mail. Delivery gets its body once the first step is behind the shopper, and payment only at
 * the third step with a cart present. No state is kept here: what the shopper does goes back
 * through the flow's handlers and the lock.
 */
import { StyleSheet, View } from 'react-native';
import type { NormalizedCart } from '@/commerce/records/cart';
import { ContactUsErrorSheet } from '@/components/ContactUsErrorSheet/ContactUsErrorSheet';
import { ErrorLine } from '@/components/FormTextInput/ErrorLine';
import { MicroSignin } from '@/features/signIn/MicroSignin/MicroSignin';
import { useChangeAnnouncement } from '@/foundation/hooks/useChangeAnnouncement';
import { keys, string } from '@/foundation/i18n/i18n';
import { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { useAppSelector } from '@/state/hooks';
import { getAccount } from '@/state/selectors/account';
import { getAvailablePayments } from '@/state/selectors/cart';
import { NO_ITEMS } from '@/state/selectors/noItems';
import { CheckoutAddress } from './address/CheckoutAddress';
import { CheckoutDelivery } from './delivery/CheckoutDelivery';
import { CheckoutEmail } from './email/CheckoutEmail';
import type { CheckoutFlow } from './flow/useCheckoutFlow';
import { CheckoutPayment } from './payment/CheckoutPayment';
import { STEP_PADDING, StepRow } from './StepRow';
import { BagSummary } from './summary/BagSummary';
import { CheckoutSteps, type PaymentLock } from './types';

interface CheckoutComponentProps {
  /**
   * Its notices serve as their own React keys below, so their texts have to differ from one
   * another.
   */
  lock: PaymentLock;
  flow: CheckoutFlow;
  /**
   * Null leaves the payment step without a body and gives the delivery step an empty list of
   * lines.
   */
  cart: NormalizedCart | null;
}

/**
 * Holds text keys, not texts; `string` looks them up at render, for the headings and for the
 * spoken announcement alike.
 */
const TITLES = {
  [CheckoutSteps.first]: keys.checkout.steps.address,
  [CheckoutSteps.second]: keys.checkout.steps.delivery,
  [CheckoutSteps.third]: keys.checkout.steps.payment,
};

/** The steps one below the other. A finished step stays as its own summary, drawn from the basket. */
export function CheckoutComponent({ lock, flow, cart }: CheckoutComponentProps) {
  const { actions, currentStep, shippingAddressIsRequired, skipDeliveryStep } = flow;
  const user = useAppSelector(getAccount);
  // Reduced to a boolean inside the selector, so the selected value changes only when PayPal's
  // availability does, not with every new payments object.
  const isPayPalEnabled = useAppSelector((state) => Boolean(getAvailablePayments(state)?.payPal));
  // Follows `openStep`, whereas the rows below go by `currentStep`.
  useChangeAnnouncement(string(TITLES[flow.openStep]));
  // `isReached` holds for the current step alone, so finished steps get false as well. Delivery is
  // held back while it loads: with `currentStep` at second and `isLoading` true the row gets
  // false, and when loading ends it turns true. StepRow reveals its heading on just that change,
  // so the shopper is brought to the step when there is something to choose.
  const stepProps = (step: CheckoutSteps) => ({
    title: string(TITLES[step]),
    isReached: currentStep === step && !(step === CheckoutSteps.second && flow.delivery.isLoading),
  });
  // The shared constant keeps one identity across renders, where a fresh empty array would look
  // like changed items each time.
  const lines = cart?.items ?? NO_ITEMS;
  // `||` rather than `??`, so that a blank e-mail in the basket also gives way to the account's.
  const firstStep = {
    email: cart?.customerInfo?.email || user?.email || '',
    edit: flow.getEdit(CheckoutSteps.first),
  };

  return (
    <>
      {/* Above all that it asks the shopper to check. */}
      {lock.notices.map((notice) => (
        <ErrorLine key={notice} message={notice} style={styles.notice} />
      ))}
      <BagSummary cart={cart} />

      {!user?.email && (
        <View style={styles.signIn}>
          <MicroSignin
            pageLocation={PageLocationType.Checkout}
            handleSuccessSignIn={actions.handleSuccessSignIn}
          />
        </View>
      )}

      {/* The forms start with what is known of the shopper. */}
      <StepRow key={user?.email} {...stepProps(CheckoutSteps.first)}>
        {shippingAddressIsRequired ? (
          <CheckoutAddress
            {...firstStep}
            savedAddress={flow.savedAddress}
            accountAddressesLoading={flow.accountAddressesLoading}
            addressBook={flow.addressBook}
            shippingAddressPresetting={flow.shippingAddressPresetting}
            onSaveAddress={flow.handleSaveAddress}
          />
        ) : (
          <CheckoutEmail
            {...firstStep}
            savedEmail={flow.savedEmail}
            setCustomerInfo={actions.handleSetCustomerInfo}
          />
        )}
      </StepRow>

      {!skipDeliveryStep && (
        <StepRow {...stepProps(CheckoutSteps.second)}>
          {currentStep !== CheckoutSteps.first && <CheckoutDelivery flow={flow} cartItems={lines} />}
        </StepRow>
      )}

      <StepRow {...stepProps(CheckoutSteps.third)}>
        {cart && currentStep === CheckoutSteps.third && (
          <CheckoutPayment
            cart={cart}
            lock={lock}
            openEdit={flow.openEdit}
            expressPayPalReady={isPayPalEnabled && flow.expressPayment === 'payPal'}
            dismissExpressPayPal={actions.dismissExpressPayPal}
            expressKlarnaReady={flow.expressPayment === 'klarna'}
            dismissExpressKlarna={actions.dismissExpressKlarna}
            checkoutDeliveryMethods={flow.delivery.options.me}
            receivesMessages={flow.receivesMessages}
            showStyleQuizAfterCompleteOrder={flow.signedInHere && !user?.c_vorerozivoroStyleQuiz}
          />
        )}
      </StepRow>

      <ContactUsErrorSheet isVisible={flow.showsErrorSheet} onClose={actions.closeErrorSheet} />
    </>
  );
}

/**
 * The sides use the rows' own padding, which keeps the notices and the sign-in box in line with
 * the steps.
 */
const styles = StyleSheet.create({
  notice: { marginHorizontal: STEP_PADDING, marginTop: 16, marginBottom: 0 },
  signIn: { paddingHorizontal: STEP_PADDING, paddingTop: 24 },
});
