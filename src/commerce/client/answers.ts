import type { HttpResponse } from '@/platform/http/HttpClient';

/**
 * Each document of the shop has one of these: what it is known by, or how much it lists. An error that a proxy answers in its
 * place, also with status 200, has none.
 */
const OWN_MEMBERS = [
  '_v',
  'address_id',
  'applicable_shipping_methods',
  'basket_id',
  'baskets',
  'brand_suggestions',
  'c_body',
  'category_suggestions',
  'count',
  'custom_suggestions',
  'customer_id',
  'data',
  'hits',
  'id',
  'order_no',
  'payment_instrument_id',
  'product_suggestions',
  'query',
  'total',
];

export const isShopDocument = (answer: unknown): boolean =>
  typeof answer === 'object' &&
  answer !== null &&
  !('fault' in answer) &&
  OWN_MEMBERS.some((member) => answer[member as keyof typeof answer] != null);

/** The document that the shop has answered with. */
export function documentOf<T>({ data }: HttpResponse<T>): T {
  if (!isShopDocument(data)) throw new Error('The answer is not a document of the shop');
  return data;
}

export function required<T>(record: T | undefined, failure: string): T {
  if (!record) throw new Error(failure);
  return record;
}
