import { uniqBy } from 'es-toolkit/array/uniqBy';
import { getMasterIdForPdp } from '@/commerce/products/getMasterIdForPdp';
import type { NormalizedProduct } from '@/commerce/records/product';

const MAX_PRODUCTS = 5;

/** The latest products, newest first and each once, whether it was opened as a whole or as one of its variants. */
export const putFirst = <Product extends Pick<NormalizedProduct, 'id' | 'type' | 'master'>>(
  product: Product,
  list: Product[],
): Product[] => uniqBy([product, ...list], getMasterIdForPdp).slice(0, MAX_PRODUCTS);
