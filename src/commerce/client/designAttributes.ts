import pick from 'lodash/pick';
import type { CartItem } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { CartItemChanges } from '@/commerce/types';

/** The attributes in which the two design tools keep a customised line. */
export function designAttributes(line: CartItem, product: NormalizedProduct): CartItemChanges {
  const fluid = {
    // What the design adds to the plain product's price.
    c_gcPrice: product.price && line.price.value.minus(product.price.value).toNumber(),
    ...pick(
      line,
      'c_cyoShellID',
      'c_cyoProductId',
      'c_fluidRecipeId',
      'c_fluidImageURL',
      'c_cyoAttributeSets',
    ),
  };
  const unmade = pick(
    line,
    'c_unmadeImageURL',
    'c_unmadeRecipeId',
    'c_unmadeSizeValue',
    'c_unmadeColorValue',
  );
  return { ...(line.c_fluidRecipeId ? fluid : {}), ...(line.c_unmadeRecipeId ? unmade : {}) };
}
