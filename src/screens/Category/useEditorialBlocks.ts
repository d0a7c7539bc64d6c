import { useMemo } from 'react';
import { useSliceRead } from '@/components/ReadState/useSliceRead';
import { fetchShopData } from '@/state/cms/fetchShopData';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getShopData } from '@/state/selectors/cms';
import { getContentId } from './categoryNames';

/** The pictures above and below a category's links. They may arrive after the page has opened. */
export function useEditorialBlocks(categoryId: string) {
  const dispatch = useAppDispatch();
  // The launch begins to load them.
  const { refetch } = useSliceRead(
    'shopData',
    useAppSelector((state) => state.cms.shop),
    () => fetchShopData(dispatch),
  );

  const instances = useAppSelector(useMemo(() => getShopData(getContentId(categoryId)), [categoryId]));
  const blockAt = (location: 'top' | 'bottom') =>
    instances?.find((instance) => instance['Location-Label']?.toLowerCase() === location);

  return { readAgain: refetch, topImagesData: blockAt('top'), bottomImagesData: blockAt('bottom') };
}
