import type { HttpResponse } from '@/platform/http/HttpClient';

/**
 * Each document of the shop names the version of its API. An error that a proxy answers in its place, also with status 200,
 * does not.
 */
export const isShopDocument = (answer: unknown): boolean =>
  typeof answer === 'object' && answer !== null && '_v' in answer && !('fault' in answer);

/** The document that the shop has answered with. */
export function documentOf<T>({ data }: HttpResponse<T>): T {
  if (!isShopDocument(data)) throw new Error('The answer is not a document of the shop');
  return data;
}

export function required<T>(record: T | undefined, failure: string): T {
  if (!record) throw new Error(failure);
  return record;
}
