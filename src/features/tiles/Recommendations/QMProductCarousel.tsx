/*
 * Shows a heading and a carousel of product tiles, and connects them to the actions behind their
 * presses. The options that are not about layout travel as one object to both useCarouselActions
 * and the tiles. A press on a tile's button calls the add action; when that leaves an added item,
 * the sheet below the carousel opens with it, and closing the sheet forgets the item again. With
 * no products nothing is drawn, the sheet included.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { NormalizedProduct } from '@/commerce/records/product';
import { AddedToCartSheet } from '@/features/tiles/AddedToCart/AddedToCartSheet';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { palette } from '@/foundation/theme/palette';
import { MultiCarousel, type MultiCarouselProps } from '@/qvcomponents/MultiCarousel/MultiCarousel';
import type { PageIndicatorProps } from '@/qvcomponents/MultiCarousel/PageIndicator';
import { PageIndicatorComponent } from './PageIndicatorComponent';
import { QMProductTile, type TileOptions } from './QMProductTile';
import { GUTTER, sectionStyles } from './sectionStyles';
import { TILE_SLOT_WIDTH } from './tileParts';
import { type CarouselActionOptions, useCarouselActions } from './useCarouselActions';

/**
 * A prop that the component does not destructure ends up in the options, and so reaches both the
 * tiles and the actions.
 */
export interface QMProductCarouselProps extends TileOptions, CarouselActionOptions {
  itemsData?: NormalizedProduct[];
  headerTitle?: string;
  /** Covers the tiles that scroll into the page's left margin. */
  showCarouselMask?: boolean;
  /**
   * True unless the caller says otherwise, so the page line has to be asked for.
   */
  hidePageIndicator?: boolean;
  carouselItemWidth?: number;
  /** Called whenever the carousel moves to another page. */
  clearTimer?: () => void;
  /**
   * Spread last over the carousel, so a value in here wins over the one set by this component,
   * renderItem and data included.
   */
  multiCarouselProps?: MultiCarouselProps<NormalizedProduct>;
  containerStyle?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<TextStyle>;
}

/**
 * Lives at module level to keep one identity: a component created during render would be mounted
 * anew each time, and its line would lose the running animation.
 */
function LineUnderTiles({ currentIndex, itemsCount, style }: PageIndicatorProps) {
  return (
    <PageIndicatorComponent currentIndex={currentIndex} itemsCount={itemsCount} containerStyle={style} />
  );
}

/** A product carousel whose tiles can go straight into the bag. */
export function QMProductCarousel({
  itemsData,
  headerTitle = string(keys.productCarousel.youMayAlsoLike),
  showCarouselMask = true,
  hidePageIndicator = true,
  carouselItemWidth = TILE_SLOT_WIDTH,
  clearTimer,
  multiCarouselProps,
  containerStyle,
  headerStyle,
  ...options
}: QMProductCarouselProps) {
  // The item is the sheet's only state: having one means open, and forgetAddedItem is what closes
  // it. There is no separate flag to keep in step.
  const { onPressItem, onPressAddToBag, addedCartItem, forgetAddedItem } = useCarouselActions(options);

  // Covers a missing list as well as an empty one, and comes after the hook so that the order of
  // hooks does not depend on the products.
  if (!itemsData?.length) return null;
  return (
    <View style={containerStyle}>
      <BrandText role="heading" style={[sectionStyles.title, sectionStyles.aboveCarousel, headerStyle]}>
        {headerTitle}
      </BrandText>
      <View>
        <MultiCarousel
          data={itemsData}
          renderItem={({ item }) => (
            <QMProductTile
              {...options}
              product={item}
              onPress={onPressItem}
              onPressAddToBag={onPressAddToBag}
            />
          )}
          itemWidth={carouselItemWidth}
          onSlideChange={clearTimer}
          hidePageIndicator={hidePageIndicator}
          PageIndicatorComponent={LineUnderTiles}
          pageIndicatorStyle={styles.indicator}
          contentContainerStyle={sectionStyles.tiles}
          style={itemsData.length === 1 && sectionStyles.loneTile}
          {...multiCarouselProps}
        />
        {showCarouselMask && <View style={styles.mask} />}
      </View>
      <AddedToCartSheet
        isOpen={!!addedCartItem}
        item={addedCartItem}
        closeModal={forgetAddedItem}
        onLeave={options.dismissModal}
      />
    </View>
  );
}

/**
 * The mask is exactly as wide as the left padding of the tiles, both GUTTER. At rest it therefore
 * covers only empty space, and once the row scrolls it hides what moves into the margin. It comes
 * after the carousel in the same View, which puts it on top and leaves the heading uncovered.
 */
const styles = StyleSheet.create({
  indicator: { marginHorizontal: GUTTER },
  mask: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: GUTTER,
    backgroundColor: palette.systemBackgroundPrimary,
  },
});
