/*
 * Joins a controller, a wishlist element and colour swatches into one listing tile. The controller
 * gets the tile's props and passes values to a render function. That function takes out the swatch
 * values for the swatches and spreads the rest on `ProductTileView`. They come after the tile's
 * own props, so a controller value wins over a prop of the same name.
 */
import { memo, type ReactNode } from 'react';
import type { ProductOptionValue } from '@/commerce/records/product';
import { pendingComponent } from '@/foundation/pending/pending';
import { ProductTileView } from './ProductTileView';
import type { ProductTileProps, ProductTileValues } from './types';

/**
 * Nothing is cut here: the swatches receive the whole list together with this limit.
 */
const SWATCH_LIMIT = 4;

const ProductIndexGridItemController = pendingComponent<
  ProductTileProps & { children: (values: ProductTileValues) => ReactNode }
>('listing');
const ProductIndexGridItemWishlist = pendingComponent<Pick<ProductTileProps, 'item'>>('listing');
const ColorSwatchesInner = pendingComponent<{
  data: ProductOptionValue[];
  colorPress: ProductTileValues['onColorSwatchPress'];
  onClickPlus: ProductTileValues['onColorSwatchesPlusPress'];
  selectedColor?: string;
  swatchLimit: number;
}>('listing');

/** One cell of the two-column listing. */
export const ProductIndexGridItemComponent = memo(function ProductIndexGridItemComponent(
  props: ProductTileProps,
) {
  // The `!!` makes `swatches` plain `false` for a missing or empty list. Without it an empty list
  // would give the number 0, which React Native would try to draw outside a Text.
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
