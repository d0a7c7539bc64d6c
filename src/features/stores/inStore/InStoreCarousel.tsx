/*
 * Draws a sideways row of slides, one to a page, for products and picture cards alike. Each item
 * goes to `Slide`, which fills the slots of `ProductItem` with an image, colour swatches and
 * reviews, and then lets the item's own fields override those defaults. Presses go through the
 * navigator: the plus after the swatches to the product page, the slide itself to its `location`.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { ProductOption } from '@/commerce/records/product';
import { storeStyles } from '@/features/stores/storeStyles';
import { toShopProduct } from '@/foundation/destinations/product';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { Image } from '@/platform/image/Image';
import { MultiCarousel, type MultiCarouselProps } from '@/qvcomponents/MultiCarousel/MultiCarousel';
import { ProductItem, type ProductItemProps } from '@/qvcomponents/ProductItem/ProductItem';
import { ReviewIndicator } from '@/qvcomponents/ReviewIndicator/ReviewIndicator';
import { ColorSwatchesInner } from './ColorSwatchesInner';

/** A product, or a card that leads to a path. */
export interface InStoreSlide extends ProductItemProps {
  id: string;
  /**
   * Goes along to the product page as `category` when the plus is pressed.
   */
  primaryCategoryId?: string;
  /**
   * Swatches come from the option whose id is exactly `color`; without one, their list is empty.
   */
  options?: ProductOption[];
  location?: string;
  /** What the web view shows at `location`. */
  html?: string;
}

function Reviews({ review }: Pick<InStoreSlide, 'review'>) {
  const { averageRating, reviewCount } = review?.statistics ?? {};
  // No review, a zero average and a zero count all end here, so an unrated product gets no row of
  // empty stars.
  if (!averageRating || !reviewCount) return null;

  return (
    <View style={styles.reviews}>
      <ReviewIndicator
        value={averageRating}
        itemColor={palette.iconPrimary}
        renderEmptyStar={() => (
          <Text allowFontScaling={false} style={styles.emptyStar}>
            ☆
          </Text>
        )}
      />
      <Text style={[storeStyles.text, styles.reviewCount]}>{reviewCount}</Text>
    </View>
  );
}

function Slide({ slide }: { slide: InStoreSlide }) {
  const navigator = useNavigator();
  const { id, location, html } = slide;

  // The slide is spread last, so a field of the same name on the item wins, even one that is
  // explicitly undefined. Without a `location` there is no press handler, and `html` is passed on
  // only when there is some.
  return (
    <ProductItem
      hidePromos
      style={styles.slide}
      titleStyle={styles.title}
      priceStyle={styles.price}
      renderImage={() => (
        <Image source={slide.image ?? slide.images?.[0]} contentFit="cover" style={styles.image} />
      )}
      renderSwatches={() => (
        <ColorSwatchesInner
          data={slide.options?.find((option) => option.id === 'color')?.values ?? []}
          swatchLimit={5}
          buttonSizes={styles.swatch}
          onClickPlus={() => navigator.open(...toShopProduct(id, { category: slide.primaryCategoryId }))}
        />
      )}
      renderReviews={() => <Reviews review={slide.review} />}
      onPress={location ? () => navigator.open(location, html ? { html } : undefined) : undefined}
      {...slide}
    />
  );
}

interface Props {
  items: InStoreSlide[];
  style?: StyleProp<ViewStyle>;
  carouselProps?: MultiCarouselProps<InStoreSlide>;
}

export const InStoreCarousel = memo(function InStoreCarousel({ items, style, carouselProps }: Props) {
  // `carouselProps` are spread last and override everything set before them, `data` and `style`
  // included. The page indicator stays hidden unless the caller supplies a way to render it.
  return (
    <MultiCarousel
      data={items}
      itemsPerPage={1}
      peekSize={95}
      hidePageIndicator={!carouselProps?.renderPageIndicator}
      renderItem={({ item }) => <Slide slide={item} />}
      style={style}
      {...carouselProps}
    />
  );
});

const styles = StyleSheet.create({
  slide: { marginRight: 11 },
  image: { height: 360 },
  title: { fontSize: textSize.lead },
  price: { fontFamily: fontTextMedium, fontSize: textSize.sheetTitle },
  swatch: { width: 24, height: 24 },
  reviews: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  emptyStar: { width: 18, fontSize: textSize.sheetTitle, color: palette.iconPrimary },
  reviewCount: { fontSize: textSize.base },
});
