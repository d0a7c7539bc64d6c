/*
 * Adds product suggestions to the added-to-bag sheet. The outer component renders nothing until
 * the first opening and keeps the inner one mounted from then on. The inner one chooses between
 * the given products and the page's recommendations, and passes them on as a render function,
 * through which the sheet lends the carousel its clearTimer.
 */
import { memo, useState } from 'react';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { YmalPreferences } from '@/features/tiles/Recommendations/types';
import { usePageRecommendations } from '@/features/tiles/Recommendations/useRecommendations';
import { keys, string } from '@/foundation/i18n/i18n';
import { AddedToCartModalCarousel } from './AddedToCartModalCarousel';
import { AddedToCartSheet, type AddedToCartSheetProps } from './AddedToCartSheet';

interface Props extends AddedToCartSheetProps {
  /** When given, these are offered in place of the recommendations. */
  completeTheLookProducts?: NormalizedProduct[];
  ymalPreferences?: YmalPreferences;
}

function SheetWithOffer({ completeTheLookProducts, ymalPreferences, ...sheet }: Props) {
  // A hook has to run on every render, so this is called even when the given products are the ones
  // shown.
  const recommended = usePageRecommendations(ymalPreferences);

  // The choice goes by presence and not by length: an empty list still counts as given.
  const offer = completeTheLookProducts
    ? {
        itemsData: completeTheLookProducts,
        xSellType: 'CTL',
        headerTitle: string(keys.pdp.styleItWith),
        accessibilityLabel: string(keys.accessibilityLabels.completeTheLookProductImage),
      }
    : {
        itemsData: recommended,
        xSellType: 'YMAL',
        headerTitle: string(keys.productCarousel.youMayAlsoLike),
        accessibilityLabel: string(keys.accessibilityLabels.recommendedProductImage),
      };

  return (
    <AddedToCartSheet
      {...sheet}
      renderSuggestions={(clearTimer) => (
        <AddedToCartModalCarousel {...offer} clearTimer={clearTimer} dismissModal={sheet.closeModal} />
      )}
    />
  );
}

/** The added-to-bag sheet, with products to go with the new line. Nothing of it is made before it first opens. */
export const AddedToCartModal = memo(function AddedToCartModal(props: Props) {
  const [hasOpened, setHasOpened] = useState(props.isOpen);
  // Setting state while rendering makes React render again at once, and the hasOpened check keeps
  // that from looping. The flag is not set back, so the sheet stays mounted while it closes.
  if (props.isOpen && !hasOpened) setHasOpened(true);
  return hasOpened ? <SheetWithOffer {...props} /> : null;
});
