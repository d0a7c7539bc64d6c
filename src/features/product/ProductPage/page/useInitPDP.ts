import { useCallback, useEffect, useState } from 'react';
import { reportPdpView } from '@/analytics/monitoring/reporters';
import { commerceDataSource } from '@/commerce/dataSource';
import { getInitSddZipCode, validateSddZipCode } from '@/commerce/delivery/sameDay';
import type { NormalizedProduct } from '@/commerce/records/product';
import { TRADITIONAL_GIFT_CARD_ID } from '@/foundation/constants/commerce';
import { logError } from '@/foundation/errors/logError';
import { useLatestRequest } from '@/foundation/hooks/useLatestRequest';
import { useAppStore } from '@/state/hooks';
import { getDefaultAddress } from '@/state/selectors/account';
import { isVirtualGiftCardId } from './productKinds';

export interface ProductLoad {
  originalProduct?: NormalizedProduct;
  /** The last load failed. A product that was held before is kept. */
  hasFailed: boolean;
  preselectedVariantID?: string;
  /** The page was opened for the e-gift card, which shares the physical card's product. */
  isVirtualGiftCard: boolean;
  /** The zip code that the page asked with and could not use; else empty. */
  requestedInvalidZipCode: string;
  /** Loads the product again, with `variantId` preselected when it is given. Never rejects. */
  onRefreshOriginalProduct: (variantId?: string) => Promise<void>;
}

/** Both kinds of gift card share one product page. */
const getRedirectProductId = (productId: string) =>
  isVirtualGiftCardId(productId) ? TRADITIONAL_GIFT_CARD_ID : productId;

/** A zip code must never keep the shopper from the product: when it fails, the product is fetched without it. */
async function fetchForZipCode(id: string, zipCode?: string) {
  const usableZipCode = zipCode && validateSddZipCode(zipCode) ? zipCode : undefined;
  try {
    const product = await commerceDataSource.fetchProduct(id, usableZipCode);
    return { product, invalidZipCode: usableZipCode ? undefined : zipCode };
  } catch {
    return { product: await commerceDataSource.fetchProduct(id), invalidZipCode: zipCode };
  }
}

/** Loads the product of a page, with same-day delivery data for where the shopper is or lives. */
export function useInitPDP(productId: string, firstVariantId?: string): ProductLoad {
  const store = useAppStore();
  const [originalProduct, setOriginalProduct] = useState<NormalizedProduct>();
  const [hasFailed, setHasFailed] = useState(false);
  const [preselectedVariantID, setPreselectedVariantID] = useState(firstVariantId);
  const [requestedInvalidZipCode, setRequestedInvalidZipCode] = useState('');
  const latestRequest = useLatestRequest();

  const getProductDetails = useCallback(async () => {
    setHasFailed(false);
    const request = getInitSddZipCode(getDefaultAddress(store.getState()))
      .then((zipCode) => fetchForZipCode(getRedirectProductId(productId), zipCode))
      .catch((error) => void logError(error));
    latestRequest.follow(request, (answer) => {
      if (!answer) return setHasFailed(true);
      reportPdpView(productId);
      if (answer.invalidZipCode) setRequestedInvalidZipCode(answer.invalidZipCode);
      setOriginalProduct(answer.product);
    });
    await request;
  }, [productId, store, latestRequest]);

  useEffect(() => {
    void getProductDetails();
  }, [getProductDetails]);

  const onRefreshProductDetails = (variantId?: string) => {
    if (variantId) setPreselectedVariantID(variantId);
    return getProductDetails();
  };

  return {
    originalProduct,
    hasFailed,
    preselectedVariantID,
    isVirtualGiftCard: isVirtualGiftCardId(productId) || Boolean(originalProduct?.c_isVirtualGiftCard),
    requestedInvalidZipCode,
    onRefreshOriginalProduct: onRefreshProductDetails,
  };
}
