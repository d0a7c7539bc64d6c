import { useQuery } from '@tanstack/react-query';
import { commerceDataSource } from '@/commerce/dataSource';

/** The store, once it has loaded. The instructions stand without it, so a failure is passed over. */
export const usePickUpStore = (storeId = '') =>
  useQuery({
    queryKey: ['store', storeId],
    queryFn: () => commerceDataSource.getStoreDetails(storeId),
    enabled: storeId !== '',
  }).data;
