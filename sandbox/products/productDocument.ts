/*
 * Assembles the document for one product id. productDocument finds the owning product and, when
 * the id names one, the variant, then adds the sections asked for. The smaller builders return
 * objects to spread in, and an empty object or false adds nothing. Stock levels come from the
 * stock in the request, and a set calls productDocument again for its members with that same
 * request.
 */
import { sumBy } from 'es-toolkit/math/sumBy';
import { findOwner, findVariant, variantsOf } from '@/sandbox/catalogue/catalogue';
import type { Stock } from '@/sandbox/catalogue/createStock';
import { promotionsOf } from '@/sandbox/catalogue/promotions';
import type { Product, Variant } from '@/sandbox/catalogue/types';
import { isSoldTo } from '@/sandbox/shop/baskets/products';
import { customAttributes, localDeliveryAttributes } from './customAttributes';
import { imageGroups } from './imageGroups';
import { lowestPrice, priceBooksByVariant, priceFields } from './priceFields';

export interface ProductRequest {
  origin: string;
  stock: Stock;
  isTamsel: boolean;
  /** The sections to add to the base document; all of them when not given. */
  expand?: string[];
  /** Pictures of every colour, not only of the variant's or the first. */
  allImages?: boolean;
  /** The only one to show: that of the shopper's own design. */
  picture?: string;
  /**
   * When given, the document also tells whether local delivery to this place is possible.
   */
  zipCode?: string;
  /**
   * When given, the document also lists the stock in each of these stores.
   */
  storeIds?: string[];
}

/**
 * The filters drop empty texts. The detail 'Soft', the material 'Cotton' and the care text 'Wash
 * cold.' give two bullets, 'Soft' and 'Cotton. Wash cold. Imported.' Without a material the care
 * text is left out too.
 */
function longDescription({ details, material, care }: Product): string {
  const bullets = [
    ...details,
    material && [`${material}.`, care, 'Imported.'].filter(Boolean).join(' '),
  ].filter(Boolean);
  return `<ul>${bullets.map((bullet) => `<li>${bullet}</li>`).join('')}</ul>`;
}

/**
 * The order of the tests matters: members make a set whatever the variant is, and no variant means
 * a master. A variant that shares the product's id marks a simple product, so it is typed as an
 * item.
 */
function typeOf(product: Product, variant: Variant | undefined) {
  if (product.members.length > 0) return { set: true };
  if (!variant) return { master: true };
  return variant.id === product.id ? { item: true } : { variant: true };
}

/** The backend keeps the values of a variant in an order of their own, which is not that of the attributes. */
const valuesOf = ({ values }: Variant) => Object.fromEntries(Object.entries(values).reverse());

function variationFields(product: Product, variant: Variant | undefined, stock: Stock) {
  if (product.attributes.length === 0) return {};
  // A value is orderable when at least one variant in stock has it: with red S sold out and red M
  // left, red and M are orderable and S is not.
  const inStock = product.variants.filter(({ id }) => stock.level(id) > 0);
  return {
    variation_attributes: product.attributes.map(({ id, name, values }) => ({
      _type: 'variation_attribute',
      id,
      name,
      values: values.map((value) => ({
        name: value,
        value,
        orderable: inStock.some((each) => each.values[id] === value),
      })),
    })),
    variants: product.variants.map((each) => ({
      _type: 'variant',
      product_id: each.id,
      orderable: inStock.includes(each),
      price: Number(each.price),
      variation_values: valuesOf(each),
    })),
    variation_values: variant && valuesOf(variant),
    c_priceBooks: priceBooksByVariant(product.variants),
  };
}

/**
 * The first value listed becomes the default, so the order of the values matters.
 */
function optionFields({ options }: Product) {
  if (options.length === 0) return {};
  return {
    options: options.map(({ id, name, values }) => ({
      _type: 'option',
      id,
      name,
      values: values.map((value, index) => ({ ...value, price: Number(value.price), default: index === 0 })),
    })),
  };
}

function promotionFields(product: Product) {
  const promotions = promotionsOf(product);
  // An empty object leaves the key out of the document instead of giving an empty list.
  if (promotions.length === 0) return {};
  return {
    product_promotions: promotions.map(({ id, callout }) => ({
      _type: 'product_promotion',
      promotion_id: id,
      callout_msg: callout,
    })),
  };
}

const linkDocument = (sourceId: string, targetId: string) => ({
  _type: 'product_link',
  type: 'other',
  source_product_id: sourceId,
  target_product_id: targetId,
});

/** The links that others have to the product, and then its own, each of which names it as the source. */
const linkFields = ({ id, linkedIds }: Product) => ({
  product_links: linkedIds && [
    ...linkedIds.map((linkedId) => linkDocument(linkedId, id)),
    ...linkedIds.map((linkedId) => linkDocument(id, linkedId)),
  ],
});

/** In each app a look holds only what that app sells. */
const lookFields = ({ lookIds }: Product, { isTamsel }: ProductRequest) => ({
  c_lookProductIDs: lookIds
    ?.flatMap((id) => findOwner(id) ?? [])
    .filter(isSoldTo(isTamsel))
    .map(({ id }) => id),
});

/**
 * A variant shows its own colour and a master the first one. Taking a slice gives an empty list,
 * not undefined, when the product has no colours.
 */
function picturedColours(product: Product, variant: Variant | undefined, allImages = false): string[] {
  const names = product.colours.map(({ name }) => name);
  if (allImages) return names;
  const own = variant?.values[product.colourAttributeId];
  return own ? [own] : names.slice(0, 1);
}

/** The shop API's document of a master, a variant, a set or a simple product. */
export function productDocument(id: string, request: ProductRequest): Record<string, unknown> | undefined {
  const product = findOwner(id);
  // Unknown and withdrawn ids alike give undefined.
  if (!product || request.stock.isWithdrawn(id)) return undefined;

  const { origin, stock, expand, zipCode, storeIds } = request;
  const variant = findVariant(id)?.variant;
  // The stock and price sections stand for these variants: one for a variant's id, otherwise those
  // of the whole product.
  const covered = variant ? [variant] : variantsOf(product);
  // Adds up the levels, so variants with 2 and 3 give 5, and a master stays orderable while one of
  // its variants is in stock.
  const levelOf = (variants: Variant[], storeId?: string) =>
    sumBy(variants, (each) => stock.level(each.id, storeId));
  const level = levelOf(covered);
  // The products of a fit set are option products at the backend.
  const type = {
    ...typeOf(product, variant),
    ...(Boolean(product.custom.c_productSetsCollection) && { option: true }),
  };
  // Without a list every section is wanted; with an empty list none is, and the base document
  // remains. productRequestOf passes an empty one when the query has no expand.
  const wants = (section: string) => expand?.includes(section) ?? true;

  // A later spread wins over an earlier field of the same name. The master block describes the
  // whole product, so a variant's document has the lowest price of all variants there and its own
  // in the price section.
  return {
    _type: 'product',
    id,
    name: product.name,
    brand: product.brand,
    type,
    upc: variant?.upc || undefined,
    primary_category_id: product.categoryIds[0],
    short_description: product.description,
    long_description: longDescription(product),
    page_title: product.name,
    page_description: product.description,
    ...((type.master || type.variant) && {
      master: {
        _type: 'master',
        master_id: product.id,
        orderable: levelOf(product.variants) > 0,
        price: lowestPrice(product.variants),
      },
    }),
    ...(wants('availability') && {
      inventory: {
        _type: 'inventory',
        id: 'qm-us-inventory',
        ats: level,
        stock_level: sumBy(covered, (each) => stock.inHand(each.id)),
        orderable: level > 0,
        backorderable: covered.some((each) => each.isOnBackOrder),
        preorderable: false,
      },
    }),
    ...(wants('prices') && priceFields(covered)),
    ...(wants('images') && {
      image_groups: request.picture
        ? [
            {
              _type: 'image_group',
              view_type: 'lifestyle',
              images: [{ _type: 'image', link: request.picture }],
            },
          ]
        : imageGroups(origin, product, picturedColours(product, variant, request.allImages)),
    }),
    ...(wants('variations') && variationFields(product, variant, stock)),
    ...(wants('links') && linkFields(product)),
    ...(wants('options') && optionFields(product)),
    ...(wants('promotions') && promotionFields(product)),
    ...(wants('set_products') &&
      type.set && { set_products: product.members.map((member) => productDocument(member.id, request)) }),
    ...customAttributes(product, variant),
    ...lookFields(product, request),
    ...(zipCode && localDeliveryAttributes(zipCode, product.local && level > 0)),
    // Stores have boxes at hand, and count none.
    ...(storeIds &&
      product.kind !== 'giftBox' && {
        c_bopis_storeInventory: storeIds.map((storeId) => ({
          bopisStore: storeId,
          ATS: levelOf(covered, storeId),
        })),
      }),
  };
}
