import { pick } from 'es-toolkit/object/pick';
import type { CartItem } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { CartItemChanges } from '@/commerce/types';
import {
  CYO_ATTRIBUTES_SETS,
  CYO_FLUID_IMAGE_URL,
  CYO_PRODUCT_ID,
  CYO_RECIPE_ID,
  CYO_SHELL_ID,
  UNMADE_COLOR_VALUE,
  UNMADE_IMAGE_URL,
  UNMADE_RECIPE_ID,
  UNMADE_SIZE_VALUE,
} from '@/foundation/constants/lineAttributes';

/** The attributes in which the two design tools keep a customised line. */
export function designAttributes(line: CartItem, product: NormalizedProduct): CartItemChanges {
  const fluid = {
    // What the design adds to the plain product's price.
    c_gcPrice: product.price && line.price.value.minus(product.price.value).toNumber(),
    ...pick(line, [CYO_SHELL_ID, CYO_PRODUCT_ID, CYO_RECIPE_ID, CYO_FLUID_IMAGE_URL, CYO_ATTRIBUTES_SETS]),
  };
  const unmade = pick(line, [UNMADE_IMAGE_URL, UNMADE_RECIPE_ID, UNMADE_SIZE_VALUE, UNMADE_COLOR_VALUE]);
  return { ...(line.c_fluidRecipeId ? fluid : {}), ...(line.c_unmadeRecipeId ? unmade : {}) };
}
