import type { Dispatch } from 'redux';
import { afLogAddToCart } from '@/analytics/attribution/AfLogEvents';
import { addToBagFromPdpAnalyticsEvent } from '@/analytics/events/bag';
import { getMasterIdForPdp } from '@/analytics/hits/productFacts';
import { reportCartAction } from '@/analytics/monitoring/reporters';
import { MonetateSingleton } from '@/analytics/personalization/MonetateSingleton';
import { wrapFailure } from '@/commerce/client/errors';
import {
  comparePDPAndCartItemPersonalizeOptions,
  getCustomPropertiesForATCRequest,
  getPersonalizeOptionItemsForATCRequest,
} from '@/commerce/products/personalization';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import type { NormalizedProduct, PriceType } from '@/commerce/records/product';
import type { Personalization } from '@/commerce/records/selection';
import { DeliveryOption } from '@/commerce/records/store';
import type { CommerceDataSource } from '@/commerce/types';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import type { Currency } from '@/foundation/money/types';
import { calculateAddedMonogram } from './calculateBasket';
import { cartActions } from './cartActions';
import { changeBasket, currentBasket } from './changeBasket';
import { fetchCart } from './fetchCart';
import { removeUnAvailableItems } from './removeUnAvailableItems';

export interface VariantToAdd {
  id: string;
  quantity?: number;
  price?: Currency;
  priceType?: PriceType;
  personalized?: boolean;
}

export interface VariantDelivery {
  c_zipCodeForSDDOrNDD?: string;
  c_isEligibleForSDD?: boolean;
  c_isEligibleForNDD?: boolean;
}

interface VariantsOfProduct {
  items: VariantToAdd[];
  product: NormalizedProduct;
  /** The most units that a line may hold. */
  maxQuantity: number;
  /** The monogram of the items that are `personalized`. */
  personalization?: Personalization;
  deliveries?: Record<string, VariantDelivery | undefined>;
  /** How the shopper found the product. */
  productWebCategory?: string;
}

/** The zip code to send with a line that can be delivered today or tomorrow. */
export function localDeliveryZipCode({ personalized }: VariantToAdd, delivery: VariantDelivery = {}) {
  const isEligible = delivery.c_isEligibleForSDD || delivery.c_isEligibleForNDD;
  return featureEnabled(Features.SDD) && !personalized && isEligible
    ? delivery.c_zipCodeForSDDOrNDD
    : undefined;
}

/** The home-delivery line that holds the same variant with the same monogram, or with none. */
function findMatchingLine(lines: CartItem[], variantId: string, monogram?: Personalization) {
  const hasSameMonogram = (line: CartItem) =>
    monogram
      ? line.c_isMonogramProduct && comparePDPAndCartItemPersonalizeOptions(monogram, line)
      : !line.c_isMonogramProduct;
  return lines.find(
    (line) =>
      line.productId === variantId && line.shipmentId === DeliveryOption.Home && hasSameMonogram(line),
  );
}

async function addLine(
  basket: CommerceDataSource,
  item: VariantToAdd,
  addition: VariantsOfProduct,
): Promise<NormalizedCart> {
  const { id, quantity, price, priceType, personalized } = item;
  const { product, personalization, deliveries, productWebCategory } = addition;
  const monogram = personalized ? personalization : undefined;
  const cart = await basket.addToCart(
    id,
    quantity,
    product,
    monogram && getPersonalizeOptionItemsForATCRequest(monogram, true),
    getCustomPropertiesForATCRequest(
      Boolean(monogram),
      personalization,
      product.type?.master ? product.id : undefined,
    ),
    { sddNddZipCode: localDeliveryZipCode(item, deliveries?.[id]) },
  );

  const units = quantity || 1;
  void addToBagFromPdpAnalyticsEvent(
    id,
    getMasterIdForPdp(product),
    product.title,
    price?.value.toString() ?? '0',
    units,
    priceType,
    productWebCategory,
  );
  reportCartAction(id, cart);
  MonetateSingleton.getInstance().reportAddCartRows(cart);
  afLogAddToCart(product, units);
  return cart;
}

/** Adds several variants of one product, in order. One that is in the bag already has its quantity raised instead. */
export async function addMultiVariantsToCart(
  dispatch: Dispatch,
  addition: VariantsOfProduct,
): Promise<NormalizedCart> {
  const { items, maxQuantity, personalization } = addition;

  async function addAll(basket: CommerceDataSource) {
    let cart = await currentBasket(basket);
    const linesBefore = cart.items;
    for (const item of items) {
      const line = findMatchingLine(linesBefore, item.id, item.personalized ? personalization : undefined);
      cart =
        line && item.quantity !== undefined
          ? await basket.updateCartItem(line.itemId, {
              quantity: Math.min(line.quantity + item.quantity, maxQuantity),
            })
          : await addLine(basket, item, addition);
    }
    return items.some(({ personalized }) => personalized) ? calculateAddedMonogram(basket, cart) : cart;
  }

  const cart = await changeBasket(dispatch, addAll, { types: cartActions.add }).catch(async (error) => {
    // The items before the failed one are in the bag.
    await fetchCart(dispatch);
    throw wrapFailure(error);
  });
  void removeUnAvailableItems(dispatch, cart.items);
  return cart;
}
