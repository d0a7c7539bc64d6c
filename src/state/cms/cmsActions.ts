/*
 * Gives the loading of shop content its action types, with undefined allowed as value.
 */
import type { ShopContentInstance } from '@/commerce/cms/types';
import { actionTypeGenerator } from '@/state/async/actionTypeGenerator';

export const cmsActions = {
  fetchShopData: actionTypeGenerator('CMS').async<ShopContentInstance[] | undefined>('FETCH_SHOP_DATA'),
};
