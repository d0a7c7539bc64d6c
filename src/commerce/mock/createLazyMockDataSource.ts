import once from 'lodash/once';
import type { CommerceDataSource } from '@/commerce/types';
import { Base } from './Base';

/**
 * Stands in for the mock data source, whose code and fixtures load with its first operation.
 * An operation that only the Commerce Cloud client has is rejected.
 */
export function createLazyMockDataSource(): CommerceDataSource {
  const load = once(async () => new (await import('./MockCommerceDataSource')).MockCommerceDataSource());

  async function forward(name: string, args: unknown[]): Promise<unknown> {
    const mock = await load();
    const operation: unknown = Reflect.get(mock, name);
    if (typeof operation !== 'function') throw new Error(`The mock data source does not offer ${name}`);
    return operation.apply(mock, args);
  }

  const standIn: Partial<CommerceDataSource> = new Proxy(new Base(), {
    // With a `then`, the stand-in would pass for a promise.
    get: (base, name) =>
      typeof name === 'symbol' || name === 'then' || name in base
        ? Reflect.get(base, name)
        : (...args: unknown[]) => forward(name, args),
  });
  return standIn as CommerceDataSource;
}
