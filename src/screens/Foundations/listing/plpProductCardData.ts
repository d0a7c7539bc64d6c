/*
 * Builds a sample product document in the shape of the commerce backend, for the product tile
 * preview. The variants are worked out first from the colours, sizes, stock and prices; the
 * attributes and price books are then derived from them, so stock and prices agree throughout. The
 * address helper is exported for the carousel images as well.
 */
import { kebabCase } from 'es-toolkit/string/kebabCase';
import type { ProductDocument } from '@/commerce/wire/product';
import { env } from '@/framework/env/env';

const ID = '100001';
const NAME = 'The Everyday Cotton Polo Shirt';
const LIST_PRICE = 98.5;
const SALE_PRICE = 44.99;

const COLORS = ['Navy', 'Hunter Green', 'Red', 'Sky Blue'];
/**
 * Gives Navy and Hunter Green. The first sells at 44.99 and the second at the full 98.50, so the
 * tile has both price cases to show.
 */
const OFFERED_COLORS = COLORS.slice(0, 2);
const FULL_PRICE_COLOR = 'Hunter Green';
const SIZES = ['XS', 'S', 'M', 'L', 'XL', 'XXL'];
const IN_STOCK = [
  { color: 'Navy', size: 'XS' },
  { color: 'Hunter Green', size: 'M' },
];
const VIEWS = ['alternate10', 'lifestyle', 'alternate1', 'alternate2', 'large', 'swatch'];

/** The address of one view of a product, in its first colour unless one is named. */
export const imageAddress = (productId: string, view: string, color?: string) =>
  `${env.app.imageServiceUrl}s7-${productId}${color ? `~${kebabCase(color)}` : ''}_${view}`;

/**
 * Crosses 4 colours with 6 sizes into 24 variants, of which the two in IN_STOCK are orderable. The
 * id ends in the two indexes: Hunter Green in M is colour 1 and size 2, so 1000019012. Ids stay
 * unique as long as neither list grows past ten entries.
 */
const variants = COLORS.flatMap((color, colorIndex) =>
  SIZES.map((size, sizeIndex) => ({
    product_id: `${ID}90${colorIndex}${sizeIndex}`,
    orderable: IN_STOCK.some((stocked) => stocked.color === color && stocked.size === size),
    price: color === FULL_PRICE_COLOR ? LIST_PRICE : SALE_PRICE,
    variation_values: { colorname: color, primarysize: size },
  })),
);

/**
 * A value is orderable when at least one variant with it is. Navy is, through its XS, while Red
 * has no stocked size and is not. It reads variants, so it has to be called after they are built.
 */
const attribute = (id: 'colorname' | 'primarysize', name: string, values: string[]) => ({
  id,
  name,
  values: values.map((value) => ({
    value,
    name: value,
    orderable: variants.some((variant) => variant.orderable && variant.variation_values[id] === value),
  })),
});

/**
 * The colour value ties the group to its variants and must be spelled as in COLORS. The address
 * uses the kebab-case form instead: the Hunter Green swatch ends in s7-100001~hunter-green_swatch.
 */
const imageGroup = (view: string, color: string) => ({
  view_type: view,
  images: [{ link: imageAddress(ID, view, color), alt: `${NAME} in ${color}`, title: NAME }],
  variation_attributes: [{ id: 'colorname', values: [{ value: color }] }],
});

/**
 * At 44.99 a variant gets a list price of '98.50' and a sale price of '44.99'. At 98.50 the
 * condition is false, spreading false adds nothing, and the list price stands alone.
 */
const priceBooks = (price: number) => ({
  'vevozadurodu-us-usd-list-prices': LIST_PRICE.toFixed(2),
  ...(price < LIST_PRICE && { 'vevozadurodu-us-usd-sale-prices': price.toFixed(2) }),
});

/** A shirt as the commerce backend sends it: two of its four colours are offered, one of them on sale. */
export const plpProductCardData: ProductDocument = {
  id: ID,
  type: { master: true },
  master: { master_id: ID, orderable: true, price: SALE_PRICE },
  brand: 'Davrin Olvesk',
  name: NAME,
  page_title: NAME,
  short_description: 'Breathable cotton mesh, washed for softness.',
  long_description: '<ul><li>Ribbed collar.</li><li>Two-button placket.</li></ul>',
  currency: 'USD',
  price: SALE_PRICE,
  price_max: LIST_PRICE,
  inventory: { ats: 99, stock_level: 99, orderable: true, backorderable: false, preorderable: false },
  primary_category_id: 'men-clothing-polo-shirts',
  variation_attributes: [
    attribute('colorname', 'Color', COLORS),
    attribute('primarysize', 'Primary Size', SIZES),
  ],
  variants,
  image_groups: VIEWS.flatMap((view) => COLORS.map((color) => imageGroup(view, color))),
  product_promotions: [
    { promotion_id: 'free-shipping' },
    { promotion_id: 'polo-event', callout_msg: 'Buy two, save 20%' },
    { promotion_id: 'members-first', callout_msg: 'Early access for members' },
  ],
  c_priceBooks: Object.fromEntries(variants.map(({ product_id, price }) => [product_id, priceBooks(price)])),
  c_filteredColors: OFFERED_COLORS,
  c_plpBadgeText: 'Best Seller',
  c_fit: 'Classic Fit',
  c_giftwrappable: true,
};
