/*
 * Keeps a shopping cart in memory and works out what it costs. Callers set the quantities,
 * addresses, payment, shipment and promos directly on the cart. `serialize` joins the quantities
 * with the catalogue and adds the amounts, and `toOrder` builds on that result once everything
 * needed is present. No amounts are stored, so a change shows at the next read.
 */
import { Decimal } from 'decimal.js';
import { compact } from 'es-toolkit/array/compact';
import type { NormalizedAddress } from '@/commerce/records/address';
import type { CartItem, CartPromo, NormalizedCart } from '@/commerce/records/cart';
import type { CustomerInfoRecord } from '@/commerce/records/customer';
import type { PlacedOrder } from '@/commerce/records/order';
import type { NormalizedPayment } from '@/commerce/records/payment';
import type { ShipmentRecord } from '@/commerce/records/shipment';
import type { Currency } from '@/foundation/money/types';
import { findProduct } from './fixtures/catalogue';
import { money } from './fixtures/money';

const TAX_RATE = '0.07';

type Amounts = Pick<NormalizedCart, 'subtotal' | 'shipping' | 'tax' | 'total'>;

/**
 * The leading 0 gives an empty list a sum, since `Decimal.sum` needs at least one argument.
 * Missing amounts are skipped.
 */
const sum = (amounts: (Currency | undefined)[]) =>
  Decimal.sum(0, ...compact(amounts).map(({ value }) => value));

/**
 * A product that the catalogue does not have gives no line, and `serialize` leaves it out, though
 * its id stays in `itemStore`. The product id is also the line's id, so a product has one line
 * whatever its quantity. A product without a price costs zero.
 */
function toLine([productId, quantity]: [string, number]): CartItem | undefined {
  const product = findProduct(productId);
  if (!product) return undefined;
  const { title, handle, brand, images, price = money(0), available, options, variants } = product;
  return {
    itemId: productId,
    productId,
    quantity,
    title,
    handle,
    brand,
    images,
    available,
    options,
    variants,
    price,
    originalPrice: product.originalPrice ?? price,
    totalPrice: money(price.value.times(quantity)),
  };
}

/** The mock's cart. Its amounts are worked out afresh at every read, and never rounded. */
export class Cart {
  readonly id = 'my-cart';
  /** Product id to quantity, in the order of the lines. */
  readonly itemStore = new Map<string, number>();
  billingAddress?: NormalizedAddress;
  customerInfo?: CustomerInfoRecord;
  payment?: NormalizedPayment;
  shipment?: ShipmentRecord;
  /**
   * The value of each is taken off the subtotal before tax.
   */
  promos: CartPromo[] = [];

  /**
   * Lines and amounts are new at each call, but `promos` is the cart's own array, so changing it
   * in the result changes the cart.
   */
  serialize(): NormalizedCart {
    const { id, billingAddress, customerInfo, payment, shipment, promos } = this;
    const items = compact([...this.itemStore].map(toLine));
    return {
      id,
      items,
      billingAddress,
      customerInfo,
      payments: compact([payment]),
      shipments: shipment ? [{ ...shipment, isShipToStore: false, c_ecoFriendlyShipment: false }] : [],
      promos,
      ...this.amounts(items),
    };
  }

  /** The order that this cart makes. Throws, naming all that is missing, when it is not complete. */
  toOrder(creationDate: Date): PlacedOrder {
    const { billingAddress, customerInfo, payment, shipment } = this;
    const { items, promos, subtotal, shipping, tax, total } = this.serialize();
    // A total exists only when there are lines and a shipment, so an empty cart is stopped here
    // too. Amounts are objects, and one of zero still passes, which lets a free order through.
    if (!subtotal || !shipping || !tax || !total || !billingAddress || !payment || !shipment) {
      // One gap can give several messages: without a shipment there is no total either, so both
      // are named.
      const problems = compact([
        items.length === 0 && 'You must add something to cart',
        !total && 'Unable to calculate total',
        !billingAddress && 'You must specify a billing address',
        !payment && 'You must specify a payment method',
        !shipment && 'You must specify a shipping method and address',
      ]);
      throw new Error(['Unable to submit order.', ...problems].join('\n'));
    }
    // Order lines need these flags and cart lines have none of them, so each line gets the same
    // plain values.
    const plainLine = {
      gift: false,
      bopis: false,
      isGiftWrapProduct: false,
      c_hasGiftBox: false,
      c_isVGC: false,
    };
    // The id is the creation time in milliseconds, so it is unique only as long as the dates
    // differ. The shipment goes in as it was set, without the two flags that `serialize` adds.
    return {
      orderId: String(creationDate.getTime()),
      creationDate,
      status: 'SHIPPED',
      paymentStatus: 'PAID',
      customerInfo,
      customerName: customerInfo ? `${customerInfo.firstName} ${customerInfo.lastName}` : '',
      billingAddress,
      payments: [payment],
      shipments: [shipment],
      productItems: items.map((line) => ({ ...line, ...plainLine })),
      promos,
      subtotal,
      shipping,
      tax,
      total,
      orderTax: tax,
      orderTotal: total,
    };
  }

  /**
   * With goods for 100, promos of 10 and shipping of 5, the tax is 7% of 90, or 6.3, and the total
   * is 101.3. Shipping itself is not taxed. Without a shipment there is no shipping amount and so
   * no total, while a shipment whose method has no price ships for zero.
   */
  private amounts(items: CartItem[]): Amounts {
    const shipping = this.shipment && (this.shipment.shippingMethod?.price ?? money(0));
    // An empty cart has no subtotal, tax or total, rather than zeros, and `toOrder` relies on that
    // to refuse it.
    if (items.length === 0) return { shipping };

    const subtotal = sum(items.map(({ totalPrice }) => totalPrice));
    const discounted = subtotal.minus(sum(this.promos.map(({ value }) => value)));
    const tax = discounted.times(TAX_RATE);
    // Promos can be worth more than the goods and the shipping, so the total stops at zero.
    const total = shipping && money(Decimal.max(0, discounted.plus(tax).plus(shipping.value)));
    return { subtotal: money(subtotal), shipping, tax: money(tax), total };
  }
}
