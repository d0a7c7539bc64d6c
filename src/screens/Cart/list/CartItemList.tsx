/*
 * Chooses what the body of the bag screen shows: placeholders, an error notice, a filled bag or an
 * empty one. The bag comes from one hook, and a selector tells whether the first load is still on.
 * For a filled bag the lines are drawn straight away, while the footer and the carousels load
 * their code lazily. When a line reports a move to the wishlist, this component opens the
 * confirmation, as the line itself may be gone by then.
 */
import { lazy, memo, Suspense, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OverlayHalfModal } from '@/components/HalfSheetModal/OverlayHalfModal';
import { useBag } from '@/features/bag/useBag';
import { MicroSignin } from '@/features/signIn/MicroSignin/MicroSignin';
import { keys, string } from '@/foundation/i18n/i18n';
import { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { PageNotice } from '@/foundation/navigation/PageNotice';
import { AlertText } from '@/foundation/theme/AlertText';
import { fontFamily } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { isIos } from '@/foundation/utils/os';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { Deferred } from '@/qvcomponents/Deferred';
import { useAppSelectorInView } from '@/state/hooks';
import { getCart, getIsCartLoading } from '@/state/selectors/cart';
import type { AppState } from '@/state/types';
import { BagLines } from './BagLines';
import { CartItemGhost } from './CartItemGhost';
import { EmptyBag } from './EmptyBag';

// The lines need not wait for the code of what follows them.
const BagFooter = lazy(async () => ({ default: (await import('./BagFooter')).BagFooter }));
const BagCarousels = lazy(async () => ({ default: (await import('./BagCarousels')).BagCarousels }));

/**
 * Two lines leave room on the screen, so the footer counts as in sight at once; from three on it
 * doesn't.
 */
const LINES_THAT_FILL_A_SCREEN = 3;

/**
 * Loading counts as a first load only while there is no cart. A later reload leaves the lines in
 * place instead of swapping them for placeholders.
 */
const getIsFirstLoad = (state: AppState) => !getCart(state) && getIsCartLoading(state);

interface CartItemListProps {
  showsSignIn: boolean;
  /** Whoever opened the bag says that it could not be read. */
  isFailureTold: boolean;
  /** Keeps the end of a filled bag clear of the payment bar. */
  footerMargin: number;
}

/** The scrolling body of the bag screen. */
export const CartItemList = memo(function CartItemList({
  showsSignIn,
  isFailureTold,
  footerMargin,
}: CartItemListProps) {
  const { data: cart, error: failure, refetch } = useBag();
  const isFirstLoad = useAppSelectorInView(getIsFirstLoad);
  const [showsMoved, setShowsMoved] = useState(false);
  // Keeps the same function between renders, as BagLines is memoized and would otherwise draw
  // again whenever the confirmation opens or closes.
  const onMoved = useCallback(() => setShowsMoved(true), []);

  // A failure that is told elsewhere keeps the placeholders, so the shopper doesn't get a second
  // message here.
  if (isFirstLoad || (failure && isFailureTold)) {
    return (
      <ScrollView contentContainerStyle={styles.ghosts}>
        <CartItemGhost />
        <CartItemGhost />
        <CartItemGhost separator={false} />
      </ScrollView>
    );
  }

  // Comes before the cart is looked at, so a failure replaces the lines even if useBag still
  // returns a cart.
  if (failure) return <PageNotice message={string(keys.errors.common)} onRetry={() => void refetch()} />;

  // A missing cart and one without items both become undefined, so this one value decides between
  // the lines and the empty page.
  const filledCart = cart?.items.length ? cart : undefined;
  // The confirmation stands outside the choice between filled and empty. Moving the last line
  // empties the bag, and the message must outlive the lines. The carousels count as in sight from
  // the start only when the bag is empty.
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      // An iPhone's keyboard covers the bar as well, Android's lifts it.
      coveredBottom={isIos ? 0 : footerMargin}
      contentContainerStyle={filledCart && { paddingBottom: footerMargin }}
    >
      {filledCart && showsSignIn && (
        <View style={styles.signIn}>
          <MicroSignin fromCart pageLocation={PageLocationType.Bag} />
        </View>
      )}
      {filledCart ? (
        <>
          <BagLines cart={filledCart} onMoved={onMoved} />
          <Deferred isInSight={filledCart.items.length < LINES_THAT_FILL_A_SCREEN}>
            <Suspense>
              <BagFooter cart={filledCart} />
            </Suspense>
          </Deferred>
        </>
      ) : (
        <EmptyBag showsSignIn={showsSignIn} />
      )}
      <Deferred isInSight={!filledCart}>
        <Suspense>
          <BagCarousels />
        </Suspense>
      </Deferred>
      <OverlayHalfModal
        isVisible={showsMoved}
        accessibilityLabel={string(keys.cart.addedToWishlist)}
        withoutHeader
        closeOnBackdrop
        onCloseModal={() => setShowsMoved(false)}
        overlayStyle={styles.moved}
      >
        <AlertText style={styles.movedText}>{string(keys.cart.addedToWishlist)}</AlertText>
      </OverlayHalfModal>
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  ghosts: { gap: 30, paddingTop: 20, paddingHorizontal: 20 },
  signIn: { margin: 20, marginBottom: 8 },
  moved: { minHeight: 100, justifyContent: 'center' },
  movedText: {
    fontFamily,
    fontSize: textSize.body,
    letterSpacing: 1,
    textAlign: 'center',
    textTransform: 'uppercase',
    color: palette.textPrimary,
  },
});
