import { useMutation } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';
import { reportPlpResultCount } from '@/analytics/monitoring/reporters';
import { isMissing } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedProduct } from '@/commerce/records/product';
import { Spinner } from '@/components/Loading/Spinner';
import { useOpenCYOInWebView } from '@/features/tiles/customizer/useOpenCYOInWebView';
import { toScanner, toSearchResult } from '@/foundation/destinations/browsing';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { keys, string } from '@/foundation/i18n/i18n';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { SearchComponent } from './SearchComponent';
import { getSearchResult } from './searchDestinations';
import type { SearchModalResult } from './types';

/** The product that a result names. Nothing for one that the shop no longer has. */
async function findProduct({ productId }: SearchModalResult): Promise<NormalizedProduct | undefined> {
  try {
    return productId ? await commerceDataSource.fetchProduct(productId) : undefined;
  } catch (error) {
    if (!isMissing(error)) throw error;
    return undefined;
  }
}

function SearchModal({ resolve, reject }: ModalProps) {
  const navigator = useNavigator();
  const { openDesigner } = useOpenCYOInWebView();
  // A product takes a moment to load. A later choice, or the closing of the search, overtakes it.
  const { mutate, isPending } = useMutation({ mutationFn: findProduct });

  async function openPage(result: SearchModalResult, product?: NormalizedProduct) {
    const { url, title, searchProductQuery, productFindingMethod } = result;
    if (product) reportPlpResultCount(1, true);
    if (!product || !openDesigner(product)) {
      const productQuery = { ...searchProductQuery };
      await navigator.open(
        ...toSearchResult(url, { title, fromSearch: true, productQuery, productFindingMethod }),
      );
    }
    resolve();
  }

  function openResult(result: SearchModalResult): void {
    if (result.openBarcodeScanner) {
      resolve();
      void navigator.open(...toScanner());
      return;
    }
    mutate(result, {
      onSuccess(product) {
        // A recent search outlives its product. Its name still finds what is like it.
        const isWithdrawn = result.productId && !product;
        const found = isWithdrawn ? getSearchResult({ title: result.title ?? '' }, true) : result;
        if (found) void openPage(found, product);
      },
      onError: reportFailure,
    });
  }

  return (
    <>
      <SearchComponent resolveModal={openResult} rejectModal={() => reject()} />
      {isPending && <Spinner size="large" style={styles.spinner} />}
    </>
  );
}

const styles = StyleSheet.create({
  spinner: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});

/** The full-screen search. It settles once a result has been opened behind it. */
export const Search = makeModal(SearchModal, {
  presentationStyle: 'fullScreen',
  accessibilityLabel: string(keys.screenTitles.search),
});
