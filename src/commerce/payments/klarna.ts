/*
 * Decides whether Klarna can be offered for a bag, and formats the price of one instalment. The
 * check goes from missing data through excluded lines and the bounds of the total to the shipping
 * state, and the first failure ends it. Settings are optional: without them neither bounds nor
 * states exclude a bag.
 */
import { Decimal } from 'decimal.js';
import { findLineProduct } from '@/commerce/cart/lines';
import { findHomeShipment } from '@/commerce/delivery/shippingMethods';
import { isGiftCard } from '@/commerce/products/isGiftCard';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { KlarnaSettings } from '@/commerce/records/content';
import { i18n } from '@/foundation/i18n/i18n';
import { makeCurrency } from '@/foundation/money/makeCurrency';

const INSTALMENTS = 4;

/** One instalment as money, or the empty text for anything that is not an amount. */
export function getKlarnaEstimatedPrice(amount?: { value?: Decimal.Value; currencyCode?: string }): string {
  if (amount?.value === undefined) return '';
  // Decimal throws on text that is not a number, such as "free", and the catch turns that into the
  // empty text.
  try {
    return i18n.currency(makeCurrency({ ...amount, value: new Decimal(amount.value).div(INSTALMENTS) }));
  } catch {
    return '';
  }
}

function isWithinThreshold(total: Decimal, settings?: KlarnaSettings): boolean {
  // Just the first threshold entry counts. An undefined bound becomes infinite, and both bounds
  // are inclusive, so 35 passes a minimum of 35.
  const { payNowMin = -Infinity, payNowMax = Infinity } = settings?.threshold[0] ?? {};
  return total.greaterThanOrEqualTo(payNowMin) && total.lessThanOrEqualTo(payNowMax);
}

function hasExcludedLine(cart: NormalizedCart): boolean {
  return cart.items.some(
    (line) => isGiftCard(line) || findLineProduct(line, cart.productDetails)?.c_isNoKlarnaOnSiteMessaging,
  );
}

function shipsToExcludedState({ shipments }: NormalizedCart, settings?: KlarnaSettings): boolean {
  const home = findHomeShipment(shipments);
  // Both sides are upper-cased, so a setting of "pr" matches an address in "PR". Without a home
  // shipment or a state code, nothing is excluded.
  const stateCode = home?.address?.stateCode.toUpperCase();
  return Boolean(stateCode && settings?.notAllowedStates.some((state) => state.toUpperCase() === stateCode));
}

/** Whether the bag can be paid with Klarna. Only the payment step knows the address, so only it checks states. */
export function checkAvailabilityKlarnaPayment(
  isSwitchedOn: boolean | undefined,
  settings: KlarnaSettings | undefined,
  cart: NormalizedCart | undefined,
  checkStates = false,
): boolean {
  // This has to come first, because the checks below read the items and compare the total with
  // Decimal's own methods.
  if (!isSwitchedOn || !cart?.items || !cart.productDetails || !Decimal.isDecimal(cart.total?.value))
    return false;
  if (hasExcludedLine(cart) || !isWithinThreshold(cart.total.value, settings)) return false;
  return !(checkStates && shipsToExcludedState(cart, settings));
}
