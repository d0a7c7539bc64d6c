/*
 * Sends shopping and account events to AppsFlyer. Each exported function comes from one factory,
 * which ties an event name to a builder that turns commerce records into the event's values.
 * Fields that several events share come from two helpers, one for a product and one for lines, and
 * are spread into the event's object. No state is kept between calls.
 */
import { type Breadcrumbs, getCategoryTrail } from '@/analytics/hits/getCategoryTrail';
import { neverThrowing } from '@/analytics/neverFailing';
import { findLineProduct } from '@/commerce/cart/lines';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { PlacedOrder } from '@/commerce/records/order';
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { doNothing } from '@/foundation/utils/noop';
import { recordFailure } from '@/platform/failures/recordFailure';
import { appsFlyer } from '@/platform/vendors/appsFlyer/appsFlyer';
import type { AppsFlyerValues } from '@/platform/vendors/appsFlyer/types';

/**
 * The feature is looked up at each call, not when the module loads. The values are built inside
 * the wrapped function and after that check, so a builder does no work with the feature off, and
 * an error it throws falls to `neverThrowing`.
 */
function attributionEvent<Args extends unknown[]>(
  name: string,
  buildValues: (...args: Args) => AppsFlyerValues,
) {
  return neverThrowing((...args: Args) => {
    if (featureEnabled(Features.APPS_FLYER))
      appsFlyer.logEvent(name, buildValues(...args), doNothing, recordFailure);
  });
}

/**
 * Without a price, both `af_price` and `af_currency` are undefined and the event still goes out.
 */
const productValues = (product: NormalizedProduct) => ({
  af_price: product.price?.value.toString(),
  af_content_id: product.id,
  af_content_type: product.primaryCategoryId,
  af_currency: product.price?.currencyCode,
});

/**
 * Both lists follow the order of the lines. `join` writes a missing id as an empty entry, so ids
 * of undefined and 'M1' become ',M1' and positions still match the titles.
 */
const lineValues = (lines: { productId: string; title: string }[], productDetails?: NormalizedProduct[]) => ({
  af_content: lines.map(({ title }) => title).join(','),
  af_content_id: lines.map((line) => findLineProduct(line, productDetails)?.master?.id).join(','),
});

export const afLogRegistration = attributionEvent('af_complete_registration', () => ({
  af_registration_method: 'email',
}));

export const afLogLogin = attributionEvent('af_login', () => ({}));

export const afLogSearch = attributionEvent('af_search', (text: string) => ({ af_search_string: text }));

export const afLogPDPView = attributionEvent('af_content_view', (product: NormalizedProduct) => ({
  ...productValues(product),
  af_content: product.title,
}));

export const afLogPLPView = attributionEvent(
  'af_list_view',
  (breadcrumbs?: Breadcrumbs, categoryId?: string) => ({
    af_content_type: getCategoryTrail(breadcrumbs, categoryId),
  }),
);

/**
 * The variant's id must come after the spread, or the product's own id would replace it.
 */
export const afLogAddToWishlist = attributionEvent(
  'af_add_to_wishlist',
  (product: NormalizedProduct, variant?: Pick<ProductVariant, 'id'>) => ({
    ...productValues(product),
    af_content_id: (variant ?? product).id,
  }),
);

export const afLogAddToCart = attributionEvent(
  'af_add_to_cart',
  (product: NormalizedProduct, quantity: number) => ({
    ...productValues(product),
    af_content: product.title,
    af_quantity: quantity,
  }),
);

export const afLogCheckoutInitiated = attributionEvent('af_initiated_checkout', (cart: NormalizedCart) => ({
  af_price: cart.total?.value.toString(),
  ...lineValues(cart.items, cart.productDetails),
  af_quantity: cart.itemCount,
  af_currency: cart.total?.currencyCode,
}));

export const afLogPurchase = attributionEvent(
  'af_purchase',
  (order: PlacedOrder, productDetails?: NormalizedProduct[]) => ({
    af_order_id: order.orderId,
    af_price: order.orderTotal?.value.toString(),
    af_revenue: order.orderTotal?.value.toString(),
    ...lineValues(order.productItems, productDetails),
    af_content_type: order.productItems.map((line) => line.c_CategoryCode).join(','),
    // Lines, not units.
    af_quantity: order.productItems.length,
    af_currency: order.total?.currencyCode,
  }),
);
