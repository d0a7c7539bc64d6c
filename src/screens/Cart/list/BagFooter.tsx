/*
 * Draws what stands below the lines of a filled bag. The cart comes in as a prop, while the gift
 * box banner, the Klarna settings and the free boxing flag come from the store and a hook. From
 * these it decides which optional sections appear, then passes the results down to the gift
 * options and the totals. The one piece of state it holds is whether the packaging details are
 * open: the packaging row sets it, and closing the modal clears it.
 */
import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { hasCode, isInEffect } from '@/commerce/cart/coupons';
import { isGiftWrapItem } from '@/commerce/cart/giftWrap';
import { checkAvailabilityKlarnaPayment } from '@/commerce/payments/klarna';
import { isGiftCard } from '@/commerce/products/isGiftCard';
import type { CartPromo, NormalizedCart } from '@/commerce/records/cart';
import { CartItemAccordion } from '@/components/Accordion/CartItemAccordion';
import { Promo } from '@/features/bag/Promo/Promo';
import { Totals } from '@/features/bag/Totals/Totals';
import { useFreeGiftBoxing } from '@/features/bag/Totals/useFreeGiftBoxing';
import { KlarnaEstimatedDetails } from '@/features/payment/klarna/KlarnaEstimatedDetails';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { Image } from '@/platform/image/Image';
import { GiftOptions } from '@/screens/Cart/gifts/GiftOptions';
import { PackagingDetailsModal } from '@/screens/Cart/packaging/PackagingDetailsModal';
import { ReducingPackaging } from '@/screens/Cart/packaging/ReducingPackaging';
import { useAppSelector } from '@/state/hooks';
import { getAvailablePayments } from '@/state/selectors/cart';
import { getKlarnaSettings, getProductContentSelector } from '@/state/selectors/product';

/** The title of the promo codes. It also tells that none applies any more, as the section starts out closed. */
function promoTitleOf(promos: CartPromo[]): string {
  // Promos without an id or a code don't count as entered, so a bag with only automatic promos
  // still invites the shopper to apply a code. With two codes of which one is in effect, the title
  // says applied; it says unapplied only when none of them is.
  const entered = promos.filter((promo) => promo.id && hasCode(promo));
  if (entered.length === 0) return string(keys.cart.applyPromoCode);
  return string(entered.some(isInEffect) ? keys.cart.appliedPromoCode : keys.cart.unappliedPromoCode);
}

/** What follows the lines: gift options, promo codes, packaging and the totals. */
export const BagFooter = memo(function BagFooter({ cart }: { cart: NormalizedCart }) {
  const isFreeGiftBoxing = useFreeGiftBoxing();
  const banner = useAppSelector((state) => getProductContentSelector(state).giftCardBanner);
  // The check runs inside the selector, so the offer follows changes of the payment methods, the
  // Klarna settings and the cart alike.
  const offersKlarna = useAppSelector((state) =>
    checkAvailabilityKlarnaPayment(getAvailablePayments(state)?.klarna, getKlarnaSettings(state), cart),
  );
  const [showsPackagingDetails, setShowsPackagingDetails] = useState(false);

  const cartHasGiftBoxItem = cart.items.some(isGiftWrapItem);
  const cartHasGiftBoxPromo = cart.promos.some((promo) => promo.isGiftBoxPromo);
  // Free boxing is offered while the cart holds no gift box, or when a gift box promo covers the
  // one it holds. A cart with a box but no such promo gives false, even if isFreeGiftBoxing is
  // true. The totals get the unnarrowed isFreeGiftBoxing instead.
  const isGiftBoxFree = isFreeGiftBoxing && (!cartHasGiftBoxItem || cartHasGiftBoxPromo);

  // The banner needs an address that starts with "http", so missing or other content draws
  // nothing. One item that is no gift card is enough to bring up the gift options.
  return (
    <>
      {isGiftBoxFree && banner?.startsWith('http') && (
        <Image
          source={banner}
          alt={string(keys.giftOptions.addGiftBoxFree)}
          contentFit="cover"
          style={styles.banner}
        />
      )}
      {!cart.items.every(isGiftCard) && (
        <GiftOptions
          cartItems={cart.items}
          cartItemsDetails={cart.productDetails}
          isGiftBoxFree={isGiftBoxFree}
        />
      )}
      <CartItemAccordion accordionItems={[{ title: promoTitleOf(cart.promos), content: <Promo /> }]} />
      <ReducingPackaging onClickDetails={() => setShowsPackagingDetails(true)} />
      <Totals isFreeGiftBoxing={isFreeGiftBoxing} style={styles.totals} />
      {offersKlarna && <KlarnaEstimatedDetails containerStyles={styles.klarna} />}
      <PackagingDetailsModal
        isVisible={showsPackagingDetails}
        closeOnBackdrop
        onCloseModal={() => setShowsPackagingDetails(false)}
      />
    </>
  );
});

/**
 * The banner spans the screen and keeps its proportions: at a width of 375 it is 108 high.
 */
const styles = StyleSheet.create({
  banner: { width: SCREEN_WIDTH, height: SCREEN_WIDTH * 0.288 },
  totals: { paddingHorizontal: 20, paddingTop: 24 },
  klarna: { margin: 20 },
});
