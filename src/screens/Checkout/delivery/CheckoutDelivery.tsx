import { StyleSheet, View } from 'react-native';
import type { CartItem } from '@/commerce/records/cart';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { TextInputError } from '@/components/FormTextInput/TextInputError';
import { keys, string } from '@/foundation/i18n/i18n';
import { RetryButton } from '@/foundation/navigation/RetryButton';
import { EditLink } from '@/screens/Checkout/EditLink';
import { StepSpinner } from '@/screens/Checkout/StepSpinner';
import { CheckoutDeliveryOptions } from './CheckoutDeliveryOptions';
import { DeliverySummary } from './DeliverySummary';
import { EligibilityNote } from './EligibilityNote';
import { PickUpOption } from './PickUpOption';
import { type DeliveryStepOptions, useCheckoutDelivery } from './useCheckoutDelivery';

interface CheckoutDeliveryProps extends DeliveryStepOptions {
  cartItems: CartItem[];
}

/** The second step: one block for what is shipped and one for what is picked up. */
export function CheckoutDelivery({ cartItems, ...step }: CheckoutDeliveryProps) {
  const { savedDelivery } = step;
  const delivery = useCheckoutDelivery(step);
  const { homeOptions, selection } = delivery;
  const summary = delivery.isEditMode ? undefined : savedDelivery;

  if (delivery.isLoading) return <StepSpinner label={string(keys.checkout.steps.delivery)} />;

  return (
    <View style={styles.blocks}>
      {savedDelivery && (
        <EditLink
          label={string(keys.accessibilityLabels.editDeliveryOptions)}
          onPress={delivery.toggleEditMode}
        />
      )}
      {delivery.hasFailed && (
        <>
          <TextInputError errorsMessage={string(keys.errors.common)} />
          <RetryButton onPress={delivery.loadAgain} />
        </>
      )}

      {summary?.me ? (
        <DeliverySummary title={string(keys.checkout.me)} option={summary.me}>
          <EligibilityNote option={summary.me} cartItems={cartItems} deliveryOptions={homeOptions} />
        </DeliverySummary>
      ) : (
        homeOptions.length > 0 && (
          <CheckoutDeliveryOptions
            deliveryOptions={homeOptions}
            selectedDelivery={selection.me}
            cartItems={cartItems}
            cartTotal={delivery.cartTotal}
            receiveMessages={delivery.receiveMessages}
            setReceiveMessages={delivery.toggleReceiveMessages}
            handleSelectDelivery={delivery.selectHomeOption}
          />
        )
      )}

      {/* As the bag has it by now: another store may have been chosen on another tab. */}
      {selection.bopis &&
        (summary ? (
          <DeliverySummary title={string(keys.checkout.store)} option={selection.bopis} />
        ) : (
          <PickUpOption option={selection.bopis} cartItems={cartItems} />
        ))}

      {delivery.offersSave && (
        <CTAButton
          text={string(savedDelivery ? keys.checkout.save : keys.checkout.saveContinue)}
          enableLoading
          disabled={delivery.isOverLimit}
          activeDisabledStyles
          handleOnPress={delivery.onSaveDelivery}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 22 },
});
