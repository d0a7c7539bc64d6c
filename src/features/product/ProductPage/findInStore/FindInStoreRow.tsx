import { findInStoreEngagementPDPAnalyticsEvent } from '@/analytics/events/product';
import { isCustomizable } from '@/commerce/products/isCustomizable';
import type { HandlePressAddToCart } from '@/features/product/ProductPage/bag/useAddToBag';
import {
  getBlockingErrors,
  isVariantPersonalized,
} from '@/features/product/ProductPage/selection/selectionRules';
import type { ProductSelection } from '@/features/product/ProductPage/selection/useProductSelection';
import { useSavedStore } from '@/features/stores/useSavedStore';
import { toPDPFindStore } from '@/foundation/destinations/stores';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useLatest } from '@/platform/utils/useLatest';
import { useAppSelector } from '@/state/hooks';
import { preferredStoreSelector } from '@/state/selectors/bopis';
import { FindInStorePdpBar } from './FindInStorePdpBar';

interface Props {
  selection: ProductSelection;
  handlePressAddToCart: HandlePressAddToCart;
  /** Scrolls to the options and marks the size as missing. */
  askForSize: () => void;
}

/** Opens the store finder for the chosen variant, which can then add it to the bag for pick-up. */
export function FindInStoreRow({ selection, handlePressAddToCart, askForSize }: Props) {
  const { selectedProduct, selectedVariant } = selection;
  const navigator = useNavigator();
  const { data: savedStore } = useSavedStore();
  const storeData = useAppSelector(preferredStoreSelector) ?? savedStore ?? undefined;
  const latestAdd = useLatest({ handlePressAddToCart, variantId: selectedVariant?.id });
  // Nor does a designer have anything wait at a store.
  const isPersonalized = isVariantPersonalized(selection) || isCustomizable(selectedProduct);

  function navigateToStores() {
    if (!selectedVariant && getBlockingErrors(selection)) return askForSize();
    findInStoreEngagementPDPAnalyticsEvent(selectedProduct);
    if (!selectedVariant) return;

    // An add clears the page's selection, and the finder may add the variant again.
    const addToCart: HandlePressAddToCart = (...press) =>
      latestAdd.current.variantId === selectedVariant.id
        ? latestAdd.current.handlePressAddToCart(...press)
        : handlePressAddToCart(...press);
    void navigator.open(
      ...toPDPFindStore({
        addToCart,
        pickUpProductData: selectedProduct,
        productVariantId: selectedVariant.id,
        productVariantPersonalized: isPersonalized,
      }),
    );
  }

  return (
    <FindInStorePdpBar
      onPress={navigateToStores}
      selectedVariantId={selectedVariant?.id}
      selectedVariantPersonalized={isPersonalized}
      showStoreAvailabilityInfo={Boolean(selectedVariant)}
      storeData={storeData}
    />
  );
}
