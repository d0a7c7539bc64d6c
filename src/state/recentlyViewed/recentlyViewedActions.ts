/*
 * A load delivers the whole list and an add a single product, both under one prefix.
 */
import type { NormalizedProduct } from '@/commerce/records/product';
import { actionTypeGenerator } from '@/state/async/actionTypeGenerator';

const types = actionTypeGenerator('RECENTLY_VIEWED');

export const recentlyViewedActions = {
  load: types.async<NormalizedProduct[]>('LOAD'),
  add: types.async<NormalizedProduct>('ADD'),
};
