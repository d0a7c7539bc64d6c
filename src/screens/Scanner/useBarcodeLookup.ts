/*
 * Turns a code read by the camera into an open product page or a notice that says why there is
 * none. A read is trimmed, looked up by itself, reported to analytics and then either opened or
 * explained. The notice stays until onScanBarcode clears it.
 */
import { useState } from 'react';
import { scanBarcodeFailAnalyticsEvent, scanBarcodeSuccessAnalyticsEvent } from '@/analytics/events/stores';
import { commerceDataSource } from '@/commerce/dataSource';
import { isDataSource } from '@/commerce/isDataSource';
import { toProduct } from '@/foundation/destinations/product';
import { useOneAtATime } from '@/foundation/hooks/useOneAtATime';
import { keys, string } from '@/foundation/i18n/i18n';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { useAppStore } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import { getInStoreStatus, getStoreId } from '@/state/selectors/inStore';

/** The camera reads a UPC as an EAN-13, which has one more digit in front. */
const trimBarCode = (text: string) => text.slice(1);

/** Opens the product of a code that the camera has read. */
export function useBarcodeLookup() {
  const { getState } = useAppStore();
  const navigator = useNavigator();
  const hasLeft = useHasLeft();
  const { isRunning, runAlone } = useOneAtATime();
  /** Why no product opened for the last code. */
  const [notice, setNotice] = useState<string>();

  // A product without an id counts as a failed scan. The store id goes along just while the
  // in-store status holds.
  function report(product?: { id?: string; name?: string }) {
    const state = getState();
    const customerId = getCustomerId(state) ?? '';
    const storeId = getInStoreStatus(state) ? getStoreId(state) : undefined;
    if (product?.id)
      void scanBarcodeSuccessAnalyticsEvent(customerId, product.id, product.name ?? '', storeId);
    else void scanBarcodeFailAnalyticsEvent(customerId, storeId);
  }

  function onBarCodeRead(text: string) {
    const code = trimBarCode(text);
    const source = commerceDataSource;
    // A text of one character is empty after trimming and is ignored without a notice.
    if (!code) return;
    if (!isDataSource(source)) return setNotice(string(keys.errors.notOffered));

    // The camera may read the same code many times a second, and reads that come during a lookup
    // must not start another.
    void runAlone(async () => {
      try {
        const product = await source.getProductDataByUPC(code);
        // The report comes before the page is opened, so a scan counts even if the shopper has
        // left meanwhile. A lookup that throws skips it and is recorded as a failure instead.
        report(product);
        if (!product?.id) setNotice(string(keys.scanner.productNotFound, { UPC: code }));
        else if (!hasLeft()) await navigator.open(...toProduct(product.id));
      } catch (error) {
        recordFailure(error);
        setNotice(string(keys.errors.common));
      }
    });
  }

  return {
    isLoading: isRunning,
    notice,
    onBarCodeRead,
    onScanBarcode: () => setNotice(undefined),
  };
}
