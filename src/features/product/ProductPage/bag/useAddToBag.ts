import { useState } from 'react';
import type { CartItem } from '@/commerce/records/cart';
import { OptionIDs } from '@/commerce/records/selection';
import {
  getAvailableMultiSelectedVariants,
  getBlockingErrors,
  isSoldInQuantities,
} from '@/features/product/ProductPage/selection/selectionRules';
import type { ProductSelection } from '@/features/product/ProductPage/selection/useProductSelection';
import { useOpenCYOInWebView } from '@/features/tiles/customizer/useOpenCYOInWebView';
import { useLatest } from '@/platform/utils/useLatest';
import type { FilledCart } from '@/state/cart/addLines';
import { useAppStore } from '@/state/hooks';
import { type AddContext, addQuantitiesToBag, addVariantToBag } from './addSelectionToBag';

/** Resolves with the cart after an add, with nothing when the press led to a choice or to the designer. */
export type HandlePressAddToCart = (
  updateProductMode?: boolean,
  notifyMode?: boolean,
  storeId?: string,
  skipAddedSheet?: boolean,
) => Promise<FilledCart | undefined>;

interface Page extends AddContext {
  openSwatchModal: () => void;
  closeSwatchModal: () => void;
  scrollToNotifyBox: () => void;
}

/** Puts the selection into the bag, or has it designed first, and holds the line that was added for its confirmation. */
export function useAddToBag(selection: ProductSelection, page: Page) {
  const store = useAppStore();
  const latestSelection = useLatest(selection);
  const { openDesigner } = useOpenCYOInWebView();
  const [isAddingToCart, setIsAddingToCart] = useState(false);
  const [addedLine, setAddedLine] = useState<CartItem>();

  const handlePressAddToCart: HandlePressAddToCart = async (
    _updateMode,
    notifyMode,
    storeId,
    skipAddedSheet,
  ) => {
    // A designed product's size is chosen in the designer too. The store finder, which also calls this, may cover the page.
    if (!notifyMode && openDesigner(selection.selectedProduct)) {
      page.closeSwatchModal();
      return undefined;
    }
    // The button waits half a second for further presses, in which the shopper may have made the choice.
    const errors = getBlockingErrors(selection) && getBlockingErrors(latestSelection.current);
    if (errors) {
      if (errors[OptionIDs.primarysize] || errors[OptionIDs.secondarysize]) page.openSwatchModal();
      return undefined;
    }
    if (notifyMode) {
      // The form is on the page, under the sheet.
      page.closeSwatchModal();
      page.scrollToNotifyBox();
      return undefined;
    }

    const inQuantities = isSoldInQuantities(selection);
    const availableMultiSelectedVariants = getAvailableMultiSelectedVariants(selection);
    const shown = inQuantities ? availableMultiSelectedVariants.at(-1) : selection.selectedVariant;
    if (!shown) return undefined;

    setIsAddingToCart(true);
    try {
      const cart = await (inQuantities
        ? addQuantitiesToBag(store, page, availableMultiSelectedVariants)
        : addVariantToBag(store, page, shown, storeId));
      selection.forgetAdded(inQuantities ? availableMultiSelectedVariants : [shown]);
      if (!skipAddedSheet) setAddedLine(cart.addedLine);
      return cart;
    } finally {
      page.closeSwatchModal();
      setIsAddingToCart(false);
    }
  };

  return { isAddingToCart, handlePressAddToCart, addedLine };
}
