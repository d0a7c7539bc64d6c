/*
 * Turns the product ids in the given items into a row of product cards. Each id becomes a query,
 * and the products that could be fetched fill the row, so one that fails is left out. The counter
 * therefore runs over the fetched products, not over the named ones. While there are no products,
 * the frame stands without a row.
 */
import { compact } from 'es-toolkit/array/compact';
import { memo, useCallback } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { RenderSlide } from '@/components/SnapCarousel/types';
import { useSuccesses } from '@/features/engagement/useSuccesses';
import { getCardSize, indicatorUnder, verticalCarouselPadding } from './cardSizes';
import { CardRow } from './frame/CardRow';
import { CarouselFrame } from './frame/CarouselFrame';
import { useCurrentItem } from './frame/useCurrentSlide';
import { useItems } from './frame/useItems';
import { renderIndicator } from './indicators/renderIndicator';
import { ProductCarouselItem } from './ProductCarouselItem';
import type { CarouselProps } from './types';

type Item = { productId?: string };

/**
 * One shared empty array, so that the list of products keeps its identity from render to render
 * while there are no results.
 */
const NONE: NormalizedProduct[] = [];

/**
 * The id is part of the key, so each product is cached by itself and shared with other queries
 * under the same key.
 */
const productQuery = (id: string) => ({
  queryKey: ['product', id],
  queryFn: () => commerceDataSource.fetchProduct(id),
});

/** A row of the products that editors have named. */
export const ProductCarouselQM = memo(function ProductCarouselQM({
  size,
  containerStyle,
  ...props
}: CarouselProps<Item>) {
  const options = props.options ?? {};
  // Items without an id are dropped before a query is made: the ids 'a', undefined and 'b' give
  // two queries.
  const ids = compact(useItems(props.items).map(({ productId }) => productId));
  const products = useSuccesses(ids.map(productQuery)) ?? NONE;
  const [currentItem, setIndex] = useCurrentItem(products.length);
  const card = getCardSize(size);

  const renderItem: RenderSlide<NormalizedProduct> = useCallback(
    ({ item }) => <ProductCarouselItem item={item} height={card.height} />,
    [card],
  );

  return (
    <CarouselFrame
      testID="product-carousel-qm"
      currentItem={currentItem}
      totalItems={products.length}
      options={{ ...options, pageIndicator: size !== 'small' && options.pageIndicator }}
      style={verticalCarouselPadding(containerStyle)}
    >
      {products.length > 0 && (
        <CardRow
          data={products}
          renderItem={renderItem}
          autoplay={props.autoplay}
          loop={props.loop}
          itemWidth={card.width}
          onSnapToItem={setIndex}
        />
      )}
      {renderIndicator(options.progressIndicator, {
        position: indicatorUnder(card, options, containerStyle),
      })}
    </CarouselFrame>
  );
});
