import { defaultRootCategory } from '@/foundation/navigation/shopPaths';
import { getCategoryResult } from '@/state/selectors/category';
import type { AppState } from '@/state/types';

/** The top level of the brand's catalogue; nothing until it has been loaded. */
export const getRootCategories = (state: AppState) =>
  getCategoryResult(state, defaultRootCategory)?.value?.categories;
