import type { DataSourceConfig } from '@/environments/types';
import { env } from '@/framework/env/env';
import { QVNetwork } from '@/framework/network/QVNetwork';
import { DataSource } from './client/DataSource';
import { appTypeHeader } from './client/headers';
import { listingRules } from './commercetools/listingRules';
import { createLazyDataSource } from './common/createLazyDataSource';
import { commerceCloudMiddleware } from './middleware/commerceCloudMiddleware';
import type { CommerceDataSource } from './types';

export function createCommerceDataSource({
  type,
  apiConfig,
  commercetools,
}: DataSourceConfig): CommerceDataSource {
  const { storeCurrencyCode } = apiConfig;
  switch (type) {
    case 'commercecloud':
      // The app's header is spread after the configured ones, so it wins over one of the same
      // name.
      return new DataSource({
        ...apiConfig,
        networkClient: new QVNetwork({
          ...apiConfig.networkClient,
          headers: { ...apiConfig.networkClient.headers, ...appTypeHeader },
        }),
        middleware: commerceCloudMiddleware,
      });
    case 'commercetools':
      return createLazyDataSource(type, { ...listingRules, storeCurrencyCode }, async () =>
        (await import('./commercetools/createCommercetoolsDataSource')).createCommercetoolsDataSource(
          commercetools,
        ),
      );
    // Any type other than the two above ends up with the mock.
    default:
      return createLazyDataSource(
        'mock',
        { minRefinements: 0, firstPage: 1, storeCurrencyCode },
        async () => new (await import('./mock/MockCommerceDataSource')).MockCommerceDataSource(),
      );
  }
}

/** The one commerce client of the process. Changing the environment takes a restart. */
export const commerceDataSource = createCommerceDataSource(env.app.dataSource);
