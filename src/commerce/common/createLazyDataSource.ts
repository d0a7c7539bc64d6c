import type { CommerceDataSource } from '@/commerce/types';
import type { CommonDataSource } from './CommonDataSource';
import { NotOfferedError } from './NotOfferedError';

/**
 * Stands in for a data source whose code loads with its first operation; `members` are what is read before that.
 * What the app asks in Commerce Cloud's words is put into those that every data source knows, or refused.
 */
export function createLazyDataSource(
  type: string,
  members: Partial<CommerceDataSource>,
  create: () => Promise<CommonDataSource>,
): CommerceDataSource {
  let loading: Promise<object[]> | undefined;

  async function load() {
    const [source, { inCommonTerms }] = await Promise.all([create(), import('./inCommonTerms')]);
    return [inCommonTerms(source), source];
  }

  async function forward(name: string, args: unknown[]): Promise<unknown> {
    // A browser may have been cut off while it fetched the code.
    loading ??= load().catch((error) => {
      loading = undefined;
      throw error;
    });
    for (const speaker of await loading) {
      const operation: unknown = Reflect.get(speaker, name);
      if (typeof operation === 'function') return operation.apply(speaker, args);
    }
    throw new NotOfferedError(`The ${type} data source does not offer ${name}`);
  }

  const standIn = new Proxy(members, {
    // With a `then`, the stand-in would pass for a promise.
    get: (known, name) =>
      typeof name === 'symbol' || name === 'then' || name in known
        ? Reflect.get(known, name)
        : (...args: unknown[]) => forward(name, args),
  });
  return standIn as CommerceDataSource;
}
