/*
 * Listens to the open payment sheet and answers its shipping changes with new amounts. Both
 * listeners go through `update`, which writes to the basket with `changeBasket`, reports the
 * resulting cart through `onShow`, and builds the sheet's new details from it. A new address is
 * saved before the methods are read; a new option leaves the address alone. The listeners have to
 * be added before the sheet is shown, as `payWithApplePay` does.
 */
import type { Dispatch } from 'redux';
import { isCourierMethod, WITH_SHIPPING_PRICES } from '@/commerce/delivery/shippingMethods';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { ShippingDeliveries } from '@/commerce/records/shipment';
import type { CommerceDataSource } from '@/commerce/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { recordFailure } from '@/platform/failures/recordFailure';
import type { PaymentDetails, PaymentRequest } from '@/platform/vendors/wallet/types';
import { changeBasket } from '@/state/cart/changeBasket';
import { ApplePayRequestBuilder as builder } from './ApplePayRequestBuilder';

/** Without the courier methods, which only the checkout's delivery step offers. */
async function fetchShippingMethods(basket: CommerceDataSource, cartId: string): Promise<ShippingDeliveries> {
  const methods = await basket.getShippingMethods(cartId);
  if (!methods) throw new Error('The shipping methods cannot be read');
  const { defaultDeliveryId, deliveries } = methods;
  // The default is emptied when it is a courier method, so it cannot bring back a method that the
  // list leaves out.
  return {
    defaultDeliveryId: isCourierMethod(defaultDeliveryId) ? '' : defaultDeliveryId,
    deliveries: deliveries.filter(({ id }) => !isCourierMethod(id)),
  };
}

/**
 * `cart` is the basket from before the sheet opened. It supplies the id for the requests and the
 * amounts for an answer without an address.
 */
interface SheetOptions {
  dispatch: Dispatch;
  cart: NormalizedCart;
  /** Told of each cart whose amounts the sheet shows. */
  onShow: (cart: NormalizedCart) => void;
  /**
   * The text outlives the sheet: `payWithApplePay` returns it if the shopper closes the sheet
   * without paying.
   */
  setError: (text: string) => void;
}

/** Keeps the basket in step with the address and the method that the shopper picks in the sheet. */
export function followShippingChoices(
  request: PaymentRequest,
  { dispatch, cart, onShow, setError }: SheetOptions,
): void {
  /** Sets the chosen method, or else the first, which is the one that the sheet selects. Gives the new amounts. */
  async function update(
    chosenId?: string,
    setAddress?: (basket: CommerceDataSource) => Promise<unknown>,
  ): Promise<PaymentDetails> {
    // Filled inside the callback, because `changeBasket` hands back the cart while the answer to
    // the sheet needs the list of methods too.
    let methods: ShippingDeliveries | undefined;
    const setMethod = async (basket: CommerceDataSource) => {
      // Has to come first, as the methods on offer depend on the address.
      await setAddress?.(basket);
      methods = await fetchShippingMethods(basket, cart.id);
      // `||` also passes over an empty id, such as that of the placeholder option. With no choice
      // and the deliveries 'a' and 'b', 'a' is set; with no deliveries, the default id is used.
      const id = chosenId || (methods.deliveries[0]?.id ?? methods.defaultDeliveryId);
      const { shipmentId, methodId } = builder.getShippingMethodOptions(id, cart.id);
      return basket.addShippingMethod(cart.id, shipmentId, methodId);
    };
    const updated = await changeBasket(dispatch, setMethod, { silent: true });
    // `orderFromSheet` takes the approved delivery and total from this cart. It must be the one
    // whose amounts go to the sheet, or the order would be compared with something the shopper has
    // not seen.
    onShow(updated);
    return builder.getPaymentDetailsInit(updated, false, methods);
  }

  request.addEventListener('shippingaddresschange', async ({ updateWith }) => {
    setError('');
    const { shippingAddress } = request;
    // Without an address there is nothing to save, so the sheet gets the starting amounts and the
    // placeholder option again.
    if (!shippingAddress) return updateWith(builder.getPaymentDetailsInit(cart, false));

    const setAddress = async (basket: CommerceDataSource) => {
      await basket
        .setShipmentAddress(builder.getPartialShippingAddressOptions(shippingAddress, cart.id))
        .catch((error: unknown) => {
          setError(string(keys.errors.shippingAddressIncorrect));
          // Thrown again so that no method is set for an address that the shop has refused.
          throw error;
        });
      // A failure here is recorded and passed over, so the methods are still read and one is set.
      await basket.calculateBasket(cart.id, WITH_SHIPPING_PRICES).catch(recordFailure);
    };
    // An earlier choice is not carried over, since the new address may not offer that method. The
    // first one is set instead.
    updateWith(await update(undefined, setAddress));
  });

  request.addEventListener('shippingoptionchange', async ({ updateWith }) =>
    updateWith(await update(request.shippingOption)),
  );
}
