/*
 * Keeps one store of products for a set of grid rows and returns it with a live snapshot of its
 * grids. The store is made during render, started in an effect unless loading is held back, and
 * read through a subscription, so products reach the component from the store and not from the
 * query cache. The query only has the store read again, and a retry is tied to reconnection while
 * some grid has failed.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect, useState, useSyncExternalStore } from 'react';
import type { ProductIndex } from '@/commerce/records/listing';
import type { ListingRouteData } from '@/foundation/destinations/browsing';
import { identityOf } from '@/foundation/utils/identityOf';
import { isEqual } from '@/foundation/utils/isEqual';
import { useRouteData } from '@/framework/navigator/routeHooks';
import { useReconnection } from '@/platform/network/useReconnection';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { usePIPProvider } from '@/screens/ProductIndex/provider/usePIPProvider';
import type { GridRow } from '@/screens/ProductIndex/useGrids';
import { ProductIndexProvider } from './ProductIndexProvider';

const getQueries = (rows: readonly GridRow[]) => rows.map(({ query }) => query);

/** Loads the grids' products, and loads them afresh when their queries change. A section can also come or go by itself. */
export function useProductIndexData(
  rows: readonly GridRow[],
  isHeldBack: boolean,
  onLoaded: (store: ProductIndexProvider, row: GridRow, page: ProductIndex) => void,
) {
  const { category } = usePIPProvider();
  const { takeFirstPage } = useRouteData<ListingRouteData>();
  const [store, setStore] = useState(() => new ProductIndexProvider(rows));
  // Queries are compared by content, so a fresh `rows` array with equal queries keeps its store.
  // Otherwise the new store takes over the old one's grids, and setting state during render makes
  // React render again before anything is committed.
  if (!isEqual(getQueries(store.rows), getQueries(rows)))
    setStore(new ProductIndexProvider(rows, store.getGrids()));

  const handleLoaded = useEffectEvent(onLoaded);
  const start = useEffectEvent((started: ProductIndexProvider) =>
    started.start(category, (row, page) => handleLoaded(started, row, page), takeFirstPage),
  );
  useEffect(() => (isHeldBack ? undefined : start(store)), [store, isHeldBack]);

  // The store holds the products, and the query how old they are.
  useQuery({
    queryKey: ['listingProducts', identityOf(store)],
    // The result is dropped for null, so the cache never holds a second copy of the products.
    queryFn: () => store.readAgain().then(() => null),
    initialData: null,
    notifyOnChangeProps: [],
  });

  const grids = useSyncExternalStore(store.subscribe, store.getGrids);
  useReconnection(
    grids.some(({ failed }) => failed),
    () => store.retry(),
  );
  return { store, grids };
}
