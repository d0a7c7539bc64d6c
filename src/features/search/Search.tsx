import { useEffect, useRef } from 'react';
import { reportPlpResultCount } from '@/analytics/monitoring/reporters';
import { isMissing } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import { useOpenCYOInWebView } from '@/features/tiles/customizer/useOpenCYOInWebView';
import { isCustomizable } from '@/features/tiles/ProductTile/tileRules';
import { toScanner, toSearchResult } from '@/foundation/destinations/browsing';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { keys, string } from '@/foundation/i18n/i18n';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { SearchComponent } from './SearchComponent';
import { getSearchResult } from './searchDestinations';
import type { SearchModalResult } from './types';

/** Nothing for a product that the shop no longer has. */
const findProduct = (id: string) =>
  commerceDataSource.fetchProduct(id).catch((error) => {
    if (!isMissing(error)) throw error;
  });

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

  const openResult = async (result: SearchModalResult): Promise<void> => {
    const { url, title, productId, searchProductQuery, productFindingMethod } = result;
    latestResult.current = result;

    if (result.openBarcodeScanner) {
      resolve();
      return navigator.open(...toScanner());
    }

    const product = productId ? await findProduct(productId) : undefined;
    if (latestResult.current !== result) return;
    // A recent search outlives its product. Its name still finds what is like it.
    if (productId && !product) {
      const byName = getSearchResult({ title: title ?? '' }, true);
      return byName && openResult(byName);
    }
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
      resolveModal={(result) =>
        openResult(result).catch((error) => latestResult.current && reportFailure(error))
      }
      rejectModal={() => reject()}
    />
  );
}

/** The full-screen search. It settles once a result has been opened behind it. */
export const Search = makeModal(SearchModal, {
  presentationStyle: 'fullScreen',
  accessibilityLabel: string(keys.screenTitles.search),
});
