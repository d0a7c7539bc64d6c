/*
 * Shows a block's products as a snapping carousel or as a two-column wall. Both get their tiles
 * from `useBlockProducts`, which gives undefined while loading, and both show a spinner as high as
 * one row of tiles until then. The item width is therefore worked out before the products are
 * there, as spinner and tiles need the same one. An empty list counts as loaded and draws no tiles
 * and no spinner.
 */
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/Loading/Spinner';
import { SnapCarousel } from '@/components/SnapCarousel/SnapCarousel';
import type { SlideOptions } from '@/features/engagement/blocks/carouselBlocks';
import { type GridOptions, gridCells } from '@/features/engagement/blocks/gridCells';
import {
  availableWidth,
  horizontalMarginPadding,
  type Surroundings,
  toNumber,
} from '@/features/engagement/blocks/layout';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { RenderProduct, type TileTextStyles, tileHeight } from './RenderProduct';
import { type ProductSource, useBlockProducts } from './useBlockProducts';

/**
 * Turns a percentage of the screen's width into whole points: 50 on a screen 390 wide gives 195.
 * Text such as '50' works too, and a missing value gives 0.
 */
const wp = (percentage: unknown) => Math.round((toNumber(percentage) * SCREEN_WIDTH) / 100);

/** As high as a row of tiles, so that the story below it stays where it is. */
const Loading = ({ itemWidth }: { itemWidth: number }) => (
  <Spinner color="rgba(0, 0, 0, 0.5)" style={[styles.loading, { height: tileHeight(itemWidth) }]} />
);

/**
 * The slider is as wide as the free width of the block, while the slides are sized from the
 * screen's width, so the two are independent of each other.
 */
export function ProductCarouselBlock(
  props: ProductSource & Surroundings & TileTextStyles & { options?: SlideOptions },
) {
  const { options = {}, containerStyle, titleStyle, priceStyle } = props;
  const products = useBlockProducts(props);
  const paddingHorizontal = wp(options.itemHorizontalPaddingPercent);
  // The padding is applied inside the tile, so it is added on both sides here to leave the picture
  // its full percentage. On a screen 390 wide, 50 percent with 2 percent padding and container
  // insets of 20 in total gives 195 + 2 * 8 - 20 = 191.
  const itemWidth =
    wp(options.itemWidthPercent ?? 50) + 2 * paddingHorizontal - horizontalMarginPadding(containerStyle);

  return (
    <View style={containerStyle}>
      {products ? (
        <SnapCarousel
          data={products}
          renderItem={({ item }) => (
            <RenderProduct
              data={item}
              style={{ paddingHorizontal }}
              {...{ itemWidth, titleStyle, priceStyle }}
            />
          )}
          sliderWidth={availableWidth(props)}
          itemWidth={itemWidth}
          inactiveSlideScale={options.inactiveSlideScale}
          inactiveSlideOpacity={options.inactiveSlideOpacity}
          activeSlideAlignment={options.activeSlideAlignment}
        />
      ) : (
        <Loading itemWidth={itemWidth} />
      )}
    </View>
  );
}

export function GridWallBlock(props: ProductSource & Surroundings & { options?: GridOptions }) {
  const products = useBlockProducts(props);
  // `numColumns` comes after the spread, so the wall has two columns whatever the options say.
  const { itemWidth, cellStyle } = gridCells(availableWidth(props), { ...props.options, numColumns: 2 });

  // The product id is the React key, so ids have to differ within a block. `??` shows the spinner
  // only while `products` is undefined, not for an empty list.
  return (
    <View style={[styles.grid, props.containerStyle]}>
      {products?.map((product, index) => (
        <RenderProduct
          key={product.productId}
          data={product}
          itemWidth={itemWidth}
          style={cellStyle(index)}
        />
      )) ?? <Loading itemWidth={itemWidth} />}
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { width: '100%' },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
});
