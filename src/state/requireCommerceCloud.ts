import { NotOfferedError } from '@/commerce/common/NotOfferedError';
import { commerceDataSource } from '@/commerce/dataSource';
import { isDataSource } from '@/commerce/isDataSource';

/** The commerce client, for what only Commerce Cloud can do. Throws under another data source. */
export function requireCommerceCloud() {
  if (isDataSource(commerceDataSource)) return commerceDataSource;
  throw new NotOfferedError('Only Commerce Cloud can do this');
}
