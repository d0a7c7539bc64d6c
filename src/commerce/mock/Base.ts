import type { NormalizedProduct } from '@/commerce/records/product';
import { DefaultCurrencyCode } from './fixtures/money';

export class Base {
  /** A listing carries its refinements into the next query only when it has more than this many. */
  readonly minRefinements: number = 0;
  /** The number of a listing's first page in a query. */
  readonly firstPage: number = 1;
  readonly storeCurrencyCode = DefaultCurrencyCode;

  async fetchProducts(_ids: string[]): Promise<NormalizedProduct[]> {
    throw new Error('Not implemented yet');
  }
}
