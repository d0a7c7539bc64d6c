import { compact } from 'es-toolkit/array/compact';
import { getSelectedOptionsByVariantID } from '@/commerce/products/variants';
import type { CartItem } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import { keys, string } from '@/foundation/i18n/i18n';

const nameOptions = (product: NormalizedProduct | undefined, chosen: Record<string, string>): string[] =>
  (product?.options ?? []).flatMap(({ id, name }) => (name && chosen[id] ? [`${name}: ${chosen[id]}`] : []));

/** The colour and size texts of a line. A home good's options go by names of their own. */
export function getCartItemDetails(
  line: Pick<CartItem, 'productId' | 'variants'>,
  product?: NormalizedProduct,
): string[] {
  const chosen = getSelectedOptionsByVariantID(line.productId, (product ?? line).variants);
  if (product?.isCustomHomePDP) return nameOptions(product, chosen);

  const { colorname, primarysize, secondarysize } = chosen;
  return compact([
    colorname && string(keys.cart.color, { value: colorname }),
    primarysize && string(keys.cart.size, { value: compact([primarysize, secondarysize]).join(', ') }),
  ]);
}

/** Each chosen option of a line's product under the option's own name, such as "Finish: Brass". */
export function getCartItemOptionsDetail(product?: NormalizedProduct): string[] {
  return nameOptions(product, product?.variantOptionValues ?? {});
}
