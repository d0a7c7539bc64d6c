import once from 'lodash/once';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { CommerceDataSource } from '@/commerce/types';

/** Only Commerce Cloud's bag can be filled. */
const readBag = async (): Promise<NormalizedCart> => ({
  id: '',
  items: [],
  promos: [],
  shipments: [],
  payments: [],
});

/**
 * Stands in for a data source whose code loads with its first operation; `members` are what is read before that.
 * An operation that only the Commerce Cloud client has is rejected.
 */
export function createLazyDataSource(
  type: string,
  members: Partial<CommerceDataSource>,
  create: () => Promise<object>,
): CommerceDataSource {
  const load = once(create);

  async function forward(name: string, args: unknown[]): Promise<unknown> {
    const source = await load();
    const operation: unknown = Reflect.get(source, name);
    if (typeof operation !== 'function') throw new Error(`The ${type} data source does not offer ${name}`);
    return operation.apply(source, args);
  }

  const standIn = new Proxy(
    { ...members, fetchCart: readBag, checkNonShoppableItems: readBag },
    {
      // With a `then`, the stand-in would pass for a promise.
      get: (known, name) =>
        typeof name === 'symbol' || name === 'then' || name in known
          ? Reflect.get(known, name)
          : (...args: unknown[]) => forward(name, args),
    },
  );
  return standIn as CommerceDataSource;
}
