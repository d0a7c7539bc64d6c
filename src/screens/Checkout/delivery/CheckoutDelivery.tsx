/*
 * Lays out the delivery step in its two states, choosing and chosen. Without a saved delivery, or
 * while the step is open for editing, it shows the choice; otherwise it sums up what was saved,
 * for shipping and pick-up apart. Messages about loading, failure and orders that are not offered
 * stand above either state, since they depend on the options and not on what was saved. The flow
 * object owns all of this state.
 */
import { StyleSheet, View } from 'react-native';
import type { CartItem } from '@/commerce/records/cart';
import { TextInputError } from '@/components/FormTextInput/TextInputError';
import { keys, string } from '@/foundation/i18n/i18n';
import { RetryButton } from '@/foundation/navigation/RetryButton';
import { EditLink } from '@/screens/Checkout/EditLink';
import type { CheckoutFlow } from '@/screens/Checkout/flow/useCheckoutFlow';
import { StepSpinner } from '@/screens/Checkout/StepSpinner';
import { CheckoutSteps } from '@/screens/Checkout/types';
import { DeliveryChoice } from './DeliveryChoice';
import { DeliverySummary } from './DeliverySummary';
import { EligibilityNote } from './EligibilityNote';

interface CheckoutDeliveryProps {
  flow: CheckoutFlow;
  cartItems: CartItem[];
}

/** The second step: one block for what is shipped and one for what is picked up. */
export function CheckoutDelivery({ flow, cartItems }: CheckoutDeliveryProps) {
  // The two are independent: `delivery` is what can be had now, `savedDelivery` what was settled
  // before. The shipping summary needs both, as its note sorts the lines by the options on offer.
  const { delivery, savedDelivery } = flow;
  // May be missing, in which case there is no edit link and a saved delivery stays closed.
  const edit = flow.getEdit(CheckoutSteps.second);

  return (
    <View style={styles.blocks}>
      {edit && (
        <EditLink
          label={string(keys.accessibilityLabels.editDeliveryOptions)}
          isOpen={edit.isOpen}
          onPress={edit.toggle}
        />
      )}
      {!delivery.isOffered && <TextInputError errorsMessage={string(keys.checkout.ordersNotOffered)} />}
      {delivery.isLoading && <StepSpinner label={string(keys.checkout.steps.delivery)} />}
      {delivery.hasFailed && (
        <>
          <TextInputError errorsMessage={string(keys.errors.common)} />
          <RetryButton onPress={delivery.loadAgain} />
        </>
      )}
      {!savedDelivery || edit?.isOpen ? (
        <DeliveryChoice flow={flow} cartItems={cartItems} />
      ) : (
        <>
          {savedDelivery.me && (
            <DeliverySummary title={string(keys.checkout.me)} option={savedDelivery.me}>
              <EligibilityNote
                option={savedDelivery.me}
                cartItems={cartItems}
                deliveryOptions={delivery.options.me}
              />
            </DeliverySummary>
          )}
          {savedDelivery.bopis && (
            <DeliverySummary title={string(keys.checkout.store)} option={savedDelivery.bopis} />
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 22 },
});
