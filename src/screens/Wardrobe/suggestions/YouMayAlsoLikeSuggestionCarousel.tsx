/*
 * Shows suggested products as a stack of cards, with the details of the front one below. When the
 * carousel snaps to a card, its index is stored. That index picks the product for the details and,
 * on iOS, the card that carries the heart. On iOS the cards are placed by the styler here,
 * elsewhere by the carousel's own stack layout.
 */
import { type PropsWithChildren, useEffect, useMemo, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import {
  wardrobeMoreStylesCarouselClickAnalyticsEvent as reportClick,
  wardrobeMoreStylesCarouselSwipeAnalyticsEvent as reportSwipe,
} from '@/analytics/events/wardrobe';
import type { NormalizedProduct } from '@/commerce/records/product';
import { SnapCarousel } from '@/components/SnapCarousel/SnapCarousel';
import type { RenderSlide, SlideStyler } from '@/components/SnapCarousel/types';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { isIos } from '@/foundation/utils/os';
import { processDataForCarousels } from './lookUps';
import { ItemInformation, SuggestionPhoto } from './suggestionParts';
import { WishlistHeart } from './WishlistHeart';

const CARD = { width: 281, height: 394 };

/** On iOS the cards fan out to the right, and the front one leaves towards the shopper. */
const fannedStyles: SlideStyler = (index, position, { data }) => {
  // The front card is at 0, the one that has left at -1, and those waiting behind it at 1 and up.
  const inputRange = [-1, 0, 1, 2, 3];
  const curve = (outputRange: number[]) => position.interpolate({ inputRange, outputRange });
  // Slides lie side by side, so each is first pulled back by its place times the card width and
  // then moved to its spot in the fan. At place 2 that is 80 - 562 = -482.
  const fromCentre = (place: number) => (place < 0 ? -200 : 40 * place);
  // Earlier cards lie on top: of five, the first gets 5 and the last 1.
  return {
    zIndex: data.length - index,
    opacity: curve([0, 1, 1, 1, 0]),
    transform: [
      { translateX: curve(inputRange.map((place) => fromCentre(place) - place * CARD.width)) },
      { scale: curve([1.2, 1, 0.91, 0.82, 0.73]) },
    ],
  };
};

/**
 * Plays once for each mount. The caller uses the index as key, so every new front card mounts this
 * again.
 */
function SlidingIn({ children }: PropsWithChildren) {
  const entrance = useAnimatedValue(0);

  useEffect(() => {
    // Clamped, because the same value is the opacity and must not go beyond 1.
    const spring = Animated.spring(entrance, {
      toValue: 1,
      delay: 300,
      velocity: 1,
      overshootClamping: true,
      useNativeDriver: true,
    });
    spring.start();
    // A quick swipe can remove the details before the spring has ended.
    return () => spring.stop();
  }, [entrance]);

  const translateX = entrance.interpolate({ inputRange: [0, 1], outputRange: [30, 0] });
  return <Animated.View style={{ opacity: entrance, transform: [{ translateX }] }}>{children}</Animated.View>;
}

/** A stack of cards, with the price and name of the front one under it. */
export function YouMayAlsoLikeSuggestionCarousel({ data }: { data: NormalizedProduct[] }) {
  const products = useMemo(() => processDataForCarousels(data), [data]);
  const [currentIndex, setCurrentIndex] = useState(0);
  // Undefined for an empty list, in which case no details are drawn.
  const front = products[currentIndex];

  const renderCard: RenderSlide<NormalizedProduct> = ({ item, index }) => (
    <View style={isIos && styles.raised}>
      <SuggestionPhoto
        item={item}
        uri={item.images?.[0]?.uri}
        height={CARD.height}
        reportClick={reportClick}
      />
      {isIos && index === currentIndex ? <WishlistHeart item={item} /> : null}
    </View>
  );

  return (
    <>
      <SnapCarousel
        layout="stack"
        data={products}
        renderItem={renderCard}
        sliderWidth={SCREEN_WIDTH}
        itemWidth={CARD.width}
        slideInterpolatedStyle={isIos ? fannedStyles : undefined}
        onSnapToItem={(index) => {
          void reportSwipe();
          setCurrentIndex(index);
        }}
      />
      {front ? (
        <SlidingIn key={currentIndex}>
          <ItemInformation item={front} reportClick={reportClick} />
        </SlidingIn>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ raised: { boxShadow: '3px 0 8px rgba(0, 0, 0, 0.25)' } });
