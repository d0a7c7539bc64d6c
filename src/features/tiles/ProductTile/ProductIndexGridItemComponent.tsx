/*
 * Puts together one cell of the product grid. The controller works out the tile's values and hands
 * them to a render function, which passes them to the view along with the heart and the colour
 * swatches as ready elements.
 */
import { memo } from 'react';
import { ColorSwatchesInner } from './ColorSwatchesInner';
import { ProductIndexGridItemController } from './ProductIndexGridItemController';
import { ProductIndexGridItemWishlist } from './ProductIndexGridItemWishlist';
import { ProductTileView } from './ProductTileView';
import type { ProductTileProps } from './types';

const SWATCH_LIMIT = 4;

/** One cell of the two-column listing. */
export const ProductIndexGridItemComponent = memo(function ProductIndexGridItemComponent(
  props: ProductTileProps,
) {
  // The controller's values are spread after the props and so win over props of the same name. The
  // !! turns a length of 0 into false, since a bare 0 outside a Text is an error in React Native.
  return (
    <ProductIndexGridItemController {...props}>
      {({ colorSwatches, selectedColor, onColorSwatchPress, onColorSwatchesPlusPress, ...values }) => (
        <ProductTileView
          {...props}
          {...values}
          wishlist={<ProductIndexGridItemWishlist item={props.item} />}
          swatches={
            !!colorSwatches?.length && (
              <ColorSwatchesInner
                data={colorSwatches}
                colorPress={onColorSwatchPress}
                onClickPlus={onColorSwatchesPlusPress}
                selectedColor={selectedColor}
                swatchLimit={SWATCH_LIMIT}
              />
            )
          }
        />
      )}
    </ProductIndexGridItemController>
  );
});
