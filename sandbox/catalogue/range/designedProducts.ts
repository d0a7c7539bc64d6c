/*
 * Makes the products that a shopper designs, by running a reduced plan through makeProduct and
 * then cutting the result down to one variant.
 */
import type { Product } from '@/sandbox/catalogue/types';
import { makeProduct, type ProductPlan } from './makeProduct';

const ONE_SIZE = 'One Size';

/** A designed product has a single variant, as its colour is part of the shopper's design. */
function designed(plan: Omit<ProductPlan, 'sizes'>): Product {
  const product = makeProduct({
    ...plan,
    sizes: [ONE_SIZE],
    productClass: 'Gifts',
    categoryIds: ['gifts-create-your-own'],
    local: false,
    giftWrappable: false,
  });
  // The colour attribute and the variant's colour value have to go together: a value left behind
  // would refer to an attribute that the product no longer has. The fixed fields above follow the
  // spread, so they win over the plan.
  return {
    ...product,
    attributes: product.attributes.filter(({ id }) => id !== product.colourAttributeId),
    variants: product.variants
      .slice(0, 1)
      .map((variant) => ({ ...variant, values: { primarysize: ONE_SIZE } })),
  };
}

/** What the shopper designs on the storefront. */
export const designedProducts = (): Product[] => [
  designed({
    id: '100090',
    name: 'Create-Your-Own Ball Cap',
    garment: 'cap',
    fabric: 'Chino',
    colours: ['Hunter Green', 'Navy', 'Red', 'Khaki'],
    listPrice: 50,
    custom: { c_isCYOProduct: true },
  }),
  designed({
    id: '100091',
    name: 'Made-to-Order Merino Scarf',
    garment: 'scarf',
    fabric: 'Merino',
    colours: ['Burgundy', 'Camel', 'Navy', 'Cream'],
    listPrice: 195,
    custom: { c_isUnMadeProduct: true },
  }),
];
