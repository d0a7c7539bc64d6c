/*
 * Turns a product record into the values and press handlers that a tile draws, and hands them to a
 * render function passed as children. The chosen colour drives the flow: it selects the carousel
 * pictures, goes out as the selected colour and decides which picture a title press opens. Picks
 * live in a module-wide map keyed by the product object, so they outlast the tile that made them.
 * Each product press offers the item to the designer first, and only then goes to the product page
 * or the overlay.
 */
import { memo, type ReactNode, useCallback, useMemo, useReducer } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { plpColorSwatchClickAnalyticsEvent } from '@/analytics/events/listing';
import { getPreselectedColor, getProductCardImage } from '@/commerce/products/cardImages';
import { isGiftCard } from '@/commerce/products/isGiftCard';
import {
  getPipProductCarouselImages,
  getPipProductPromo,
  type PipCarouselImage,
} from '@/commerce/products/pipProduct';
import type { NormalizedProduct } from '@/commerce/records/product';
import { useOpenCYOInWebView } from '@/features/tiles/customizer/useOpenCYOInWebView';
import { toProduct } from '@/foundation/destinations/product';
import { plainTextOf } from '@/foundation/utils/html';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useAppSelector } from '@/state/hooks';
import { getProductContentSelector } from '@/state/selectors/product';
import { getColorSwatches, getImageInColor, hasMoreColors } from './tileRules';
import type { ProductTileProps, ProductTileValues } from './types';

// The list hands a tile to another product as it scrolls, so a picked colour is kept with the product.
const pickedColors = new WeakMap<NormalizedProduct, string>();

interface ProductIndexGridItemControllerProps
  extends Pick<ProductTileProps, 'item' | 'openProductDetailsPage'> {
  /**
   * The component is memoized on this function too, so a new inline function from the parent makes
   * it render again.
   */
  children: (values: ProductTileValues) => ReactNode;
}

/** A product tile's behaviour: its colour, its pictures and where its presses lead. */
export const ProductIndexGridItemController = memo(function ProductIndexGridItemController({
  item,
  openProductDetailsPage,
  children,
}: ProductIndexGridItemControllerProps) {
  const navigator = useNavigator();
  const { openDesigner } = useOpenCYOInWebView();
  const giftCards = useAppSelector((state) => getProductContentSelector(state).giftCards);
  // Writing to the WeakMap does not make React render, so this counter exists only to force a
  // render after a pick.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  // A pick made earlier for this same object wins over the preselected colour. An equal product in
  // a new object starts without a pick.
  const selectedColor = pickedColors.get(item) ?? getPreselectedColor(item, item.pipColorValueQuery);

  const cardImage = getProductCardImage(item, giftCards?.virtual.image, giftCards?.traditional.image);
  const giftCardUri = isGiftCard(item) ? cardImage.uri : undefined;
  const colorSwatches = useMemo(() => getColorSwatches(item), [item]);
  const productCarouselImages = useMemo(
    () =>
      giftCardUri ? [{ uri: giftCardUri, colorValue: '' }] : getPipProductCarouselImages(item, selectedColor),
    [item, giftCardUri, selectedColor],
  );

  // The pick must be stored before the redraw, because the next render reads the colour back from
  // the map.
  const onColorSwatchPress = useCallback(
    (color: string) => {
      plpColorSwatchClickAnalyticsEvent(item, color);
      pickedColors.set(item, color);
      redraw();
    },
    [item],
  );

  // The default colour also applies when undefined is passed, so a title press without a selected
  // colour falls back to the picture's own colorValue.
  const handlePressItemElements = useCallback(
    (event: GestureResponderEvent, image: Partial<PipCarouselImage>, color = image.colorValue) => {
      const { uri } = image;
      if (openDesigner(item)) return;
      // The overlay grows out of the product's own picture, so it needs one.
      if (!uri || image.usePipFallbackImage) void navigator.open(...toProduct(item.id));
      else openProductDetailsPage(item, { ...image, uri }, color)(event);
    },
    [item, navigator, openDesigner, openProductDetailsPage],
  );

  const onTitlePress = (event: GestureResponderEvent) => {
    const image = selectedColor ? getImageInColor(item, cardImage, selectedColor) : cardImage;
    handlePressItemElements(event, image, selectedColor);
  };

  return children({
    // Editors write it as HTML.
    calloutMessage: plainTextOf(getPipProductPromo(item) ?? ''),
    colorSwatches,
    productCarouselImages,
    productGiftCardsContent: giftCards,
    selectedColor,
    showMoreColorsMessage: hasMoreColors(item),
    onColorSwatchPress,
    onColorSwatchesPlusPress: onTitlePress,
    onImagePress: handlePressItemElements,
    onTitlePress,
  });
});
