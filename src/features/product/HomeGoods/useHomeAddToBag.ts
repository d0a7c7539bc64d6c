import { useState } from 'react';
import { getCustomPropertiesForATCRequest } from '@/commerce/products/personalization';
import type { CartItem } from '@/commerce/records/cart';
import type { ProductVariant } from '@/commerce/records/product';
import { completeAdd } from '@/features/product/ProductPage/bag/addSelectionToBag';
import { HOME_PRODUCT_SELECTION_ERROR_ID } from '@/features/product/ProductPage/footer/getCtaConfig';
import type { useSwatchesModal } from '@/features/product/ProductPage/options/SwatchesModal';
import type { PDPFrameModel } from '@/features/product/ProductPage/usePDPFrame';
import { useOpenCYOInWebView } from '@/features/tiles/customizer/useOpenCYOInWebView';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { useLatest } from '@/platform/utils/useLatest';
import { addToCart } from '@/state/cart/addToCart';
import { calculateBasket } from '@/state/cart/calculateBasket';
import { updateCartItem } from '@/state/cart/updateCartItem';
import { useAppStore } from '@/state/hooks';
import { getCart } from '@/state/selectors/cart';
import type { HomeSelection } from './selection/useHomeSelection';

type Sheet = Pick<ReturnType<typeof useSwatchesModal>, 'openModal' | 'closeModal'>;

/** The press of the footer's button: it adds the chosen variant, or puts it in place of the edited line's. */
export function useHomeAddToBag(page: PDPFrameModel, selection: HomeSelection, sheet: Sheet) {
  const { selectedProduct, selectedVariant } = selection;
  const latestSelection = useLatest(selection);
  const store = useAppStore();
  const closeScreen = useCloseScreen();
  const { openDesigner } = useOpenCYOInWebView();
  const [isAddingToCart, setIsAddingToCart] = useState(false);
  const [addedLine, setAddedLine] = useState<CartItem>();

  async function add(variant: ProductVariant) {
    const masterId = selectedProduct.type?.master ? selectedProduct.id : undefined;
    const attributes = getCustomPropertiesForATCRequest(false, undefined, masterId);
    const cart = await addToCart(store.dispatch, variant.id, 1, { customProperties: attributes });
    await completeAdd(store, { ...page, selectedProduct }, [variant], cart);
    setAddedLine(cart.addedLine);
  }

  async function replace({ itemId }: CartItem, variant: ProductVariant) {
    const cart = await updateCartItem(store.dispatch, itemId, ({ quantity }) => ({
      quantity,
      product_id: variant.id,
    }));
    // The line has changed by now, and the bag works its totals out again when it shows.
    await calculateBasket(store.dispatch, cart.id).catch(logError);
    await closeScreen();
  }

  async function onClickCta(updateProductMode: boolean | undefined, notifyMode: boolean) {
    if (notifyMode) {
      // The form is on the page, under the sheet.
      sheet.closeModal();
      return page.scroll.scrollToNotifyBox();
    }

    if (openDesigner(selectedProduct)) return sheet.closeModal();

    const lines = updateProductMode ? getCart(store.getState())?.items : undefined;
    const line = lines?.find(({ itemId }) => itemId === page.editableCartItemID);
    // The line knows best: a reload after a refused update preselects the refused variant.
    const editedVariantId = line?.productId ?? page.preselectedVariantID;
    if (updateProductMode && editedVariantId === selectedVariant?.id) return closeScreen();

    if (!selectedVariant) {
      // The button waits half a second for further presses, in which the shopper may have made the choice.
      if (latestSelection.current.selectedVariant) return;
      // The button has asked for a choice already, and was pressed again.
      if (selection.optionSelectionError?.[HOME_PRODUCT_SELECTION_ERROR_ID]) return sheet.openModal();
      selection.setOptionSelectionError({ [HOME_PRODUCT_SELECTION_ERROR_ID]: string(keys.pdp.selectColor) });
      return page.scroll.scrollToOptions();
    }

    setIsAddingToCart(true);
    try {
      await (line ? replace(line, selectedVariant) : add(selectedVariant));
    } finally {
      sheet.closeModal();
      setIsAddingToCart(false);
    }
  }

  return { isAddingToCart, onClickCta, addedLine };
}
