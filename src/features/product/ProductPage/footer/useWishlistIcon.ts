import { useEffect, useRef } from 'react';
import { isSoldInQuantities } from '@/features/product/ProductPage/selection/selectionRules';
import type { VariantsFullData } from '@/features/product/ProductPage/selection/useVariantsFullData';
import type { BasicSelection } from '@/features/product/ProductPage/types';
import { useWishlistPLPIcon } from '@/features/tiles/ProductTile/useWishlistPLPIcon';
import { keys, string } from '@/foundation/i18n/i18n';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';

/** The page's heart. It stands for the chosen variant; else, and for towels and sheeting, for the product. */
export function useWishlistIcon(selection: BasicSelection, variantsFullData: VariantsFullData) {
  const { selectedProduct, selectedVariant } = selection;
  const id = (!isSoldInQuantities(selection) && selectedVariant?.id) || selectedProduct.id;
  const { isFilled, wishlistIcon, wishlistActionInProgress, handleClickWishlistCta } = useWishlistPLPIcon(
    id,
    { product: variantsFullData[id] ?? selectedProduct, actsAtOnce: true },
  );

  // Times the wait from a press in the footer to the filled heart.
  const timedAction = useRef<{ leaveAction(): void }>(undefined);
  useEffect(() => {
    if (!isFilled) return;
    timedAction.current?.leaveAction();
    timedAction.current = undefined;
  }, [isFilled]);

  const handleClickWishlistCtaPDP = () => {
    if (!isFilled)
      timedAction.current ??= Dynatrace.enterManualAction(string(keys.dtCustomActions.pdpAddToWishlist));
    handleClickWishlistCta();
  };

  return { wishlistIcon, wishlistActionInProgress, handleClickWishlistCta, handleClickWishlistCtaPDP };
}
