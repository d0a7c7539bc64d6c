/*
 * Builds the press handlers that open a product from a listing tile. The hook takes the overlay's
 * opener from context and the search flag from the route, and returns a function that a tile calls
 * with its product, image and colour. The handler this gives back works out colour, variant and
 * picture position when the press comes.
 */
import { useCallback, useContext } from 'react';
import { getPreselectedColor } from '@/commerce/products/cardImages';
import { getPipProductVariantId } from '@/commerce/products/pipProduct';
import { getPressedCorner, withProductPagePreset } from '@/features/engagement/AnimatedScreen/pressedImage';
import { AnimatedScreenContext } from '@/features/tiles/AnimatedScreenContext';
import { styles as tileStyles } from '@/features/tiles/ProductTile/productTileStyles';
import type { OpenProductDetailsPage } from '@/features/tiles/ProductTile/types';
import { PDP_FOOTER_CTA_ROW_HEIGHT, SCREEN_HEIGHT } from '@/foundation/constants/layout';
import type { ListingRouteData } from '@/foundation/destinations/browsing';
import { useRouteData } from '@/framework/navigator/routeHooks';

/**
 * Compared once, when the module loads: a screen of exactly 800 keeps the full picture height.
 */
const SHORT_SCREEN_HEIGHT = 800;

const { width, height } = tileStyles.productItemImage;
// On a short screen the product page's picture leaves room for its footer.
const imageDims = {
  width,
  height: SCREEN_HEIGHT < SHORT_SCREEN_HEIGHT ? height - PDP_FOOTER_CTA_ROW_HEIGHT / 2 : height,
};

/** Opens a tile's product in the overlay, which grows out of the pressed picture. */
export function useOpenProductDetailsPage(): OpenProductDetailsPage {
  const { openProduct } = useContext(AnimatedScreenContext);
  const { fromSearch } = useRouteData<ListingRouteData>();

  // Keeps its identity until the opener or the search flag changes. The inner handler is new at
  // each call, though.
  return useCallback(
    (product, image, color) => (event) => {
      // An empty colour falls back to the product's preselected one, as an absent colour does. The
      // variant below is looked up with the result, so the two agree.
      const colorValue = color || getPreselectedColor(product);
      openProduct({
        productId: product.id,
        image: { uri: withProductPagePreset(image.uri) },
        imageDims,
        imagePosition: getPressedCorner(event.nativeEvent),
        preselectedProductData: {
          colorValue,
          imageSceneGroupType: image.groupType,
          variantId: getPipProductVariantId(product, colorValue),
          productFindingMethod: fromSearch ? 'search' : 'browse',
        },
      });
    },
    [openProduct, fromSearch],
  );
}
