/*
 * Yields the types `CMS_FETCH_SHOP_DATA_START`, `CMS_FETCH_SHOP_DATA_DONE` and
 * `CMS_FETCH_SHOP_DATA_FAIL`.
 */
import { actionTypeGenerator } from '@/state/async/actionTypeGenerator';

export const cmsActions = {
  fetchShopData: actionTypeGenerator('CMS').async('FETCH_SHOP_DATA'),
};
