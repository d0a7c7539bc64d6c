import { useEffect, useMemo } from 'react';
import { logError } from '@/foundation/errors/logError';
import { fetchShopData } from '@/state/cms/fetchShopData';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getShopData } from '@/state/selectors/cms';
import { getContentId } from './categoryNames';

/** The pictures above and below a category's links. They may arrive after the page has opened. */
export function useEditorialBlocks(categoryId: string) {
  const { dispatch, getState } = useAppStore();
  useEffect(() => {
    // The launch asks for them once, and may have failed.
    if (getState().cms.shop.error) fetchShopData(dispatch).catch(logError);
  }, [dispatch, getState]);

  const instances = useAppSelector(useMemo(() => getShopData(getContentId(categoryId)), [categoryId]));
  const blockAt = (location: 'top' | 'bottom') =>
    instances?.find((instance) => instance['Location-Label']?.toLowerCase() === location);

  return { topImagesData: blockAt('top'), bottomImagesData: blockAt('bottom') };
}
