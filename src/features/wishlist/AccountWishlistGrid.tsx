import { useEffect, useRef, useState } from 'react';
import { type Animated, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import type { ProductList } from '@/commerce/records/productList';
import { ReadState } from '@/components/ReadState/ReadState';
import { useWishlist } from '@/features/tiles/WishlistCarousel/useWishlist';
import type { WishlistItemOptions } from '@/features/tiles/WishlistCarousel/useWishlistItem';
import { qmDfRvSqLifImageQueryRatio } from '@/foundation/constants/images';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { AccountWishlistItem } from './AccountWishlistItem';
import { EmptyProductItem } from './EmptyProductItem';

const COLUMNS = 2;
// Rounded down, or two cards could be a fraction of a pixel too wide for one row.
const CARD_WIDTH = Math.floor(SCREEN_WIDTH / COLUMNS);
const ROW_GAP = 40;
/** Until rows have been drawn: their pictures, and a few lines of text. */
const USUAL_ROW_HEIGHT = CARD_WIDTH * qmDfRvSqLifImageQueryRatio + 100 + ROW_GAP;

interface GridProps extends Pick<WishlistItemOptions, 'onAdded'> {
  /** How far the page around the grid has been scrolled. */
  scrollY: Animated.Value;
}

/** Draws rows until they reach a screen or two below what is in view, and takes none away. */
function Cards({ id, items, scrollY, onAdded }: ProductList & GridProps) {
  const [rowCount, setRowCount] = useState(() => Math.ceil((2 * SCREEN_HEIGHT) / USUAL_ROW_HEIGHT));
  const [rowHeight, setRowHeight] = useState(USUAL_ROW_HEIGHT);
  const rest = useRef<View>(null);
  const drawn = items.slice(0, rowCount * COLUMNS);
  const rowsLeft = Math.ceil(items.length / COLUMNS) - rowCount;

  useEffect(() => {
    const drawAhead = () =>
      rest.current?.measureInWindow((_x, top, _width, height) => {
        // A hidden page has no height.
        if (height === 0 || top >= 2 * SCREEN_HEIGHT) return;
        const missing = Math.ceil((3 * SCREEN_HEIGHT - top) / rowHeight);
        setRowCount((known) => Math.max(known, rowCount + missing));
      });
    drawAhead();
    const listener = scrollY.addListener(drawAhead);
    return () => scrollY.removeListener(listener);
  }, [scrollY, rowCount, rowHeight]);

  const measureRows = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height > 0) setRowHeight((layout.height + ROW_GAP) / Math.ceil(drawn.length / COLUMNS));
  };

  return (
    <>
      <View onLayout={measureRows} style={styles.grid}>
        {drawn.map((item) => (
          <AccountWishlistItem
            key={item.id}
            item={item}
            listId={id}
            imageWidth={CARD_WIDTH}
            onAdded={onAdded}
          />
        ))}
      </View>
      {rowsLeft > 0 && <View ref={rest} style={{ height: rowsLeft * rowHeight }} />}
    </>
  );
}

/** The whole wishlist, two cards to a row. */
export function AccountWishlistGrid(props: GridProps) {
  return (
    <ReadState
      read={useWishlist()}
      isEmpty={({ items }) => items.length === 0}
      empty={
        <EmptyProductItem
          emptyIcon={assetsImages.wishlistIconDeactive}
          emptyDescription={string(keys.account.accountWishlist.emptyWishlistDescription)}
        />
      }
    >
      {(wishlist) => <Cards {...wishlist} {...props} />}
    </ReadState>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: ROW_GAP },
});
