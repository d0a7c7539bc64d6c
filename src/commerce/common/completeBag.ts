import { Decimal } from 'decimal.js';
import { sumBy } from 'es-toolkit/math/sumBy';
import type { CartItem, CartPromo, NormalizedCart } from '@/commerce/records/cart';
import { DeliveryOption } from '@/commerce/records/store';
import { makeCurrency } from '@/foundation/money/makeCurrency';
import { completeChoices } from './completeProduct';

/** The screens show what all units cost together, and find a line's colour and size by its product's id. */
const completeLine = ({ totalPrice, ...line }: CartItem): CartItem => ({
  ...line,
  variants: completeChoices(line).variants.map((variant) => ({ ...variant, id: line.productId })),
  totalPrice,
  price: totalPrice ?? line.price,
  originalPrice: totalPrice ?? line.originalPrice,
  shipmentId: DeliveryOption.Home,
});

/** A discount is less than nothing. */
const completePromo = ({ value, ...promo }: CartPromo): CartPromo => ({
  ...promo,
  value: value && { ...value, value: value.value.abs().negated() },
});

/** Works out what Commerce Cloud says of a bag and other data sources leave to the app. */
export function completeBag(cart: NormalizedCart): NormalizedCart {
  const items = cart.items.map(completeLine);
  const currency = (cart.total ?? items[0]?.price)?.currencyCode;
  const value = Decimal.sum(0, ...items.map(({ price }) => price.value));
  return {
    ...cart,
    items,
    currency,
    itemCount: sumBy(items, ({ quantity }) => quantity),
    subtotal: cart.subtotal ?? makeCurrency({ value, currencyCode: currency }),
    promos: cart.promos.map(completePromo),
  };
}
