import { useRef } from 'react';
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
import type { Destination } from '@/foundation/destinations/destination';
import { handOver } from '@/foundation/utils/handOver';
import { sleep } from '@/foundation/utils/sleep';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useComponentDidDisappear } from '@/platform/navigation/hooks';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import type { CategoryAnimations } from './useCategoryAnimate';

const lastSegment = (link: string) => link.slice(link.lastIndexOf('/') + 1);

/** The ways out of a category page. Each lets its animation start before the screen changes. */
export function useCategoryNavigation(componentId: string, animations: CategoryAnimations) {
  const navigator = useNavigator();
  const closeScreen = useCloseScreen();
  const routePath = useRoutePath();
  const latestPress = useRef(0);
  // A press is given up with the page, whose text would else fade when it is shown again.
  useComponentDidDisappear(componentId, () => {
    latestPress.current += 1;
  });

  const handleBackNavigation = async () => {
    animations.hide();
    await sleep(0);
    await closeScreen();
  };

  // A page holds only an outline of its children: the full record says where one opens.
  const findCategory = async (id: string, expected?: FirstPage): Promise<Destination | undefined> => {
    const press = ++latestPress.current;
    const category = await commerceDataSource.fetchCategory(id);
    const path = getSubcategoryPath(category);
    if (!category.id || path === routePath || press !== latestPress.current) return undefined;

    animations.hideForNextScreen();
    const isListing = path === categoryPath(category.id, false);
    const firstPage = isListing ? (listsItself(category) && expected) || askForListing(category) : undefined;
    await sleep(0);
    return toCategory(path, {
      title: category.title,
      categoryId: category.id,
      categoryDetails: category,
      takeFirstPage: handOver(firstPage),
      ...getCategoryLevel(category.parentId),
    });
  };

  const handleNavigateToAnotherCategory = (child: CategoryRecord) => {
    // Every category has a listing, which offers to try again when it can't be read either.
    const showListing = (failure: unknown) => {
      recordFailure(failure);
      return toCategory(categoryPath(child.id, false), { title: child.title, categoryId: child.id });
    };
    return navigator.openWhenReady(findCategory(child.id, expectListing(child)).catch(showListing));
  };

  /** An editorial link ends in a category's id, or else is a path of the app or a page of the web. */
  const onPressImage = (link = '') => {
    const id = lastSegment(link);
    if (!id || link === routePath) return;
    const page: Destination = [link, { messageId: id }];
    void navigator.openWhenReady(findCategory(id).catch(() => page));
  };

  return { handleBackNavigation, handleNavigateToAnotherCategory, onPressImage };
}
