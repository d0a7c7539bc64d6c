import type { PriceRange, ProductQuery, QueryRefinements } from '@/commerce/records/listing';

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
  return serializeRefinements(categoryId && !cgid ? { ...others, cgid: categoryId } : refinements);
}

export function refineParams(texts: string[]): Record<`refine_${number}`, string> {
  return Object.fromEntries(texts.map((text, index) => [`refine_${index + 1}`, text]));
}
