/*
 * Lists the bag's lines on a screen with a button that closes it. CartItems passes the bag's read
 * to ReadState, which is given a notice for an empty bag and a function that draws Lines from a
 * cart. Lines leaves out gift wrap, and a press on a row opens the line's product.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { removeGiftWrapItems } from '@/commerce/cart/lines';
import type { NormalizedCart } from '@/commerce/records/cart';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { ReadState } from '@/components/ReadState/ReadState';
import { CartItem } from '@/features/bag/CartItem/CartItem';
import { getVirtualGiftCardImage } from '@/features/bag/CartItem/lineRules';
import { usePickUpNotes } from '@/features/bag/CartItem/usePickUpNotes';
import { useBag } from '@/features/bag/useBag';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { toProduct } from '@/foundation/destinations/product';
import { keys, string } from '@/foundation/i18n/i18n';
import { PageNotice } from '@/foundation/navigation/PageNotice';
import { palette } from '@/foundation/theme/palette';
import { setKeyExtractor } from '@/foundation/utils/lists';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import type { ScreenProps } from '@/framework/router/types';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { FlatList } from '@/platform/scroll/FlatList';

/**
 * Rows are keyed by the line and not by its productId, which would clash if two lines held the
 * same product.
 */
const keyExtractor = setKeyExtractor('itemId');

const Separator = () => <View style={styles.separator} />;

/**
 * As a component of its own it can call hooks that need a cart, which CartItems has only inside
 * ReadState's child function.
 */
function Lines({ cart }: { cart: NormalizedCart }) {
  const navigator = useNavigator();
  // The list, the pick-up notes and the gift card image all work from this filtered array, so they
  // agree on which lines there are.
  const lines = removeGiftWrapItems(cart.items);
  // The hook runs once for all lines and gives a function, because renderItem is a callback and
  // can't call hooks itself.
  const notesOf = usePickUpNotes(lines);

  return (
    <FlatList
      data={lines}
      keyExtractor={keyExtractor}
      ItemSeparatorComponent={Separator}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        // For keyboards and screen readers, the row's picture leads to the product.
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={() => navigator.open(...toProduct(item.productId, { category: item.c_CategoryCode }))}
        >
          <CartItem item={item} VGCImageUrl={getVirtualGiftCardImage(lines)} {...notesOf(item)} />
        </Pressable>
      )}
    />
  );
}

/** A plain list of the bag's lines. */
export function CartItems({ componentId }: ScreenProps) {
  const closeScreen = useCloseScreen();
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'cart-items', 'cart');

  // The wrapper's own scrolling is off because the FlatList scrolls. useBag() stands inside the
  // JSX but is still a hook, so no early return may come before it.
  return (
    <ScreenWrapper componentId={componentId} hideCustomTopBar scroll={false}>
      <ReadState
        read={useBag()}
        isEmpty={({ items }) => items.length === 0}
        empty={<PageNotice message={string(keys.cart.empty)} />}
      >
        {(cart) => <Lines cart={cart} />}
      </ReadState>
      <CTAButton text={string(keys.checkout.done)} handleOnPress={closeScreen} style={styles.done} />
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: 20 },
  separator: { height: 1, marginVertical: 30, backgroundColor: palette.separatorPrimary },
  done: { margin: 20 },
});
