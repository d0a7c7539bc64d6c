/*
 * Turns each choice in the search into either a result for the modal's opener or a close without
 * one. Submitted text and pressed rows meet in `handleSubmitSearchResult`, which looks for a
 * merchandiser's redirect before it builds an ordinary result. Categories, redirects and the chat
 * act by themselves and then or first reject the modal, since the opener has nothing left to do.
 */
import { useEffect, useRef } from 'react';
import { afLogSearch } from '@/analytics/attribution/AfLogEvents';
import { displayDefaultGladlyChat } from '@/analytics/liveChat/gladly';
import { getRootCategoryPath } from '@/commerce/categories/categoryPaths';
import { getCategoryLevel } from '@/commerce/categories/getCategoryLevel';
import type { CategoryRecord } from '@/commerce/records/category';
import type { NormalizedProduct } from '@/commerce/records/product';
import { useOpenCYOInWebView } from '@/features/tiles/customizer/useOpenCYOInWebView';
import { toCategory } from '@/foundation/destinations/browsing';
import { productPath } from '@/foundation/destinations/product';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { keyboard } from '@/platform/keyboard/keyboard';
import { useAppSelector } from '@/state/hooks';
import { getProductContentSelector } from '@/state/selectors/product';
import { findRedirect, getSearchResult } from './searchDestinations';
import type { SearchOutcomes, SearchResultItem } from './types';

/** The search stays up while a redirect's screen opens behind it. */
const REDIRECT_CLOSE_DELAY_MS = 1500;

/** What happens on each thing that the shopper can choose in the search. */
export function useSearchChoices({ resolveModal, rejectModal }: SearchOutcomes) {
  const navigator = useNavigator();
  const searchRedirects = useAppSelector((state) => getProductContentSelector(state)?.searchRedirects);
  const { openDesigner } = useOpenCYOInWebView();
  // Doubles as the mark that a redirect is under way. It is not reset, so one mounted search
  // follows one redirect at most.
  const closeTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // If the search closes before the delay is over, the pending close must not fire afterwards.
  useEffect(() => () => clearTimeout(closeTimer.current), []);

  const handleSubmitSearchResult = (item: SearchResultItem, isFromList = false) => {
    // The title is what is matched, so a suggestion or recent search with a redirect's text
    // follows the redirect even if it has a product id.
    const redirect = findRedirect(searchRedirects, item.title);
    if (redirect) {
      // Until the search closes, the same text can be submitted again.
      if (closeTimer.current) return;
      closeTimer.current = setTimeout(rejectModal, REDIRECT_CLOSE_DELAY_MS);
      // Not awaited: the close runs on its own timer, however long the screen takes to open.
      void navigator.open(redirect);
      return;
    }
    // Undefined when the item has no product, category or keyword. The search then stays open and
    // just the keyboard goes.
    const result = getSearchResult(item, isFromList);
    if (result) resolveModal(result);
    keyboard.dismiss();
  };

  const handleSearchSubmit = (text: string) => {
    // The length is taken before trimming: 'a' and three spaces stop here, while ' a' goes on to
    // search.
    if (text.length <= 1 || !text.trim()) return keyboard.dismiss();
    afLogSearch(text);
    handleSubmitSearchResult({ title: text, query: text });
  };

  const navigateToCategory = async (category: CategoryRecord) => {
    // The search closes after the navigation has resolved. If it rejects, the search stays up.
    await navigator.open(
      ...toCategory(getRootCategoryPath(category), {
        title: category.title,
        categoryId: category.id,
        ...getCategoryLevel(category.parentId),
      }),
    );
    rejectModal();
  };

  const onPressRecommendedProductCarouselItem = (product: NormalizedProduct) => {
    const { id, title } = product;
    // A truthy answer means that the designer has taken the product, so no product page may be
    // opened as well.
    if (openDesigner(product)) rejectModal();
    else resolveModal({ title, url: productPath(id), productFindingMethod: 'search' });
  };

  const handleChatPress = () => {
    // The search is told to close first, so that the chat is not asked to open while it is still
    // up.
    rejectModal();
    displayDefaultGladlyChat();
  };

  return {
    handleSubmitSearchResult,
    handleSearchSubmit,
    navigateToCategory,
    onPressRecommendedProductCarouselItem,
    handleChatPress,
  };
}
