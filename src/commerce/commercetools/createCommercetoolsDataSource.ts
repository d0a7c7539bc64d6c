import type { CommercetoolsSettings } from '@/environments/types';
import { CommercetoolsDataSource } from './CommercetoolsDataSource';
import { commercetoolsMiddleware } from './commercetoolsMiddleware';
import { finishCart } from './finishCart';

/** The data source as the app uses it. */
export function createCommercetoolsDataSource(settings?: CommercetoolsSettings) {
  if (!settings) throw new Error('The commercetools settings are missing');
  return new CommercetoolsDataSource({
    ...settings,
    middleware: {
      ...commercetoolsMiddleware(false),
      fetchCart: finishCart,
      applyPromo: finishCart,
      removePromo: finishCart,
    },
  });
}
