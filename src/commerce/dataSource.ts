import type { DataSourceConfig } from '@/environments/types';
import { env } from '@/framework/env/env';
import { QVNetwork } from '@/framework/network/QVNetwork';
import { DataSource } from './client/DataSource';
import { appTypeHeader } from './client/headers';
import { commerceCloudMiddleware } from './middleware/commerceCloudMiddleware';
import { createLazyMockDataSource } from './mock/createLazyMockDataSource';
import type { CommerceDataSource } from './types';

export function createCommerceDataSource({ type, apiConfig }: DataSourceConfig): CommerceDataSource {
  switch (type) {
    case 'commercecloud':
      return new DataSource({
        ...apiConfig,
        networkClient: new QVNetwork({
          ...apiConfig.networkClient,
          headers: { ...apiConfig.networkClient.headers, ...appTypeHeader },
        }),
        middleware: commerceCloudMiddleware,
      });
    case 'commercetools':
      // Falling through to the mock would put demonstration goods in a real shop.
      throw new Error('The commercetools data source is not available');
    default:
      return createLazyMockDataSource();
  }
}

/** The one commerce client of the process. Changing the environment takes a restart. */
export const commerceDataSource = createCommerceDataSource(env.app.dataSource);
