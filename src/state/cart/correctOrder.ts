import { pick } from 'es-toolkit/object/pick';
import { pickBy } from 'es-toolkit/object/pickBy';
import type { Dispatch } from 'redux';
import { shopperValues } from '@/commerce/address/addressForm';
import { isSameAddress } from '@/commerce/address/isSameAddress';
import { findHomeShipment } from '@/commerce/delivery/shippingMethods';
import { type AccountAddress, type NormalizedAddress, SHOPPER_FIELDS } from '@/commerce/records/address';
import type { NormalizedCart } from '@/commerce/records/cart';
import { DeliveryOption } from '@/commerce/records/store';
import type { CommerceDataSource } from '@/commerce/types';
import { COUNTRY_CODE } from '@/foundation/constants/regions';
import { recordFailure } from '@/platform/failures/recordFailure';
import { cartActions } from './cartActions';
import { reportChange, takeTurn } from './changeBasket';
import { sendAddress, sendCustomerInfo } from './shipping';

interface Correction<Part> {
  before: Part;
  after: Part;
}

/** What a member's account says otherwise by now. */
export interface Corrections {
  email?: Correction<string>;
  addresses?: Correction<AccountAddress>[];
}

/** What was typed at the checkout beside the saved address, such as another phone number, stays. */
function correctAddress(address: NormalizedAddress, { before, after }: Correction<AccountAddress>) {
  const [used, old] = [shopperValues(address), shopperValues(before)];
  return pickBy(shopperValues(after), (text, field) => text !== old[field] && used[field] === old[field]);
}

function findCorrection(cart: NormalizedCart, { email, addresses = [] }: Corrections) {
  const home = findHomeShipment(cart.shipments)?.address;
  const address = home?.address1 ? home : undefined;
  const held = cart.customerInfo?.email;
  return {
    address,
    correction: address && addresses.find(({ before }) => isSameAddress(before, address)),
    email: email && held?.toLowerCase() === email.before.toLowerCase() ? email.after : undefined,
  };
}

async function correct(
  basket: CommerceDataSource,
  found: NormalizedCart,
  { address, correction, email }: ReturnType<typeof findCorrection>,
): Promise<NormalizedCart> {
  const cart = email ? await sendCustomerInfo(basket, { email }) : found;
  if (!address) return cart;
  const { billingAddress } = found;
  return sendAddress(basket, {
    shipmentId: DeliveryOption.Home,
    useAsBilling: !billingAddress || isSameAddress(billingAddress, address),
    address: {
      ...pick(address, SHOPPER_FIELDS),
      ...(correction && correctAddress(address, correction)),
      countryCode: COUNTRY_CODE,
      // The shipment's notices go there, too.
      emailAddress: cart.customerInfo?.email,
    },
  });
}

/**
 * Has the order that has begun follow the member's account, as long as it goes by what that said before: an address or an
 * e-mail that was typed at the checkout stays. Where it fails, the checkout shows what the basket has.
 */
export const correctOrder = (dispatch: Dispatch, corrections: Corrections): Promise<void> =>
  takeTurn(async (basket) => {
    // Another device may have changed where it goes.
    const cart = await basket.fetchCart();
    const found = findCorrection(cart, corrections);
    if (found.correction || found.email)
      await reportChange(dispatch, correct(basket, cart, found), {
        types: cartActions.updateShippingAddress,
      });
  }).catch(recordFailure);
