/*
 * Decides what a press on a carousel tile or on its add-to-bag button does: put a variant straight
 * into the bag, hand the product to the caller, or leave the carousel for the designer or the
 * product page. Both handlers end in leaveFor when there is nothing more direct to do. A
 * successful add keeps the new cart line in state, for the caller to show until it calls
 * forgetAddedItem.
 */
import { useState } from 'react';
import { isCustomizable } from '@/commerce/products/isCustomizable';
import type { CartItem } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import { useOpenCYOInWebView } from '@/features/tiles/customizer/useOpenCYOInWebView';
import { toProduct } from '@/foundation/destinations/product';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { addToCart } from '@/state/cart/addToCart';
import { useAppDispatch } from '@/state/hooks';
import type { CrossSell } from './types';

export interface CarouselActionOptions extends CrossSell {
  /** Takes the place of opening a pressed product. */
  onPressCarouselItem?: (product: NormalizedProduct) => void;
  /** Closes the modal that holds the carousel, before the shopper leaves it. */
  dismissModal?: () => void;
  /** What the back button of an opened product page does. */
  navBackButtonHandler?: () => void;
}

/** The variant to buy, when the product leaves the shopper nothing to choose. */
function getOnlyVariantId({ id, type, variants, inventory, c_ProductSet }: NormalizedProduct) {
  if (type?.variant) return id;
  // A master in stock with one variant gives that variant's id; with two it gives undefined, and
  // the press opens the page instead.
  return type?.master && !c_ProductSet && variants.length === 1 && inventory?.stock
    ? variants[0]?.id
    : undefined;
}

export function useCarouselActions(options: CarouselActionOptions) {
  const { onPressCarouselItem, navBackButtonHandler, productFindingMethod, xSellType } = options;
  const navigator = useNavigator();
  const { openDesigner } = useOpenCYOInWebView();
  const dispatch = useAppDispatch();
  const [addedCartItem, setAddedCartItem] = useState<CartItem>();

  function leaveFor(product: NormalizedProduct) {
    options.dismissModal?.();
    // The modal is already dismissed here, so neither the designer nor the page opens beneath it.
    // When the designer takes the product, no page is opened as well.
    if (openDesigner(product)) return;
    void navigator.open(
      ...toProduct(product.id, {
        navBackButtonHandler,
        productFindingMethod,
        xSellType,
      }),
    );
  }

  const addToBagItem = async (variantId: string) =>
    setAddedCartItem((await addToCart(dispatch, variantId, 1)).addedLine);

  function onPressItem(product: NormalizedProduct) {
    // A customizable product goes to leaveFor even when the caller handles presses itself.
    if (onPressCarouselItem && !isCustomizable(product)) onPressCarouselItem(product);
    else leaveFor(product);
  }

  async function onPressAddToBag(product: NormalizedProduct) {
    const variantId = getOnlyVariantId(product);
    // A failed add is reported and leaves addedCartItem as it was.
    if (variantId) await addToBagItem(variantId).catch(reportFailure);
    else leaveFor(product);
  }

  return { onPressItem, onPressAddToBag, addedCartItem, forgetAddedItem: () => setAddedCartItem(undefined) };
}
