import { commerceDataSource } from '@/commerce/dataSource';
import { isDataSource } from '@/commerce/isDataSource';

/** The commerce client, for what only Commerce Cloud can do. Throws under another data source. */
export function requireCommerceCloud() {
  if (isDataSource(commerceDataSource)) return commerceDataSource;
  throw new Error('The configured commerce data source cannot do this');
}
