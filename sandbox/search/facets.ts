/*
 * Defines the attributes by which a search can be narrowed, each with a function that reads its
 * values from a product. Optional functions cover what differs: how values are labelled, sorted or
 * matched. Price is the special case, as its values are bands written as text, which `boundsOf`
 * parses for both matching and labelling.
 */
import { variantsOf } from '@/sandbox/catalogue/catalogue';
import type { Stock } from '@/sandbox/catalogue/createStock';
import { LETTER_SIZES } from '@/sandbox/catalogue/range/sizes';
import type { Product } from '@/sandbox/catalogue/types';
import { lowestPrice } from '@/sandbox/products/priceFields';

/** An attribute by which a search can be narrowed. */
export interface Facet {
  id: string;
  label: string;
  /** Other ids under which a request may refine it. */
  aliases?: string[];
  valuesOf(product: Product, stock: Stock): string[];
  /** For a facet that can be asked for more than the values it lists. */
  accepts?(product: Product, value: string): boolean;
  labelOf?(value: string): string;
  compare?(a: string, b: string): number;
}

/**
 * Two ids for the same colour facet. The caller of `facets` picks the one to show, and both serve
 * as aliases.
 */
export const COLOUR_FACET_IDS = ['c_basecolors', 'color_groups_api'] as const;
export type ColourFacetId = (typeof COLOUR_FACET_IDS)[number];

/**
 * Closes the last band with a number so that it parses like the rest; `priceLabel` shows it as
 * `$500 & up`.
 */
const OPEN_END = 99999;
const PRICE_BANDS = ['(0..50)', '(50..100)', '(100..200)', '(200..500)', `(500..${OPEN_END})`];

function boundsOf(band: string): [number, number] {
  // `(50..100)` gives 50 and 100. Text of another form gives NaN twice, and no price lies within
  // that.
  const [, low, high] = /^\((.+?)\.\.(.+)\)$/.exec(band) ?? [];
  return [Number(low), Number(high)];
}

function costsWithin(product: Product, band: string): boolean {
  const [low, high] = boundsOf(band);
  const price = lowestPrice(variantsOf(product));
  // The low end is included and the high end is not, so a price of 100 falls in `(100..200)`
  // alone.
  return price >= low && price < high;
}

function priceLabel(band: string): string {
  const [low, high] = boundsOf(band);
  if (low === 0) return `Under $${high}`;
  return high === OPEN_END ? `$${low} & up` : `$${low} - $${high}`;
}

/**
 * Digits compare as numbers, which puts 8 before 10.
 */
export const alphabetically = new Intl.Collator('en', { numeric: true }).compare;

/**
 * Sizes outside the list share one rank after the letter sizes, so `c_size` goes on to compare
 * them by text.
 */
const sizeRank = (size: string) =>
  LETTER_SIZES.includes(size) ? LETTER_SIZES.indexOf(size) : LETTER_SIZES.length;
const present = (value: string | undefined) => (value ? [value] : []);

/** A style is named with its department: "men_classic", "kids_girls_casual". */
function styleValues({ division, categoryIds, styles }: Product): string[] {
  const child = /boys|girls|baby/.exec(categoryIds.join())?.[0];
  const department = division === 'Children' ? `kids_${child}` : division?.toLowerCase();
  // A product without a department has no style values.
  return department ? styles.map((style) => `${department}_${style}`) : [];
}

export const facets = (colourId: ColourFacetId): Facet[] => [
  { id: 'c_sfccClass', label: 'Shop by Type', valuesOf: ({ productClass }) => present(productClass) },
  { id: 'c_TamselDivision', label: 'Department', valuesOf: ({ division }) => present(division) },
  {
    id: colourId,
    label: 'Color',
    aliases: [...COLOUR_FACET_IDS],
    // Products without a department offer no colours either.
    valuesOf: ({ colours, division }) => (division ? colours.map(({ family }) => family) : []),
  },
  {
    id: 'c_size',
    label: 'Size',
    // Just variants in stock count, so a size disappears once it is sold out in each colour. One
    // in stock in two colours is listed twice.
    valuesOf: (product, stock) =>
      variantsOf(product).flatMap(({ id, values }) =>
        stock.level(id) > 0 ? present(values.primarysize) : [],
      ),
    compare: (a, b) => sizeRank(a) - sizeRank(b) || alphabetically(a, b),
  },
  { id: 'brand', label: 'Brand', valuesOf: ({ brand }) => [brand] },
  { id: 'c_material', label: 'Material', valuesOf: ({ material }) => present(material) },
  {
    id: 'price',
    label: 'Price',
    aliases: ['priceRange'],
    // A product lists the fixed bands it falls in, but `accepts` also takes other ranges: a price
    // of 80 matches `(75..125)`.
    valuesOf: (product) => PRICE_BANDS.filter((band) => costsWithin(product, band)),
    accepts: costsWithin,
    labelOf: priceLabel,
  },
  { id: 'c_style', label: 'Style', aliases: ['style'], valuesOf: styleValues },
];
