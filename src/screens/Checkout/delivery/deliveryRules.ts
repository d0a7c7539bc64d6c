import { isRestrictedAddress } from '@/commerce/address/isRestrictedAddress';
import { removeGiftWrapItems } from '@/commerce/cart/lines';
import type { BopisCheckoutDelivery } from '@/commerce/delivery/convertBopisShipmentToCheckoutDelivery';
import { isCourierMethod } from '@/commerce/delivery/shippingMethods';
import type { CartItem } from '@/commerce/records/cart';
import type { ShippingDelivery } from '@/commerce/records/shipment';
import { nextDayShippingMethodId, sameDayShippingMethodId } from '@/foundation/constants/commerce';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { getStringPrice } from '@/foundation/money/getStringPrice';
import { makeCurrency } from '@/foundation/money/makeCurrency';
import type { Currency } from '@/foundation/money/types';
import type { CheckoutAddressValues, CheckoutDeliverySelection } from '@/screens/Checkout/types';

export const isNextDay = ({ id }: { id: string }) => id === nextDayShippingMethodId;

/** Whether the option is same-day or next-day delivery, in a brand that offers them. */
export const isSameDayKind = (option: { id: string }) =>
  isCourierMethod(option.id) && featureEnabled(Features.SDD);

/** "Same" or "Next", as the texts take it. */
export const dayType = (isNDD: boolean) => string(isNDD ? keys.sddNdd.nddType : keys.sddNdd.sddType);

/** Shipping to a store is offered only for an address that other methods may not reach. */
export function getHomeOptions(deliveries: ShippingDelivery[], address?: CheckoutAddressValues) {
  const offersStore = Boolean(address && isRestrictedAddress(address));
  return deliveries.filter(
    (option) => (!isCourierMethod(option.id) || isSameDayKind(option)) && (!option.bopis || offersStore),
  );
}

export const exceedsSameDayLimit = (option: ShippingDelivery, cartTotal?: Currency) =>
  Boolean(
    option.sameDayLimitExceed &&
      option.sameDayAmountLimit &&
      cartTotal?.value.greaterThan(option.sameDayAmountLimit),
  );

/** A courier takes no order above the limit, which any of the options may name. */
export const isOverCourierLimit = (
  { me }: CheckoutDeliverySelection,
  options: ShippingDelivery[],
  cartTotal?: Currency,
) =>
  me !== undefined && isSameDayKind(me) && options.some((option) => exceedsSameDayLimit(option, cartTotal));

/** Pick-up alone will not do for a bag that also has lines to ship. */
export const isCompleteDelivery = (
  { me, bopis }: CheckoutDeliverySelection,
  shippingAddressIsRequired: boolean,
) => Boolean(shippingAddressIsRequired ? me : bopis);

export const getPriceText = (option: ShippingDelivery | BopisCheckoutDelivery) =>
  'price' in option && option.price > 0
    ? getStringPrice(makeCurrency({ value: option.price }))
    : string(keys.checkout.priceFree).toUpperCase();

export const getShippedLines = (lines: CartItem[]) =>
  removeGiftWrapItems(lines).filter((line) => !line.bopis);

export const getPickUpLines = (lines: CartItem[]) => removeGiftWrapItems(lines).filter((line) => line.bopis);

export const hasIneligibleLines = (lines: CartItem[], isNDD: boolean) =>
  getShippedLines(lines).some((line) => !(isNDD ? line.c_nextDayDelivery : line.c_sameDayDelivery));

export interface ShipmentGroup {
  kind: 'sameDay' | 'nextDay' | 'excluded';
  heading?: string;
  arrivedDate?: string;
  lines: CartItem[];
}

/** A courier takes no monogram, however soon its product can arrive. */
export function fastestKind(line: CartItem): ShipmentGroup['kind'] {
  if (line.c_isMonogramProduct) return 'excluded';
  if (line.c_sameDayDelivery) return 'sameDay';
  return line.c_nextDayDelivery ? 'nextDay' : 'excluded';
}

/** The shipped lines by how soon they can arrive, the fastest first. */
export function groupByShipment(
  cartItems: CartItem[],
  options: ShippingDelivery[],
  freeMethod?: string,
): ShipmentGroup[] {
  const group = (kind: ShipmentGroup['kind'], heading?: string, method?: string) => ({
    kind,
    heading,
    arrivedDate: options.find(({ id, name }) => id === method || name === method)?.arrivedDate,
    lines: getShippedLines(cartItems).filter((line) => fastestKind(line) === kind),
  });

  return [
    group('sameDay', string(keys.sddNdd.sddTitle), sameDayShippingMethodId),
    group('nextDay', string(keys.sddNdd.nddTitle), nextDayShippingMethodId),
    group('excluded', freeMethod, freeMethod),
  ].filter(({ lines }) => lines.length > 0);
}
