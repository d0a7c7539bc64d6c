import { useRef, useState } from 'react';
import {
  askForListing,
  expectListing,
  type FirstPage,
  listsItself,
} from '@/commerce/categories/askForListing';
import { getSubcategoryPath } from '@/commerce/categories/categoryPaths';
import { getCategoryLevel } from '@/commerce/categories/getCategoryLevel';
import { commerceDataSource } from '@/commerce/dataSource';
import type { CategoryRecord } from '@/commerce/records/category';
import { categoryPath, toCategory } from '@/foundation/destinations/browsing';
import { logError } from '@/foundation/errors/logError';
import { handOver } from '@/foundation/utils/handOver';
import { sleep } from '@/foundation/utils/sleep';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { Navigation } from '@/platform/navigation/Navigation';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import type { CategoryAnimations } from './useCategoryAnimate';

const lastSegment = (link: string) => link.slice(link.lastIndexOf('/') + 1);

/** The ways out of a category page. Each lets its animation start before the screen changes. */
export function useCategoryNavigation(componentId: string, animations: CategoryAnimations) {
  const navigator = useNavigator();
  const closeScreen = useCloseScreen();
  const routePath = useRoutePath();
  const latestPress = useRef(0);
  const [isOpening, setIsOpening] = useState(false);

  const handleBackNavigation = async () => {
    animations.hideImages();
    animations.hideContent();
    animations.hideCategoryLinks();
    await sleep(0);
    await closeScreen();
  };

  // A page holds only an outline of its children: the full record says where one opens.
  const openCategory = async (id: string, onFailure: (error: unknown) => void, expected?: FirstPage) => {
    const press = ++latestPress.current;
    const isStillWanted = () => press === latestPress.current && Navigation.isVisible(componentId);
    setIsOpening(true);
    try {
      const category = await commerceDataSource.fetchCategory(id);
      const path = getSubcategoryPath(category);
      if (!category.id || path === routePath || !isStillWanted()) return;

      animations.hideImages();
      animations.hideContentQuickly();
      animations.hideCategoryLinksQuickly();
      const isListing = path === categoryPath(category.id, false);
      const firstPage = isListing
        ? (listsItself(category) && expected) || askForListing(category)
        : undefined;
      await sleep(0);
      await navigator.open(
        ...toCategory(path, {
          title: category.title,
          categoryId: category.id,
          categoryDetails: category,
          takeFirstPage: handOver(firstPage),
          ...getCategoryLevel(category.parentId),
        }),
      );
    } catch (error) {
      if (isStillWanted()) onFailure(error);
    } finally {
      if (press === latestPress.current) setIsOpening(false);
    }
  };

  const handleNavigateToAnotherCategory = (child: CategoryRecord) =>
    openCategory(child.id, logError, expectListing(child));

  /** An editorial link ends in a category's id, or else is a path of the app or a page of the web. */
  const onPressImage = (link = '') => {
    const id = lastSegment(link);
    if (id && link !== routePath) void openCategory(id, () => navigator.open(link, { messageId: id }));
  };

  return { isOpening, handleBackNavigation, handleNavigateToAnotherCategory, onPressImage };
}
