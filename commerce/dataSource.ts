/*
 * Builds the commerce client for the configured type of back end. The shared instance is created
 * as this module loads, so an unknown type throws on import.
 */
import type { DataSourceConfig } from '@/environments/types';
import { env } from '@/framework/env/env';
import { QVNetwork } from '@/framework/network/QVNetwork';
import { DataSource } from './client/DataSource';
import { appTypeHeader } from './client/headers';
import { commerceCloudMiddleware } from './middleware/commerceCloudMiddleware';
import type { CommerceDataSource } from './types';

export function createCommerceDataSource({ type, apiConfig }: DataSourceConfig): CommerceDataSource {
  const { networkClient } = apiConfig;
  switch (type) {
    case 'commercecloud':
      // The app type header is spread last, so it wins over a configured header of the same key.
      // The other network settings carry over as they are.
      return new DataSource({
        ...apiConfig,
        networkClient: new QVNetwork({
          ...networkClient,
          headers: { ...networkClient.headers, ...appTypeHeader },
        }),
        middleware: commerceCloudMiddleware,
      });
    default:
      throw new Error(`Unknown commerce data source "${type}"`);
  }
}

/** The one commerce client of the process. Changing the environment takes a restart. */
export const commerceDataSource = createCommerceDataSource(env.app.dataSource);
