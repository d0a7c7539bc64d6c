import { useEffect, useRef } from 'react';
import { reportPlpResultCount } from '@/analytics/monitoring/reporters';
import { commerceDataSource } from '@/commerce/dataSource';
import { useOpenCYOInWebView } from '@/features/tiles/customizer/useOpenCYOInWebView';
import { isCustomizable } from '@/features/tiles/ProductTile/tileRules';
import { toScanner, toSearchResult } from '@/foundation/destinations/browsing';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { SearchComponent } from './SearchComponent';
import type { SearchModalResult } from './types';

function SearchModal({ resolve, reject }: ModalProps) {
  const navigator = useNavigator();
  const { openCustomizer } = useOpenCYOInWebView();
  // A product takes a moment to load. A later choice, or the closing of the search, overtakes it.
  const latestResult = useRef<SearchModalResult>(undefined);

  useEffect(
    () => () => {
      latestResult.current = undefined;
    },
    [],
  );

  const openResult = async (result: SearchModalResult) => {
    const { url, title, productId, searchProductQuery, productFindingMethod } = result;
    latestResult.current = result;

    if (result.openBarcodeScanner) {
      resolve();
      return navigator.open(...toScanner());
    }

    const product = productId ? await commerceDataSource.fetchProduct(productId) : undefined;
    if (latestResult.current !== result) return;
    if (product) reportPlpResultCount(1, true);

    if (product && isCustomizable(product)) {
      openCustomizer(product);
    } else {
      const productQuery = { ...searchProductQuery };
      await navigator.open(
        ...toSearchResult(url, { title, fromSearch: true, productQuery, productFindingMethod }),
      );
    }
    resolve();
  };

  return (
    <SearchComponent
      resolveModal={(result) => openResult(result).catch(logError)}
      rejectModal={() => reject()}
    />
  );
}

/** The full-screen search. It settles once a result has been opened behind it. */
export const Search = makeModal(SearchModal, {
  presentationStyle: 'fullScreen',
  accessibilityLabel: string(keys.screenTitles.search),
});
