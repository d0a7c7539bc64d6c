/*
 * Narrows a listing's filter values to those that fit the member's quiz answers, and packs what is
 * left into one filter. Both exported functions keep a value as soon as one answer fits it, then
 * hand the kept ones to `toRefinementData`, which gives `undefined` when there are none. Brands
 * follow different rules without a division, for kids and for the other divisions.
 */
import type { ProductIndexRefinement, RefinementValue } from '@/commerce/records/listing';
import { MY_BRANDS_REFINEMENT_ID } from '@/foundation/constants/refinements';
import { keys, string } from '@/foundation/i18n/i18n';
import type { Division, KidsSubdivision, RefinementData } from './types';

/** The lines that the catalogue and the quiz call by different names. */
const BRAND_ALIASES = [
  { catalogueName: 'Tamsel Golf', quizKey: 'sport' },
  { catalogueName: 'Original Label', quizKey: 'heritage' },
];

const squeeze = (text: string) => text.toLowerCase().replace(/\s/g, '');

/** The quiz calls the toddlers' age band "2T"; brand values start it with "2". */
const withPlainAgeBand = (brand: string) => brand.replace('_2T', '_2');

function toRefinementData(id: string, title: string, kept: RefinementValue[]): RefinementData | undefined {
  if (kept.length === 0) return undefined;
  // A value without a count adds nothing to the sum.
  const count = kept.reduce((sum, entry) => sum + (entry.count ?? 0), 0);
  return { id, title, count, values: kept.map(({ value }) => value) };
}

function isStyleOfDivision(value: string, division?: Division, subdivision?: KidsSubdivision): boolean {
  if (!division) return true;
  // The whole first word is compared, because `women_classic` also contains `men`.
  if (value.split('_')[0] !== division) return false;
  return division !== 'kids' || !subdivision || value.includes(subdivision);
}

function matchesStyle(value: string, style: string): boolean {
  if (!/^(boys|girls)/.test(style)) return value === style;
  // These styles lack the `kids_` of the listing's values, and only their first and last words
  // count: `boys_preppy` fits `kids_boys_preppy`. A style of one word is looked up by that word
  // alone.
  const [first = '', ...rest] = style.split('_');
  return value.includes(first) && value.includes(rest.at(-1) ?? first);
}

/** "My Style": the listing's styles that the member chose in the quiz. */
export function getMyStyleRefinementData(
  { id, values }: ProductIndexRefinement,
  styles: string[],
  division?: Division,
  subdivision?: KidsSubdivision,
): RefinementData | undefined {
  const kept = values.filter(
    ({ value }) =>
      isStyleOfDivision(value, division, subdivision) && styles.some((style) => matchesStyle(value, style)),
  );
  return toRefinementData(id, string(keys.plp.myStyle), kept);
}

function matchesBrandAnywhere(value: string, brand: string): boolean {
  // `kids_boys_2T` ends up as `boys2`, which is found in `boys2-7`, the squeezed form of "Boys
  // 2-7".
  const words = withPlainAgeBand(brand).split('_');
  return squeeze(value).includes(words.filter((word) => !['men', 'women', 'kids'].includes(word)).join(''));
}

function matchesKidsBrand(value: string, brand: string, subdivision?: KidsSubdivision): boolean {
  const slug = value.toLowerCase().replace(/\s+/g, '_');
  // A brand without the prefix must equal the whole name, as `original_label` does, and the
  // subdivision is not asked.
  if (!brand.startsWith('kids_')) return brand === slug;
  return (!subdivision || slug.includes(subdivision)) && `kids_${slug}`.includes(withPlainAgeBand(brand));
}

function matchesBrand(value: string, brand: string, division?: Division, subdivision?: KidsSubdivision) {
  if (!division) return matchesBrandAnywhere(value, brand);
  if (division === 'kids') return matchesKidsBrand(value, brand, subdivision);
  const alias = BRAND_ALIASES.find(({ catalogueName }) => value.includes(catalogueName));
  // "Tamsel Golf" becomes `men_sport` here, so `men_tamsel` misses it but is found in
  // `men_tamseldavrinolvesk`. The prefix check is needed because `women_sport` contains
  // `men_sport`.
  return brand.startsWith(division) && `${division}_${alias?.quizKey ?? squeeze(value)}`.includes(brand);
}

/** "My Brands": the listing's brands that the member chose in the quiz. */
export function getMyBrandsRefinementData(
  { values }: ProductIndexRefinement,
  brands: string[],
  division?: Division,
  subdivision?: KidsSubdivision,
): RefinementData | undefined {
  const kept = values.filter(
    ({ value }) => value && brands.some((brand) => matchesBrand(value, brand, division, subdivision)),
  );
  return toRefinementData(MY_BRANDS_REFINEMENT_ID, string(keys.plp.myBrands), kept);
}
