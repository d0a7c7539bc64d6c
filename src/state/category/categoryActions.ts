/*
 * Gives the loading of a category its set of typed action types.
 */
import type { NormalizedCategory } from '@/commerce/records/category';
import { actionTypeGenerator } from '@/state/async/actionTypeGenerator';

export const categoryActions = { get: actionTypeGenerator('CATEGORY').async<NormalizedCategory>('GET') };
