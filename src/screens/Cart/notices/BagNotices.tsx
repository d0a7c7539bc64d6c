import partition from 'lodash/partition';
import { useEffect } from 'react';
import { NonShoppableItemsComponent } from '@/features/bag/NonShoppableItemsComponent';
import { brandRules } from '@/foundation/brand/brandRules';
import { useIsInView } from '@/platform/navigation/InViewContext';
import { forgetRemovedItems } from '@/state/cart/checkBag';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getRemovedItems } from '@/state/selectors/cart';
import type { RemovedItem } from '@/state/types';
import { NotOrderableNotification } from './NotOrderableNotification';
import { OutOfStockNotice } from './OutOfStockNotice';
import { OwedBagNotice } from './OwedBagNotice';

/** Tells what has left the bag by itself. It is told once: until the shopper closes the notice or leaves the bag. */
export function BagNotices() {
  const store = useAppStore();
  const isInView = useIsInView();
  const [designs, products] = partition(useAppSelector(getRemovedItems), 'isDesign');

  useEffect(() => {
    if (isInView) return () => forgetRemovedItems(store, getRemovedItems(store.getState()));
  }, [isInView, store]);

  const noticeOf = (items: RemovedItem[]) => ({ items, onClose: () => forgetRemovedItems(store, items) });
  const ProductsNotice = brandRules.sellsPartOfTheShop
    ? NonShoppableItemsComponent
    : NotOrderableNotification;
  return (
    <>
      <OutOfStockNotice />
      <OwedBagNotice />
      {products.length > 0 && <ProductsNotice {...noticeOf(products)} />}
      {designs.length > 0 && <NotOrderableNotification isCYONotOrderable {...noticeOf(designs)} />}
    </>
  );
}
