/*
 * Turns a parsed query into sorted products and facet counts. Category, audience and phrase first
 * fix the candidates; the facet choices then narrow these, once for the result and once more per
 * facet for its counts. Paging is left to the caller, which gets the full list.
 */
import { countBy } from 'es-toolkit/array/countBy';
import { sortBy } from 'es-toolkit/array/sortBy';
import { uniq } from 'es-toolkit/array/uniq';
import { productsIn, variantsOf } from '@/sandbox/catalogue/catalogue';
import type { Stock } from '@/sandbox/catalogue/createStock';
import { seeded } from '@/sandbox/catalogue/seeded';
import type { Product } from '@/sandbox/catalogue/types';
import { lowestPrice } from '@/sandbox/products/priceFields';
import { isSoldTo } from '@/sandbox/shop/baskets/products';
import { alphabetically, type Facet } from './facets';
import { matching } from './keywords';
import type { SearchQuery } from './searchQuery';

/**
 * Ranks sort in ascending order, so the descending price option negates its price: -300 comes
 * before -100.
 */
export const SORTING_OPTIONS: { id: string; label: string; rank: (product: Product) => number }[] = [
  {
    id: 'newest',
    label: 'Newest',
    rank: ({ id, custom }) => (custom.c_plpBadgeText === 'New Arrival' ? -1 : seeded(`arrival ${id}`, 365)),
  },
  {
    id: 'price-low-to-high',
    label: 'Price: Low to High',
    rank: (product) => lowestPrice(variantsOf(product)),
  },
  {
    id: 'price-high-to-low',
    label: 'Price: High to Low',
    rank: (product) => -lowestPrice(variantsOf(product)),
  },
];

/** The back office also lists what has sold out: some categories have a type without a product. */
const SOLD_OUT_TYPES = new Map([['men-icons', 'Capes']]);

/**
 * Choices made under a facet's id and under its aliases are pooled, so either name narrows the
 * same facet.
 */
const chosenValues = (facet: Facet, { refinements }: SearchQuery) =>
  [facet.id, ...(facet.aliases ?? [])].flatMap((id) => refinements.get(id) ?? []);

function candidatesOf({ isTamsel, phrase, refinements }: SearchQuery): Product[] {
  // Several categories add up, and a product listed in two of them must count once. Without a
  // category the search starts at the root.
  const listed = uniq((refinements.get('cgid') ?? ['root']).flatMap(productsIn));
  const sold = listed.filter(isSoldTo(isTamsel));
  return phrase ? matching(sold, phrase) : sold;
}

/** Every match of a query in its order, and for each facet how many products each value would give. */
export function searchProducts(query: SearchQuery, facets: Facet[], stock: Stock) {
  const candidates = candidatesOf(query);
  const filters = facets
    .map((facet) => ({ facet, chosen: chosenValues(facet, query) }))
    .filter(({ chosen }) => chosen.length > 0);

  // Values within one facet are alternatives, while different facets must all agree. An answer of
  // false from accepts stands; valuesOf is consulted only if accepts is absent or gives no answer.
  const narrowed = (ignored?: Facet) =>
    candidates.filter((product) =>
      filters.every(
        ({ facet, chosen }) =>
          facet === ignored ||
          chosen.some(
            (value) => facet.accepts?.(product, value) ?? facet.valuesOf(product, stock).includes(value),
          ),
      ),
    );

  // A facet's own choice is left out of its counts, so that the shopper can add a second value.
  const refinements = facets.map((facet) => {
    // Without uniq, a product that yields the same value twice would be counted as two products.
    const counts = countBy(
      narrowed(facet).flatMap((product) => uniq(facet.valuesOf(product, stock))),
      (value) => value,
    );
    const soldOut = SOLD_OUT_TYPES.get(query.refinements.get('cgid')?.[0] ?? '');
    // A count of 0 creates the key, which is what puts the type on the list.
    if (soldOut && facet.id === 'c_sfccClass') counts[soldOut] = 0;
    const values = Object.keys(counts).sort(facet.compare ?? alphabetically);
    return { facet, values: values.map((value) => ({ value, count: counts[value] ?? 0 })) };
  });

  // A missing or unknown sort finds no option, and the products stay in candidate order.
  const sorting = SORTING_OPTIONS.find(({ id }) => id === query.sort);
  return { products: sorting ? sortBy(narrowed(), [sorting.rank]) : narrowed(), refinements, sorting };
}
