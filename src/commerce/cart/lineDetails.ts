import compact from 'lodash/compact';
import { findOption } from '@/commerce/products/options';
import { getSelectedOptionsByVariantID } from '@/commerce/products/variants';
import type { CartItem } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import { keys, string } from '@/foundation/i18n/i18n';

/** The colour and size texts of a line. */
export function getCartItemDetails(line: Pick<CartItem, 'productId'>, product?: NormalizedProduct): string[] {
  const { colorname, primarysize, secondarysize } = getSelectedOptionsByVariantID(
    line.productId,
    product?.variants,
  );
  return compact([
    colorname && string(keys.cart.color, { value: colorname }),
    primarysize && string(keys.cart.size, { value: compact([primarysize, secondarysize]).join(', ') }),
  ]);
}

/** Each chosen option of a line's product under the option's own name, such as "Finish: Brass". */
export function getCartItemOptionsDetail(product?: NormalizedProduct): string[] {
  return Object.entries(product?.variantOptionValues ?? {}).flatMap(([optionId, value]) => {
    const name = findOption(product?.options, optionId)?.name;
    return name && value ? [`${name}: ${value}`] : [];
  });
}
