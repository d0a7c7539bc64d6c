/*
 * Lists the lines of the bag, under a row that sums up the store pick-ups. Gift wrap items are
 * taken out before the lines are drawn, while the pick-up row gets the full list. The list itself
 * keeps the state that concerns more than one line: which was opened last, and which plays the
 * swipe hint. Each line reports back through onOpen and onMoved.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { normalizeAddress } from '@/commerce/address/normalizeAddress';
import { findLineProduct, removeGiftWrapItems } from '@/commerce/cart/lines';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import { findStoreForBag } from '@/features/bag/CartItem/findStoreRoute';
import { getPickUpProductIds, getVirtualGiftCardImage } from '@/features/bag/CartItem/lineRules';
import { usePickUpNotes } from '@/features/bag/CartItem/usePickUpNotes';
import { ChangeStoreCtaComponent } from '@/features/bag/ChangeStoreCtaComponent';
import { toCartFindStore } from '@/foundation/destinations/stores';
import { palette } from '@/foundation/theme/palette';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { Deferred } from '@/qvcomponents/Deferred';
import { useAppSelector } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import { getPickUpAddress } from '@/state/selectors/bopis';
import { SwipeableLine } from './SwipeableLine';
import { useSwipeHint } from './useSwipeHint';

/**
 * The lines at places 0 and 1 count as in sight from the start; Deferred decides when the later
 * ones are drawn.
 */
const LINES_IN_SIGHT = 2;

function PickUpRow({ lines }: { lines: CartItem[] }) {
  const navigator = useNavigator();
  const address = useAppSelector(getPickUpAddress);
  // The count comes from the pick-up product ids, and at zero the whole row is left out. The hooks
  // stand above that early return because React needs them to run in the same order on each
  // render.
  const itemsCount = getPickUpProductIds(lines).length;
  if (itemsCount === 0) return null;

  return (
    <ChangeStoreCtaComponent
      itemsCount={itemsCount}
      subtitle={address && normalizeAddress(address)}
      onPress={() => navigator.open(...toCartFindStore(findStoreForBag(lines)))}
    />
  );
}

export const BagLines = memo(function BagLines({
  cart,
  onMoved,
}: {
  cart: NormalizedCart;
  onMoved: () => void;
}) {
  const customerId = useAppSelector(getCustomerId);
  const lines = removeGiftWrapItems(cart.items);
  const notesOf = usePickUpNotes(lines);
  // Only the first visible line can get the hint. Where gift wrap is all there is, the id passed
  // is undefined.
  const hintItemId = useSwipeHint(lines[0]?.itemId);
  // One id for the whole list, so opening a second line takes isLastOpened away from the first.
  // The id of a line that has since left the bag matches none, and needs no clearing.
  const [lastOpenedId, setLastOpenedId] = useState<string>();

  return (
    <>
      <PickUpRow lines={cart.items} />
      <View role="list">
        {lines.map((line, place) => (
          <View key={line.itemId} role="listitem" style={[styles.line, place > 0 && styles.ruled]}>
            <Deferred isInSight={place < LINES_IN_SIGHT}>
              <SwipeableLine
                item={line}
                itemDetails={findLineProduct(line, cart.productDetails)}
                VGCImageUrl={getVirtualGiftCardImage(lines)}
                customerId={customerId}
                {...notesOf(line)}
                playsHint={line.itemId === hintItemId}
                isLastOpened={line.itemId === lastOpenedId}
                onOpen={setLastOpenedId}
                onMoved={onMoved}
              />
            </Deferred>
          </View>
        ))}
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  line: { paddingVertical: 24 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: palette.separatorPrimary },
});
