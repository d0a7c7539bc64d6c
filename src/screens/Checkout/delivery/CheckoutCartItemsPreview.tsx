/*
 * Shows cart lines as a row of pictures in a carousel, with a faded arrow at each side that has
 * more to show. The measured width of the frame decides how many pages there are, and the carousel
 * reports the page it is on. Both are state, so the arrows follow them, while the arrows
 * themselves move the carousel through the controller that it hands out.
 */
import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getCartVariantImage } from '@/commerce/cart/getCartVariantImage';
import type { CartItem } from '@/commerce/records/cart';
import { IconButton } from '@/components/IconButton/IconButton';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { LinearGradient } from '@/platform/gradient/LinearGradient';
import { Image } from '@/platform/image/Image';
import { MultiCarousel } from '@/qvcomponents/MultiCarousel/MultiCarousel';
import { getPaging } from '@/qvcomponents/MultiCarousel/paging';
import type { CarouselController } from '@/qvcomponents/MultiCarousel/useCarouselPages';

const IMAGE_WIDTH = 72;
const FADE = ['rgba(255, 255, 255, 0.8)', 'rgba(255, 255, 255, 0)'] as const;

/**
 * `edge` is where the fade starts, on a scale from 0 to 1 across the arrow. The right one runs
 * from 1 to 1 - 1 = 0, so the denser white lies at the outer side in both cases.
 */
const ARROWS = {
  left: { icon: assetsImages.arrowLeftDark, label: keys.accessibilityLabels.carouselPrevArrow, edge: 0 },
  right: { icon: assetsImages.arrowRightDark, label: keys.accessibilityLabels.carouselNextArrow, edge: 1 },
};

function Arrow({ side, onPress }: { side: keyof typeof ARROWS; onPress: () => void }) {
  const { icon, label, edge } = ARROWS[side];
  return (
    <LinearGradient
      colors={FADE}
      start={{ x: edge, y: 0 }}
      end={{ x: 1 - edge, y: 0 }}
      style={[styles.arrow, styles[side]]}
    >
      <IconButton
        source={icon}
        label={string(label)}
        style={styles.fill}
        iconStyle={styles.arrowIcon}
        onPress={onPress}
      />
    </LinearGradient>
  );
}

interface Props {
  cartItems: CartItem[];
  customItemsGap?: number;
  containerStyles?: StyleProp<ViewStyle>;
}

/** A strip of the lines' pictures, paged when they do not all fit. */
export function CheckoutCartItemsPreview({ cartItems, customItemsGap: gap = 8, containerStyles }: Props) {
  // Kept in a ref, because a new controller needs no new render; the arrows read the latest one
  // when pressed.
  const controller = useRef<CarouselController>(undefined);
  // Counted from 0. With three pages the right arrow shows on pages 0 and 1, and the left one on 1
  // and 2.
  const [page, setPage] = useState(0);
  // Stays 0 until the first layout, which also holds the right arrow back. A later layout of width
  // 0 does not replace the known width.
  const [width, setWidth] = useState(0);
  if (cartItems.length === 0) return null;

  const itemWidth = IMAGE_WIDTH + gap;
  // The last picture needs no gap after it, so one gap is added to the width. At 312 with a gap of
  // 8, 320 / 80 gives exactly four pictures, where 312 / 80 would fall short of four.
  const { pageCount } = getPaging(width + gap, cartItems.length, { itemWidth });

  return (
    <View
      style={[styles.frame, containerStyles]}
      onLayout={({ nativeEvent: { layout } }) => setWidth((known) => layout.width || known)}
    >
      <MultiCarousel
        data={cartItems}
        itemWidth={itemWidth}
        hidePageIndicator
        tabIndex={0}
        // The strip overhangs by the last gap, so that the pictures line up with both edges.
        style={[{ marginRight: -gap }, cartItems.length === 1 && styles.single]}
        keyExtractor={({ itemId }) => itemId}
        renderItem={({ item }) => (
          <Image
            source={getCartVariantImage(item)}
            alt={item.title}
            contentFit="cover"
            style={styles.image}
          />
        )}
        carouselController={(latest) => {
          controller.current = latest;
        }}
        onSlideChange={({ nextIndex }) => setPage(nextIndex)}
      />
      {page > 0 && <Arrow side="left" onPress={() => controller.current?.goToPrev()} />}
      {width > 0 && page < pageCount - 1 && (
        <Arrow side="right" onPress={() => controller.current?.goToNext()} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  single: { alignItems: 'flex-start' },
  image: { width: IMAGE_WIDTH, height: 90, backgroundColor: palette.imageBackground },
  arrow: { position: 'absolute', top: 0, bottom: 0, width: 37 },
  left: { left: 0 },
  right: { right: 0 },
  fill: { flex: 1 },
  arrowIcon: { width: 12, height: 12 },
});
