/*
 * Puts together what can be chosen in the delivery step: shipping methods if there are any, the
 * pick-up block if there is one, and the button that saves. The hook holds the selection and the
 * flow supplies the options. Pick-up has nothing to select here, so just the shipping block gets
 * handlers.
 */
import type { CartItem } from '@/commerce/records/cart';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { keys, string } from '@/foundation/i18n/i18n';
import type { CheckoutFlow } from '@/screens/Checkout/flow/useCheckoutFlow';
import { CheckoutDeliveryOptions } from './CheckoutDeliveryOptions';
import { PickUpOption } from './PickUpOption';
import { useCheckoutDelivery } from './useCheckoutDelivery';

interface DeliveryChoiceProps {
  flow: CheckoutFlow;
  cartItems: CartItem[];
}

/** The blocks from which the delivery is chosen. A choice outlasts the loading of other options. */
export function DeliveryChoice({ flow, cartItems }: DeliveryChoiceProps) {
  const choice = useCheckoutDelivery(flow);
  const { isLoading, options } = flow.delivery;
  const { me: homeOptions, bopis } = options;
  // Must stay below the hook: the component remains mounted while it shows nothing, and so the
  // selection is still there when the options arrive.
  if (isLoading) return null;

  return (
    <>
      {homeOptions.length > 0 && (
        <CheckoutDeliveryOptions
          deliveryOptions={homeOptions}
          selectedDelivery={choice.selection.me}
          lapsed={choice.lapsed}
          cartItems={cartItems}
          cartTotal={choice.cartTotal}
          receiveMessages={choice.receiveMessages}
          setReceiveMessages={choice.toggleReceiveMessages}
          handleSelectDelivery={choice.selectHomeOption}
        />
      )}
      {bopis && <PickUpOption option={bopis} cartItems={cartItems} />}
      {choice.offersSave && (
        <CTAButton
          text={string(flow.savedDelivery ? keys.checkout.save : keys.checkout.saveContinue)}
          enableLoading
          disabled={choice.isOverLimit}
          activeDisabledStyles
          handleOnPress={choice.onSaveDelivery}
        />
      )}
    </>
  );
}
