import { partition } from 'es-toolkit/array/partition';
import type { PriceRange, ProductQuery, QueryRefinements } from '@/commerce/records/listing';

/** The shop API reads `refine_1` to `refine_9`, and ignores what comes after them. */
const READ_REFINEMENTS = 9;

export function serializePrice({ min, max }: PriceRange): string {
  return `(${Math.min(min, max)}..${Math.max(min, max)})`;
}

function serializeValue(value: QueryRefinements[string]): string {
  if (Array.isArray(value)) return value.join('|');
  return typeof value === 'object' ? serializePrice(value) : value;
}

/** One "id=value" text for each refinement. */
export function serializeRefinements(refinements: QueryRefinements = {}): string[] {
  return Object.entries(refinements).map(([id, value]) => `${id}=${serializeValue(value)}`);
}

/** The texts of a query's refinements. The shop API takes the category as one more of them. */
export function refinementTexts({ refinements, categoryId }: ProductQuery<QueryRefinements>): string[] {
  const { cgid, ...others } = refinements ?? {};
  const texts = serializeRefinements(categoryId && !cgid ? { ...others, cgid: categoryId } : refinements);
  // A listing whose category is not read shows the whole shop.
  return texts.length > READ_REFINEMENTS
    ? partition(texts, (text) => text.startsWith('cgid=')).flat()
    : texts;
}

export function refineParams(texts: string[]): Record<`refine_${number}`, string> {
  return Object.fromEntries(texts.map((text, index) => [`refine_${index + 1}`, text]));
}
