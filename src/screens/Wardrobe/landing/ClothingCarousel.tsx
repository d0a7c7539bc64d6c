/*
 * Lays the pieces out in a row that snaps from one to the next, and moves between browsing and
 * showing one chosen piece. The parent holds the choice: a tap goes up through selectItem and
 * comes back as selectedId. That id scrolls the row to the piece, stops it from scrolling, and
 * drives one eased value. The count line, the lift of the row and the items all share this value,
 * so they move together.
 */
import { useEffect, useRef } from 'react';
import { Animated, type FlatList as List, StyleSheet, Text, View } from 'react-native';
import type { NormalizedProduct } from '@/commerce/records/product';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { useChangeAnnouncement } from '@/foundation/hooks/useChangeAnnouncement';
import { useEasedValue } from '@/foundation/hooks/useEasedValue';
import { keys, string } from '@/foundation/i18n/i18n';
import { textSize } from '@/foundation/theme/textSize';
import { FlatList } from '@/platform/scroll/FlatList';
import { riseStyle } from '@/screens/Wardrobe/Rising';
import { LIGHT, lettering, TRANSITION_DISTANCE, TRANSITION_MS } from '@/screens/Wardrobe/wardrobeLook';
import { ClothingCarouselItem, WIDTHOFITEM, ZOOM_ROOM } from './ClothingCarouselItem';

const LIFT = 28;

/**
 * All items are equally wide, so the list knows where each one starts without measuring, and can
 * scroll to a piece it has not drawn yet. Item 3 starts at 960.
 */
const layoutFunc = (_data: unknown, index: number) => ({
  length: WIDTHOFITEM,
  offset: WIDTHOFITEM * index,
  index,
});

interface Props {
  items: NormalizedProduct[];
  selectedId: string | undefined;
  selectItem: (id: string) => void;
}

/** The pieces side by side. A chosen one is centred and enlarged, and the row stands still until it is let go. */
export function ClothingCarousel({ items, selectedId, selectItem }: Props) {
  const list = useRef<List<NormalizedProduct>>(null);
  const browsing = useEasedValue(selectedId ? 0 : 1, { duration: TRANSITION_MS });

  // With no piece chosen this runs for a new list only, so letting one go leaves the row where it is.
  const shownItems = useRef(items);
  useEffect(() => {
    const index = items.findIndex(({ id }) => id === selectedId);
    // The padding of the row is half of what the screen leaves beside one item, so this offset
    // puts the piece in the centre. Index 2 scrolls to 640.
    if (index >= 0) list.current?.scrollToOffset({ offset: index * WIDTHOFITEM, animated: true });
    else if (items !== shownItems.current) list.current?.scrollToOffset({ offset: 0, animated: false });
    // Stored after the comparison above. Before it, a new list would never be seen as new.
    shownItems.current = items;
  }, [items, selectedId]);

  const count = string(keys.wardrobe.carouselHeader, { numberOfItems: items.length });
  useChangeAnnouncement(count);

  // The row stands 28 higher while a piece is chosen.
  const translateY = browsing.interpolate({ inputRange: [0, 1], outputRange: [-LIFT, 0] });
  return (
    <View style={styles.block}>
      <Animated.View
        aria-hidden={Boolean(selectedId)}
        style={[styles.countLine, riseStyle(browsing, TRANSITION_DISTANCE)]}
      >
        <Text style={[lettering.text, styles.count]}>{count}</Text>
      </Animated.View>
      <Animated.View style={[styles.listBox, { transform: [{ translateY }] }]}>
        <FlatList
          ref={list}
          testID="clothing-carousel"
          horizontal
          data={items}
          extraData={selectedId}
          keyExtractor={({ id }, index) => id + index}
          getItemLayout={layoutFunc}
          renderItem={({ item }) => (
            <ClothingCarouselItem
              item={item}
              isSelectedItem={item.id === selectedId}
              thereIsASelectedItem={Boolean(selectedId)}
              browsing={browsing}
              selectItem={selectItem}
            />
          )}
          initialNumToRender={3}
          windowSize={7}
          snapToInterval={WIDTHOFITEM}
          decelerationRate="fast"
          scrollEnabled={!selectedId}
          nestedScrollEnabled
          scrollsToTop={false}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.row}
        />
      </Animated.View>
    </View>
  );
}

/**
 * The room for the enlarged photo is 56. The list box takes it off its top margin (40 - 56 = -16)
 * and the row adds it again as padding, so the pieces still start 40 below the count line.
 */
const styles = StyleSheet.create({
  block: { paddingTop: 20 },
  countLine: { marginHorizontal: 15, paddingBottom: 5, borderBottomWidth: 1, borderBottomColor: LIGHT },
  count: { fontSize: textSize.fine, lineHeight: 18, letterSpacing: 1.11, textAlign: 'right' },
  // A list cuts off what leaves it, so it reaches as far up as an enlarged photo does.
  listBox: { minHeight: 410 + ZOOM_ROOM, marginTop: 40 - ZOOM_ROOM },
  row: { paddingHorizontal: (SCREEN_WIDTH - WIDTHOFITEM) / 2, paddingTop: ZOOM_ROOM },
});
