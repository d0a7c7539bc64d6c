import { pick } from 'es-toolkit/object/pick';
import { pickBy } from 'es-toolkit/object/pickBy';
import { isCoupon } from '@/commerce/cart/coupons';
import { LINE_CHOICES } from '@/commerce/cart/lineAttributes';
import { isPickUpReady, pickUpStores } from '@/commerce/cart/pickup';
import { findHomeShipment } from '@/commerce/delivery/shippingMethods';
import { isGiftCardPayment } from '@/commerce/payments/amountDue';
import { PLACE_FIELDS } from '@/commerce/records/address';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';

/** The members that say something, as a text to compare. */
const textOf = <Part extends object>(record: Part | undefined, members: (keyof Part)[]) =>
  JSON.stringify(record ? pickBy(pick(record, members), Boolean) : {});

export const describeLines = (lines: CartItem[]): string =>
  lines
    .map((line) => textOf(line, LINE_CHOICES))
    .sort()
    .join();

/**
 * What a checkout shows of its order, each part as a text to compare. The billing address and the payments beside gift
 * cards are not among them: paying writes them.
 */
export function orderParts({ items, total, shipments, customerInfo, payments, promos }: NormalizedCart) {
  const home = findHomeShipment(shipments);
  return {
    items: describeLines(items),
    address: textOf(home?.address, PLACE_FIELDS),
    delivery: home?.shippingMethod?.id,
    store: pickUpStores({ items, shipments }).join(),
    email: customerInfo?.email,
    giftCards: payments
      .filter(isGiftCardPayment)
      .map(({ maskedGiftCertificateCode, amount }) => `${maskedGiftCertificateCode} ${amount?.value}`)
      .sort()
      .join(),
    // Whether one takes anything off can hang on the delivery, which the shopper chooses here.
    promoCodes: promos
      .filter((promo) => isCoupon(promo) && promo.valid)
      .map(({ code }) => code)
      .sort()
      .join(),
    total: total?.value.toString(),
  };
}

export type OrderParts = ReturnType<typeof orderParts>;
export type OrderPart = keyof OrderParts;

/** The basket is not what the shopper has approved. */
export class OrderChangedError extends Error {
  readonly changes: OrderPart[];

  constructor(changes: OrderPart[]) {
    super(`Changed since the approval: ${changes.join(', ')}`);
    this.changes = changes;
  }
}

export function assertApproved(approved: OrderParts, cart: NormalizedCart): void {
  const latest = orderParts(cart);
  const changes = (Object.keys(latest) as OrderPart[]).filter(
    (part) => latest[part] !== approved[part] || (part === 'store' && !isPickUpReady(cart)),
  );
  if (changes.length > 0) throw new OrderChangedError(changes);
}
