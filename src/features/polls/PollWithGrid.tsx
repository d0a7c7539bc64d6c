/*
 * Draws a poll as a wrapping grid of picture cards with the vote button below. The whole props go
 * to usePolls for the draft and the stored answer, and to availableWidth for the cell sizes. A
 * press writes the draft, the draft comes back as the choice, and two places worked out from it
 * decide how each card looks: the chosen one and the marked one.
 */
import { StyleSheet, View } from 'react-native';
import { gridCells } from '@/features/engagement/blocks/gridCells';
import type { ImageGridProps } from '@/features/engagement/blocks/imageLayouts';
import { availableWidth } from '@/features/engagement/blocks/layout';
import { type ImageTextItem, RenderImageTextItem } from '@/features/engagement/blocks/RenderImageTextItem';
import { recordsOf } from '@/features/engagement/renderer/Block';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { cardLooks, optionIdOf, optionLabel, type PollOption, positionOf, voteButton } from './choices';
import { PollSubmitButton } from './PollSubmitButton';
import { type PollFields, PollTypes, usePolls } from './usePolls';

interface Props extends ImageGridProps, PollFields {
  /**
   * The key is what React tells the cards apart by, with the option id in its place when it is
   * missing, so one of the two has to be unique within the grid.
   */
  items?: (ImageTextItem & PollOption & { key?: string })[];
}

export function PollWithGrid(props: Props) {
  const { options, eyebrowStyle, headerStyle, textStyle } = props;
  const poll = usePolls(props, PollTypes.Poll);
  // The places below and the index in the map both count along this list, so they must not be
  // taken from props.items directly.
  const items = recordsOf(props.items);
  const { itemWidth, cellStyle } = gridCells(availableWidth(props), options);
  const chosen = positionOf(items, poll.choice);
  // The tick and border fall back on the stored answer while nothing is chosen. With b stored at
  // place 1 and the choice emptied, chosen is -1 and marked is 1: b keeps its tick, but no card is
  // raised, faded or reported as checked.
  const marked = chosen >= 0 ? chosen : positionOf(items, poll.shownAnswer);

  // Pressing the chosen card again sets an empty choice, which takes the selection back. Fading
  // needs a chosen card, or the whole grid would go pale before the first press.
  return (
    <View testID="poll-grid" style={props.containerStyle}>
      <View style={styles.grid}>
        {items.map((data, index) => (
          <View
            key={data.key ?? optionIdOf(data)}
            style={[cellStyle(index), chosen >= 0 && index !== chosen && cardLooks.faded]}
          >
            <RenderImageTextItem
              grid
              {...{ data, itemWidth, options, eyebrowStyle, headerStyle, textStyle }}
              accessibilityLabel={optionLabel(data.header?.value)}
              onPressOverride={() => poll.setChoice(index === chosen ? '' : optionIdOf(data))}
              additionalItemStyle={[styles.card, index === chosen && cardLooks.raised]}
              additionalImageStyle={index === marked && styles.marked}
              isChecked={index === chosen}
              checkIcon={index === marked ? assetsImages.selected : undefined}
              checkIconStyle={[cardLooks.check, styles.check]}
            />
          </View>
        ))}
      </View>
      <PollSubmitButton guestChoosesFirst {...voteButton(poll, chosen)} />
    </View>
  );
}

/**
 * The card takes the full width of its cell and grows into any height left over there.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginBottom: 10 },
  card: { width: '100%', flexGrow: 1 },
  marked: { borderWidth: 1, borderColor: palette.borderSecondary },
  check: { top: 7, right: 10 },
});
