import { createSelector } from 'reselect';
import type { AppState } from '@/state/types';

/** Makes the selector of the shop-tab content that is filed under this id, in any letter case. */
export const getShopData = (contentId: string) =>
  createSelector([(state: AppState) => state.cms.shop.value], (instances) =>
    instances?.filter(({ id }) => id?.toLowerCase() === contentId.toLowerCase()),
  );
