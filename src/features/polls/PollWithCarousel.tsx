/*
 * Draws a poll as a row of snapping cards, of which one can be picked and then voted for. The poll
 * fields go to usePolls, which hands back the choice and the vote handler; the items go through
 * useItems, and that one list feeds the row, the slide tracking and the lookup of the chosen card.
 * A press on a card stores its option id as the draft. The vote itself leaves with the button
 * under the row, and the vote handler opens the sheet.
 */
import { StyleSheet, View } from 'react-native';
import type { RenderSlide } from '@/components/SnapCarousel/types';
import { overlayText } from '@/features/engagement/blocks/OverlayBox';
import { getCardSize, verticalCarouselPadding } from '@/features/engagement/carousels/cardSizes';
import { CardRow } from '@/features/engagement/carousels/frame/CardRow';
import { CarouselProvider } from '@/features/engagement/carousels/frame/CarouselContext';
import { EngagementCarouselItem } from '@/features/engagement/carousels/frame/EngagementCarouselItem';
import { useCurrentSlide } from '@/features/engagement/carousels/frame/useCurrentSlide';
import { useItems } from '@/features/engagement/carousels/frame/useItems';
import { renderIndicator } from '@/features/engagement/carousels/indicators/renderIndicator';
import { Indicators } from '@/features/engagement/carousels/indicators/types';
import type { CarouselItem, CarouselProps } from '@/features/engagement/carousels/types';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { cardLooks, optionIdOf, optionLabel, type PollOption, positionOf, voteButton } from './choices';
import { PollSubmitButton } from './PollSubmitButton';
import { PollSubmitModal } from './PollSubmitModal';
import { type PollFields, PollTypes, usePolls } from './usePolls';

/**
 * The option id is optional. A card without one has the id '', and positionOf answers -1 for that,
 * so such a card never shows as chosen.
 */
type Answer = CarouselItem & PollOption;

export function PollWithCarousel({ id, tab, size, ...props }: CarouselProps<Answer> & PollFields) {
  const poll = usePolls(props, PollTypes.Poll);
  const items = useItems(props.items);
  const { currentItem, setIndex, showBackground } = useCurrentSlide(id, items);
  // A full-width block asks for the size with undefined, just like a block that names no size.
  const card = getCardSize(size === 'fullWidth' ? undefined : size);
  // With the ids a, b and c, the choice b gives 1. An empty choice, or one that no card has, gives
  // -1: then no card is raised or faded, and voteButton sets canSubmit to false.
  const chosen = positionOf(items, poll.choice);

  const renderItem: RenderSlide<Answer> = ({ item }) => {
    // Compared by identity, so the row has to be given the very objects of this list, not copies.
    // When chosen is -1 the lookup yields undefined and no card matches; when two cards share an
    // id, only the first is marked.
    const isChosen = item === items[chosen];
    return (
      <EngagementCarouselItem
        type="card"
        item={{ ...item, accessibilityLabel: optionLabel(overlayText(item.textOverlay)) }}
        tab={tab}
        parentCarouselId={id}
        height={card.height}
        renderItemWidth={card.width}
        spaceBetween={10}
        handlePressItem={() => poll.setChoice(optionIdOf(item))}
        additionalImageStyle={isChosen ? cardLooks.raised : chosen >= 0 && cardLooks.faded}
        isChecked={isChosen}
        checkIcon={isChosen ? assetsImages.selected : undefined}
        checkIconStyle={[cardLooks.check, styles.check]}
      />
    );
  };

  return (
    <View testID="poll-carousel" style={verticalCarouselPadding(props.containerStyle)}>
      <CarouselProvider currentItem={currentItem} totalItems={items.length}>
        <CardRow
          data={items}
          renderItem={renderItem}
          itemWidth={card.width}
          autoplay={props.autoplay}
          loop={props.loop}
          onSnapToItem={(index) => {
            // Swiping moves the current slide and leaves the answer alone, since setChoice is
            // called from a card's press only.
            setIndex(index);
            showBackground(index);
          }}
        />
        {renderIndicator(Indicators.TRACK)}
      </CarouselProvider>
      <View style={styles.footer}>
        <PollSubmitButton {...voteButton(poll, chosen)} />
      </View>
      <PollSubmitModal {...poll.sheet} />
    </View>
  );
}

/**
 * The offsets work only together with cardLooks.check, which makes the icon absolute and gives it
 * its size.
 */
const styles = StyleSheet.create({
  check: { top: 11, right: 21 },
  footer: { marginHorizontal: 20, marginTop: 10 },
});
