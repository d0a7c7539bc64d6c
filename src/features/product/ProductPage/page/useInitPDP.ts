import { useQuery } from '@tanstack/react-query';
import { useEffect, useId, useState } from 'react';
import { reportPdpView } from '@/analytics/monitoring/reporters';
import { isRefusal } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import { getInitSddZipCode, validateSddZipCode } from '@/commerce/delivery/sameDay';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { Read } from '@/components/ReadState/ReadState';
import { TRADITIONAL_GIFT_CARD_ID } from '@/foundation/constants/commerce';
import { useAppStore } from '@/state/hooks';
import { getDefaultAddress } from '@/state/selectors/account';
import { isVirtualGiftCardId } from './productKinds';

interface Answer {
  product: NormalizedProduct;
  /** The zip code that the page asked with and that cannot be used. */
  invalidZipCode?: string;
}

export interface ProductLoad {
  read: Read<Answer>;
  originalProduct?: NormalizedProduct;
  preselectedVariantID?: string;
  /** The page was opened for the e-gift card, which shares the physical card's product. */
  isVirtualGiftCard: boolean;
  requestedInvalidZipCode: string;
  /** Loads the product again, with `variantId` preselected when it is given. A failure gives nothing. */
  onRefreshOriginalProduct: (variantId?: string) => Promise<NormalizedProduct | undefined>;
}

/** Both kinds of gift card share one product page. */
const getRedirectProductId = (productId: string) =>
  isVirtualGiftCardId(productId) ? TRADITIONAL_GIFT_CARD_ID : productId;

/** A zip code must never keep the shopper from the product: when it fails, the product is fetched without it. */
async function fetchForZipCode(id: string, zipCode?: string): Promise<Answer> {
  const usableZipCode = zipCode && validateSddZipCode(zipCode) ? zipCode : undefined;
  try {
    const product = await commerceDataSource.fetchProduct(id, usableZipCode);
    return { product, invalidZipCode: usableZipCode ? undefined : zipCode };
  } catch (error) {
    const product = await commerceDataSource.fetchProduct(id);
    // An outage says nothing about the code.
    return { product, invalidZipCode: !usableZipCode || isRefusal(error) ? zipCode : undefined };
  }
}

/**
 * Loads the product of a page, with same-day delivery data for where the shopper is or lives. Until the page `isShown`, its
 * arrival draws nothing.
 */
export function useInitPDP(productId: string, firstVariantId?: string, isShown = true): ProductLoad {
  const store = useAppStore();
  const [preselectedVariantID, setPreselectedVariantID] = useState(firstVariantId);
  const pageId = useId();

  const read = useQuery({
    // Another page may show the product as it was a while ago.
    queryKey: ['productPage', pageId, productId],
    queryFn: async () => {
      const zipCode = await getInitSddZipCode(getDefaultAddress(store.getState()));
      return fetchForZipCode(getRedirectProductId(productId), zipCode);
    },
    notifyOnChangeProps: isShown ? undefined : [],
  });
  const originalProduct = read.data?.product;
  const hasArrived = originalProduct !== undefined;
  // Not each time: an old product is read again by itself.
  useEffect(() => {
    if (hasArrived) reportPdpView(productId);
  }, [hasArrived, productId]);

  return {
    read,
    originalProduct,
    // The link may name a variant, as a scanned tag does.
    preselectedVariantID:
      preselectedVariantID ?? (originalProduct?.type?.variant ? originalProduct.id : undefined),
    isVirtualGiftCard: isVirtualGiftCardId(productId) || Boolean(originalProduct?.c_isVirtualGiftCard),
    requestedInvalidZipCode: read.data?.invalidZipCode ?? '',
    async onRefreshOriginalProduct(variantId) {
      if (variantId) setPreselectedVariantID(variantId);
      const { data, isSuccess } = await read.refetch();
      if (!isSuccess) return undefined;
      reportPdpView(productId);
      return data.product;
    },
  };
}
