/*
 * Turns product documents and search hits into one product record shape, so that listings and
 * product pages can be read alike. A full document fills in variants, inventory, promotions and
 * the master, while a hit carries little more than names, prices, an image and options. Both
 * settle the currency first, from the document or else the fallback, and use it for the amounts
 * they map. Images and options go through the same helpers in both.
 */
import { compact } from 'es-toolkit/array/compact';
import { makeCurrency } from '@/commerce/normalizers/money';
import { inOrderOf } from '@/commerce/products/variants';
import type {
  ProductImage,
  ProductInventory,
  ProductMaster,
  ProductOption,
  ProductRecord,
  VariantRecord,
} from '@/commerce/records/product';
import type {
  ImageDocument,
  ImageGroupDocument,
  InventoryDocument,
  ProductDocument,
  VariantDocument,
  VariationAttributeDocument,
} from '@/commerce/wire/product';
import type { ProductSearchHitDocument } from '@/commerce/wire/search';

/**
 * The key under which both mappers look up originalPrice; a product without this entry has its
 * original price made from undefined.
 */
const LIST_PRICE_BOOK = 'usd-list-prices';

function image({ link, dis_base_link, alt }: ImageDocument): ProductImage {
  return { uri: link || dis_base_link || '', alt };
}

/**
 * One group is chosen, never a mix: hi-res if there is such a group, otherwise large. The choice
 * looks at the group alone, so a hi-res group without images gives an empty list even when a large
 * group has some.
 */
export function images(groups: ImageGroupDocument[] = []): ProductImage[] {
  const groupOf = (viewType: string) => groups.find(({ view_type }) => view_type === viewType);
  return (groupOf('hi-res') ?? groupOf('large'))?.images?.map(image) ?? [];
}

/**
 * The values keep the document's order, and a value's orderable flag becomes its available member.
 */
export function option({ id, name, values }: VariationAttributeDocument): ProductOption {
  return {
    id,
    name: name || '',
    values: (values ?? []).map((entry) => ({
      name: entry.name || '',
      value: entry.value,
      available: entry.orderable,
    })),
  };
}

/**
 * The price is left out, as the return type says, because it needs a currency; product adds it.
 */
export function variant(
  { product_id: id, orderable: available, variation_values: values = {} }: VariantDocument,
  attributes: VariationAttributeDocument[] | undefined,
): Omit<VariantRecord, 'price'> {
  // The selected values become pairs: { color: 'red', size: 'M' } gives a color pair and a size
  // pair. The attributes are passed along to settle their order.
  const optionValues = Object.entries(values).map(([name, value]) => ({ name, value }));
  return { id, available, optionValues: inOrderOf(attributes, optionValues) };
}

export function inventory(document: InventoryDocument): ProductInventory {
  // Only orderable defaults to false; the other members stay undefined, so an unknown stock level
  // is not mistaken for 0.
  const { orderable = false, backorderable, preorderable, stock_level: stock } = document;
  return { orderable, backorderable, preorderable, stock };
}

/**
 * Gives the master's id, price and orderable flag alone, not a whole product record.
 */
export function master({ master: document }: ProductDocument, currency: string): ProductMaster | undefined {
  if (!document) return undefined;
  return {
    id: document.master_id,
    orderable: document.orderable,
    price: makeCurrency(document.price, currency),
  };
}

export function product(document: ProductDocument, fallbackCurrency: string): ProductRecord {
  const currency = document.currency || fallbackCurrency;
  // compact removes missing and empty callout messages, so a product whose promotions have none
  // gets an empty list, while one without promotions gets undefined.
  const { product_promotions: promotions } = document;
  return {
    id: document.id,
    title: document.name || '',
    handle: document.id,
    brand: document.brand,
    images: images(document.image_groups),
    price: makeCurrency(document.price, currency),
    originalPrice: makeCurrency(document.prices?.[LIST_PRICE_BOOK], currency),
    options: document.variation_attributes?.map(option),
    variants: document.variants?.map((entry) => ({
      ...variant(entry, document.variation_attributes),
      price: makeCurrency(entry.price, currency),
    })),
    available: document.inventory?.orderable,
    promotions: promotions && compact(promotions.map(({ callout_msg }) => callout_msg)),
    inventory: document.inventory && inventory(document.inventory),
    description: document.long_description,
    primaryCategoryId: document.primary_category_id,
    master: master(document, currency),
  };
}

/**
 * A hit has at most one image, and it is taken directly, without the choice between groups that
 * full products need.
 */
export function productSearchHit(hit: ProductSearchHitDocument, fallbackCurrency: string): ProductRecord {
  const currency = hit.currency || fallbackCurrency;
  return {
    id: hit.product_id,
    title: hit.product_name || '',
    handle: hit.product_id,
    images: hit.image ? [image(hit.image)] : [],
    price: makeCurrency(hit.price, currency),
    originalPrice: makeCurrency(hit.prices?.[LIST_PRICE_BOOK], currency),
    options: hit.variation_attributes?.map(option),
  };
}
