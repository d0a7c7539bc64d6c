/*
 * Draws the wishlist card: a title row over the shopper's items, or over the editors' ideas when
 * there are none to show. WishlistSlides ties the carousel to three pieces of state, namely the
 * slide in front, whether the row is moving and which item is being removed, and turns them into
 * props for each slide. Removal goes through the store, and the row shrinks when the selector
 * returns fewer items.
 */
import { memo, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReadState } from '@/components/ReadState/ReadState';
import type { RenderSlide } from '@/components/SnapCarousel/types';
import { useCurrentItem } from '@/features/engagement/carousels/frame/useCurrentSlide';
import { CARD_GAP, CardTitleRow, type CustomCardProps } from '@/features/forYou/cardParts';
import { PresentationCarousel } from '@/features/forYou/PresentationCarousel';
import { useOpenAccountTab } from '@/features/shell/useOpenAccountTab';
import { useWishlist } from '@/features/tiles/WishlistCarousel/useWishlist';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { useDebouncedCallback } from '@/foundation/hooks/useDebouncedCallback';
import { keys, string } from '@/foundation/i18n/i18n';
import { AccountTabId } from '@/foundation/navigation/AccountTabId';
import { useAppSelector, useAppSelectorInView, useAppStore } from '@/state/hooks';
import { removeFromProductList } from '@/state/productLists/removeFromProductList';
import { getCustomerId, getIsLoggedIn } from '@/state/selectors/account';
import { getWishlistData } from '@/state/selectors/wishlist';
import { getWishlistCardItems, type WishlistCardItem } from './cardItems';
import { PEEK_SIZE, WishListItem } from './WishListItem';
import { WishlistCarouselEmpty } from './WishlistCarouselEmpty';

const texts = keys.forYou.wishlist;
const AT_REST_AFTER_MS = 100;

/**
 * Holds the id of the item whose removal is under way, which gives that slide its veil and
 * disables its heart.
 */
function useRemoval() {
  const { dispatch, getState } = useAppStore();
  const [removingId, setRemovingId] = useState<string>();

  const remove = useCallback(
    async (itemId: string) => {
      // Read when the removal starts, so the callback does not depend on the list and stays the
      // same between renders. Without a list nothing is sent.
      const listId = getWishlistData(getState())?.id;
      if (!listId) return;
      setRemovingId(itemId);
      // The catch turns a failure into a normal end of the wait, so the line below clears the veil
      // in both cases.
      await removeFromProductList(dispatch, listId, itemId, getCustomerId(getState())).catch(reportFailure);
      setRemovingId(undefined);
    },
    [dispatch, getState],
  );

  return { removingId, remove };
}

/**
 * Each touch move marks the row as moving and starts the wait again. With moves at 0, 60 and 120
 * ms, the row counts as at rest at 220 ms.
 */
function useIsScrolling() {
  const [isScrolling, setIsScrolling] = useState(false);
  const comeToRest = useDebouncedCallback(() => setIsScrolling(false), AT_REST_AFTER_MS);

  const handleOnTouchMove = useCallback(() => {
    setIsScrolling(true);
    comeToRest();
  }, [comeToRest]);

  return { isScrolling, handleOnTouchMove };
}

function WishlistSlides({ items, color }: { items: WishlistCardItem[]; color?: string }) {
  // The carousel keeps its position to itself, so a second one is held here and fed by
  // onSlideChange; the slides need it to know which is in front.
  const [currentItem, setIndex] = useCurrentItem(items.length);
  const { removingId, remove } = useRemoval();
  const { isScrolling, handleOnTouchMove } = useIsScrolling();

  // Built anew on each render, because it closes over the position, the scrolling flag and the
  // removal. The index is zero-based and currentItem one-based: slide 2 shows its information when
  // currentItem is 3.
  const renderWishlistItem: RenderSlide<WishlistCardItem> = ({ item, index }) => (
    <WishListItem
      key={item.listItem.id}
      item={item}
      showsInformation={index === currentItem - 1 && !isScrolling}
      isRemoveLoading={item.listItem.id === removingId}
      contentColor={color}
      onRemove={remove}
      onTouchMove={handleOnTouchMove}
    />
  );

  return (
    <PresentationCarousel
      items={items}
      renderCustomItem={renderWishlistItem}
      title={string(texts.recently)}
      cmsContentColor={color}
      peekSize={PEEK_SIZE}
      withPageIndicator
      onSlideChange={setIndex}
      style={styles.slides}
    />
  );
}

/** The shopper's wishlist, or ideas for one. */
export const WishlistComponent = memo(function WishlistComponent({ options }: CustomCardProps) {
  // Items at hand are drawn whatever the state of the read. ReadState comes in only when there are
  // none, and its ghost is the same carousel of ideas as its result, so the card does not change
  // shape when an empty list arrives.
  const items = useAppSelectorInView(getWishlistCardItems);
  const wishlist = useWishlist();
  const isLoggedIn = useAppSelector(getIsLoggedIn);
  const openAccountTab = useOpenAccountTab();
  const color = options?.headerColor;

  return (
    <View testID="wishlist-card" style={items.length === 0 && styles.ideas}>
      <View style={styles.titleRow}>
        <CardTitleRow
          title={string(texts.title)}
          color={color}
          onViewAll={isLoggedIn ? () => openAccountTab(AccountTabId.Wishlist) : undefined}
        />
      </View>
      {items.length > 0 ? (
        <WishlistSlides items={items} color={color} />
      ) : (
        <ReadState read={wishlist} ghost={<WishlistCarouselEmpty />}>
          {() => <WishlistCarouselEmpty />}
        </ReadState>
      )}
    </View>
  );
});

/**
 * The title row brings a bottom margin of 16, and the -8 here leaves 8 of it. For the ideas, 56 -
 * 20 gives 36, which with the carousel's own 20 makes the full gap.
 */
const styles = StyleSheet.create({
  titleRow: { marginHorizontal: 20, marginBottom: -8 },
  slides: { marginBottom: CARD_GAP },
  // The carousel of ideas brings a margin of 20 of its own.
  ideas: { marginBottom: CARD_GAP - 20 },
});
