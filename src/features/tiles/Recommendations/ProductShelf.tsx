/*
 * Lays out a heading and a carousel of large product tiles, each built from the shared tile parts:
 * image button, price, title, brand and, on request, notes. Only the image reacts to a press, and
 * its press goes through a debounced handler before it reaches the caller. The page line is laid
 * over the gap between the images and the prices, so its offsets depend on the tile measures. An
 * empty list draws nothing, not even the heading.
 */
import { useCallback } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { NormalizedProduct } from '@/commerce/records/product';
import { CTA_DEBOUNCE_TIMEOUT } from '@/foundation/constants/timing';
import { useDebouncedOpening } from '@/foundation/hooks/useDebouncedOpening';
import { BrandText } from '@/foundation/theme/BrandText';
import { palette } from '@/foundation/theme/palette';
import { MultiCarousel } from '@/qvcomponents/MultiCarousel/MultiCarousel';
import type { PageIndicatorProps } from '@/qvcomponents/MultiCarousel/PageIndicator';
import { PageIndicatorComponent } from './PageIndicatorComponent';
import { GUTTER, sectionStyles } from './sectionStyles';
import {
  TILE_IMAGE_HEIGHT,
  TILE_SLOT_WIDTH,
  TILE_WIDTH,
  TileBrand,
  TileImageButton,
  TileNotes,
  TilePrice,
  TileTitle,
} from './tileParts';

interface Props {
  title: string;
  products: NormalizedProduct[];
  /**
   * One label for all the image buttons; TileImageButton adds the product title as the hint that
   * tells them apart.
   */
  imageLabel: string;
  /** Called once for a burst of presses. */
  onPressProduct: (product: NormalizedProduct) => void;
  showNotes?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Defined at module level so that its identity stays the same between renders. Were it created
 * inside ProductShelf, React would mount a new line at each render, and the fill would jump
 * instead of growing.
 */
function LineUnderImages({ currentIndex, itemsCount }: PageIndicatorProps) {
  return (
    <PageIndicatorComponent
      currentIndex={currentIndex}
      itemsCount={itemsCount}
      backgroundIndicatorColor={palette.textInputLabelGray}
      containerStyle={styles.indicator}
    />
  );
}

/** A titled row of large tiles, paged one at a time. */
export function ProductShelf({ title, products, imageLabel, onPressProduct, showNotes, style }: Props) {
  // Two quick taps on a tile would otherwise open the product twice.
  const onPress = useDebouncedOpening(onPressProduct, CTA_DEBOUNCE_TIMEOUT);

  // Keeps its identity until the label, the handler or the notes setting changes, so a new render
  // of the shelf alone does not hand the carousel another renderItem.
  const renderItem = useCallback(
    ({ item }: { item: NormalizedProduct }) => (
      <>
        <TileImageButton product={item} label={imageLabel} onPress={onPress} style={styles.image} />
        <TilePrice product={item} />
        <TileTitle product={item} />
        <TileBrand product={item} />
        {showNotes && <TileNotes product={item} />}
      </>
    ),
    [imageLabel, onPress, showNotes],
  );

  // Stands after the hooks, which must run in the same order whether or not there are products.
  if (products.length === 0) return null;
  return (
    <View role="region" aria-label={title} style={[sectionStyles.section, style]}>
      <BrandText role="heading" style={[sectionStyles.title, sectionStyles.aboveCarousel]}>
        {title}
      </BrandText>
      <MultiCarousel
        data={products}
        renderItem={renderItem}
        itemWidth={TILE_SLOT_WIDTH}
        itemStyle={styles.tile}
        PageIndicatorComponent={LineUnderImages}
        contentContainerStyle={sectionStyles.tiles}
        style={products.length === 1 && sectionStyles.loneTile}
      />
    </View>
  );
}

/**
 * A tile keeps 260 - 250 = 10 free on its right as the gap to the next. The image's bottom margin
 * of 24 makes room for the page line: the indicator begins at the image height and is 14 high
 * through its padding, with the line at its bottom edge, so the line ends 14 below the image and
 * 10 above the price.
 */
const styles = StyleSheet.create({
  tile: { paddingRight: TILE_SLOT_WIDTH - TILE_WIDTH, gap: 4 },
  image: { marginBottom: 24 },
  indicator: { position: 'absolute', top: TILE_IMAGE_HEIGHT, left: GUTTER, right: GUTTER, paddingTop: 14 },
});
