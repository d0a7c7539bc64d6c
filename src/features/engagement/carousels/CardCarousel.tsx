/*
 * Draws a row of cards of one size that snaps card by card, with a counter and a progress
 * indicator around it. Two brand variants first adjust the options, then hand over to one shared
 * component, which picks the card's size, draws the items and keeps the current place. When a card
 * has snapped into place, its index sets the current item shown by the frame, and the view is
 * reported. The variants differ in the counter: one leaves it to the frame, the other has it drawn
 * under the cards.
 */
import { memo, useCallback, useMemo } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import type { RenderSlide } from '@/components/SnapCarousel/types';
import { withBrand } from '@/foundation/brand/withBrand';
import {
  cardSizes,
  getCardSize,
  getSpaceBetweenSize,
  indicatorUnder,
  verticalCarouselPadding,
} from './cardSizes';
import { CardRow } from './frame/CardRow';
import { CarouselFrame } from './frame/CarouselFrame';
import { EngagementCarouselItem } from './frame/EngagementCarouselItem';
import { Header } from './frame/Header';
import { useCurrentSlide } from './frame/useCurrentSlide';
import { useItems } from './frame/useItems';
import { indicatorLook } from './indicators/indicatorLook';
import { renderIndicator } from './indicators/renderIndicator';
import type { CarouselItem, CarouselProps } from './types';

interface Props extends CarouselProps {
  /** Set when the cards are the answers of a quiz. */
  quizName?: string;
}

function Cards({
  id,
  tab,
  size,
  containerStyle,
  counterBelow,
  indicatorStyle,
  ...props
}: Props & { counterBelow?: boolean; indicatorStyle?: ViewStyle }) {
  const options = props.options ?? {};
  const { textBelow, progressIndicator, handlePressCarouselItem } = options;
  const items = useItems(props.items);
  // The smallStacked option wins over the size. Either way the card is one of the objects built
  // once in cardSizes, so it stays the same between renders and does not renew renderItem.
  const card = options.smallStacked ? cardSizes.android : getCardSize(size);
  const { currentItem, setIndex, reportView } = useCurrentSlide(id, items);
  const look = indicatorLook(options, card.width, 10);

  // The single options are dependencies, not the options object: the brand variants build a new
  // one on each render, which would renew this callback every time.
  const renderItem: RenderSlide<CarouselItem> = useCallback(
    ({ item }) => (
      <EngagementCarouselItem
        {...{ item, tab, progressIndicator }}
        type="card"
        parentCarouselId={id}
        height={card.height}
        renderItemWidth={card.width}
        spaceBetween={getSpaceBetweenSize(size)}
        hasTextBelow={textBelow}
        handlePressItem={handlePressCarouselItem}
      />
    ),
    [id, tab, size, card, textBelow, progressIndicator, handlePressCarouselItem],
  );

  return (
    <CarouselFrame
      testID="card-carousel"
      currentItem={currentItem}
      totalItems={items.length}
      options={options}
      style={verticalCarouselPadding(containerStyle)}
    >
      <CardRow
        data={items}
        renderItem={renderItem}
        autoplay={props.autoplay}
        loop={props.loop}
        itemWidth={card.width}
        onSnapToItem={(index) => {
          setIndex(index);
          reportView(index);
        }}
      />
      {counterBelow ? <Header pageIndicator grow style={styles.counter} /> : null}
      {renderIndicator(progressIndicator, {
        ...look,
        style: [indicatorStyle, look.style],
        position: indicatorUnder(card, options, containerStyle),
      })}
    </CarouselFrame>
  );
}

/**
 * Each item is copied, not changed, so the given items stay as they are. Without a name the same
 * array comes back.
 */
const updateQuizItems = (items: readonly CarouselItem[], quizName: string | undefined) =>
  quizName ? items.map((item) => ({ ...item, quizName })) : items;

function QMCardCarousel({ quizName, options, ...props }: Props) {
  const given = useItems(props.items);
  const items = useMemo(() => updateQuizItems(given, quizName), [given, quizName]);
  // Small cards get no counter, whatever the options say.
  const pageIndicator = props.size !== 'small' && options?.pageIndicator;
  return <Cards {...props} items={items} options={{ ...options, pageIndicator }} />;
}

/**
 * Turning the header off also moves an indicator that stands between cards and texts:
 * indicatorUnder then takes top in place of topHeader, which is 40 points higher up.
 */
function TamselCardCarousel({ options, ...props }: Props) {
  return (
    <Cards
      {...props}
      options={{ ...options, showHeader: false }}
      counterBelow={Boolean(options?.pageIndicator)}
      indicatorStyle={styles.closeUnder}
    />
  );
}

/** A row of equal cards that moves card by card. */
export const CardCarousel = memo(withBrand(TamselCardCarousel, QMCardCarousel));

const styles = StyleSheet.create({
  counter: { marginTop: 30, marginBottom: 10 },
  closeUnder: { marginTop: 0 },
});
