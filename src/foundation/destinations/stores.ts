import type { NormalizedProduct } from '@/commerce/records/product';
import type { HandlePressAddToCart } from '@/features/product/ProductPage/bag/useAddToBag';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { path } from '@/foundation/utils/path';
import type { Destination } from './destination';

export interface PDPFindStoreRouteData {
  addToCart: HandlePressAddToCart;
  pickUpProductData: NormalizedProduct;
  productVariantId: string;
  productVariantPersonalized?: boolean;
}

export const toPDPFindStore = (data: PDPFindStoreRouteData): Destination => [
  path`/product/${data.productVariantId}/store`,
  data,
];

export interface CartFindStoreRouteData {
  isFromCart: true;
  /** The line that asked for pick-up, and its product. Without it, the bag's pick-ups look for another store. */
  itemId?: string;
  productVariantId?: string;
  /** Whose stock the stores tell, when that is not only the line's. */
  allProductIds?: string[];
  pickUpListId?: string[];
}

export const toCartFindStore = (data: CartFindStoreRouteData): Destination => [
  '/cart/cart-items/find-store',
  data,
];

export const toStoreDetails = (storeId: string): Destination => [path`/Stores-Details?StoreID=${storeId}`];

export interface FindStoreAvailableRouteData {
  /** What one store has in stock of the bag, one record per variant. */
  products: NormalizedProduct[];
}

export const toFindStoreAvailable = (data: FindStoreAvailableRouteData): Destination => [
  '/cart/cart-items/find-store/available',
  data,
];

/** A tab of the main brand, and a page of the second brand's account. */
export const toStores = (): Destination => [
  getBrandObject({ vevozadurodu: '/stores', tamsel: '/account/store-locator' }),
];

export const toCheckInQRCode = (): Destination => ['/check-in-qr-code'];
