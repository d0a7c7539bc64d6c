/*
 * Builds the complete answer to a product search from the request URL. The URL is parsed into a
 * query, the query is searched, and one page of the matches becomes hits. A phrase that is a known
 * barcode replaces those hits by a single one, while the facets still come from the ordinary
 * search.
 */
import { findByBarcode, variantsOf } from '@/sandbox/catalogue/catalogue';
import { categoryPath } from '@/sandbox/catalogue/categories';
import type { Stock } from '@/sandbox/catalogue/createStock';
import type { Product } from '@/sandbox/catalogue/types';
import { imageDocument } from '@/sandbox/products/imageGroups';
import { lowestPrice } from '@/sandbox/products/priceFields';
import { API_VERSION } from '@/sandbox/shopApi/Fault';
import { COLOUR_FACET_IDS, type ColourFacetId, facets } from './facets';
import { SORTING_OPTIONS, searchProducts } from './searchProducts';
import { parseSearchQuery, type SearchQuery } from './searchQuery';

/** A search narrowed by colour names that colour after the id, so that the tile can show it. */
function hitDocument(product: Product, { refinements }: SearchQuery, origin: string) {
  // The choice names a colour family, but the hit needs a colour: the product's first one in a
  // chosen family. A colour "Dark Navy" on product 100001 gives the id "100001_DarkNavy".
  const families = COLOUR_FACET_IDS.flatMap((id) => refinements.get(id) ?? []);
  const colourName = product.colours.find(({ family }) => families.includes(family))?.name;
  return {
    _type: 'product_search_hit',
    product_id: colourName ? `${product.id}_${colourName.replace(/\s/g, '')}` : product.id,
    product_name: product.name,
    currency: 'USD',
    price: lowestPrice(variantsOf(product)),
    image: imageDocument(origin, product, colourName, 'lifestyle'),
  };
}

/** A barcode finds the very variant that carries it. */
function barcodeHit(query: SearchQuery, origin: string) {
  const found = findByBarcode(query.phrase ?? '');
  // product_id must follow the spread, or the id made by hitDocument would win over the variant's.
  return found && { ...hitDocument(found.product, query, origin), product_id: found.variant.id };
}

/** The way down to the chosen category, each step nested in the one above. */
function categoryRefinement(categoryId: string, total: number) {
  // Working from the end of the path, each step wraps the one built before it. The last category
  // has nothing below it, so its values stay undefined.
  const values = categoryPath(categoryId).reduceRight<object[] | undefined>(
    (below, { id, name }) => [{ value: id, label: name, hit_count: total, values: below }],
    undefined,
  );
  return { attribute_id: 'cgid', label: 'Category', values };
}

function pageLink(url: URL, start: number): string {
  // The copy keeps the request's own URL unchanged, and the other parameters carry over to the
  // linked page.
  const link = new URL(url);
  link.searchParams.set('start', String(start));
  return link.href;
}

export function searchResultDocument(url: URL, isTamsel: boolean, colourId: ColourFacetId, stock: Stock) {
  const query = parseSearchQuery(Object.fromEntries(url.searchParams), isTamsel);
  const { start, count } = query;
  const { products, refinements, sorting } = searchProducts(query, facets(colourId), stock);
  const scanned = barcodeHit(query, url.origin);
  const hits = scanned
    ? [scanned]
    : products.slice(start, start + count).map((product) => hitDocument(product, query, url.origin));
  // The total decides on the next link: with start 25, count 25 and total 60, next starts at 50
  // and previous at 0. With a barcode hit the total is 1, and since count is at least 1 no next
  // page follows.
  const total = scanned ? 1 : products.length;

  return {
    _v: API_VERSION,
    _type: 'product_search_result',
    query: query.phrase,
    start,
    count: hits.length,
    total,
    hits: hits.length > 0 ? hits : undefined,
    next: start + count < total ? pageLink(url, start + count) : undefined,
    previous: start > 0 ? pageLink(url, Math.max(0, start - count)) : undefined,
    refinements: [
      categoryRefinement(query.refinements.get('cgid')?.[0] ?? 'root', total),
      ...refinements.map(({ facet, values }) => ({
        attribute_id: facet.id,
        label: facet.label,
        values: values.map(({ value, count: hit_count }) => ({
          value,
          label: facet.labelOf?.(value) ?? value,
          hit_count,
        })),
      })),
    ],
    selected_refinements: Object.fromEntries(
      [...query.refinements].map(([id, values]) => [id, values.join('|')]),
    ),
    sorting_options: SORTING_OPTIONS.map(({ id, label }) => ({ id, label })),
    selected_sorting_option: sorting?.id,
  };
}
