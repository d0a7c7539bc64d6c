/*
 * Stacks the notices of the bag. The removed items are one list in the store, split here by
 * isDesign into two notices. Closing one forgets only its own items, while leaving the bag forgets
 * them all.
 */
import { partition } from 'es-toolkit/array/partition';
import { NonShoppableItemsComponent } from '@/features/bag/NonShoppableItemsComponent';
import { brandRules } from '@/foundation/brand/brandRules';
import { useWhileInView } from '@/platform/navigation/useWhileInView';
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
  const [designs, products] = partition(useAppSelector(getRemovedItems), ({ isDesign }) => isDesign);

  // The list is read from the store at the moment of leaving, so items that were removed during
  // the visit are forgotten as well.
  useWhileInView(true, () => () => forgetRemovedItems(store, getRemovedItems(store.getState())));

  const noticeOf = (items: RemovedItem[]) => ({ items, onClose: () => forgetRemovedItems(store, items) });
  // The brand decides only how products are shown. Designs get NotOrderableNotification in either
  // case.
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
