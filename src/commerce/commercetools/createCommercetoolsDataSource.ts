/*
 * Builds the data source with the app's own middleware: products gain their master variant and the
 * standard stock facts, while carts go through `finishCart`, also after a promo change.
 */
import type { CommercetoolsSettings } from '@/environments/types';
import { CommercetoolsDataSource } from './CommercetoolsDataSource';
import { commercetoolsMiddleware } from './commercetoolsMiddleware';
import { finishCart } from './finishCart';
import { productVariant } from './normalizers/catalogue';
import type { Middleware } from './types';

/** The data source as the app uses it. */
export function createCommercetoolsDataSource(settings?: CommercetoolsSettings) {
  if (!settings) throw new Error('The commercetools settings are missing');
  const standard = commercetoolsMiddleware(false);
  // The functions below name `source` before it exists. That works as long as none of them runs
  // during construction.
  const middleware: Middleware = {
    ...standard,
    // A shopper can choose the master variant like any other.
    fetchProduct: (raw, { variants, ...product }) => {
      // The master variant comes first, ahead of the others.
      const all = [productVariant(source, raw.masterVariant), ...variants];
      return standard.fetchProduct(raw, { ...product, variants: all });
    },
    fetchCart: finishCart,
    applyPromo: finishCart,
    removePromo: finishCart,
  };
  const source = new CommercetoolsDataSource({ ...settings, middleware });
  return source;
}
