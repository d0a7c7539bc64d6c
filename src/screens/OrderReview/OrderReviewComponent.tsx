/*
 * Lays out the confirmation: a fixed picture at the back, and over it a scrolling page with the
 * thanks, a form to join for guests, the order's sections and two carousels. The scroll position
 * drives the picture's opacity, and the thanks are see-through so that the picture shows behind
 * them. The header's back button and the system back key share one handler that opens the bag, so
 * neither returns to the checkout.
 */
import { useMemo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { getCartItemsMasterProductIds } from '@/commerce/cart/lines';
import type { PlacedOrder } from '@/commerce/records/order';
import { CartItemAccordion } from '@/components/Accordion/CartItemAccordion';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { JoinNowForm } from '@/features/signIn/join/JoinNowForm';
import { YmalCarousel } from '@/features/tiles/Recommendations/YmalCarousel';
import { WishlistCarouselContainer } from '@/features/tiles/WishlistCarousel/WishlistCarouselContainer';
import { toCart } from '@/foundation/destinations/checkout';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { useSystemBack } from '@/foundation/hooks/useSystemBack';
import { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import type { Navigator } from '@/framework/navigator/types';
import { Image } from '@/platform/image/Image';
import { createAccount, type RegistrationForm } from '@/state/account/createAccount';
import { getAdditionalAccountData } from '@/state/account/getLoggedInUserData';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getCart } from '@/state/selectors/cart';
import { generateAccordionItems } from './generateAccordionItems';
import { OrderThanks } from './OrderThanks';

interface OrderReviewComponentProps {
  componentId: string;
  order: PlacedOrder;
  open: Navigator['open'];
  isGuest: boolean;
}

/**
 * Reads the products from the cart in the store and not from the order. It is a component of its
 * own, so a change in the cart renders the carousel again and not the whole page. With
 * shallowEqual the ids are compared one by one, and a new list with the same ids causes no render.
 */
function Recommendations() {
  const productIds = useAppSelector(
    (state) => getCartItemsMasterProductIds(getCart(state) ?? undefined),
    shallowEqual,
  );
  return <YmalCarousel recommenderKey="ORDER_CONFIRMATION" productIds={productIds} />;
}

/** The background fades as the thanks scroll away, or a strip of it would stay above the page. */
function useBackgroundFade() {
  const scrollY = useAnimatedValue(0);
  // Kept between renders, so the scroll view holds on to one event handler and the picture to one
  // interpolation. The opacity goes from 1 at the top to 0 at 150 points: at 75 it is 0.5. The
  // clamp holds it at 0 further down, and at 1 when the page is pulled below its top.
  return useMemo(
    () => ({
      onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
        useNativeDriver: true,
      }),
      opacity: scrollY.interpolate({ inputRange: [0, 150], outputRange: [1, 0], extrapolate: 'clamp' }),
    }),
    [scrollY],
  );
}

export function OrderReviewComponent({ componentId, order, open, isGuest }: OrderReviewComponentProps) {
  const dispatch = useAppDispatch();
  const { onScroll, opacity } = useBackgroundFade();

  // Uses the open function from the route data, which the screen above has checked to be there.
  const openBag = () => void open(...toCart());
  // The checkout below is over, and must not come back.
  useSystemBack(componentId, openBag);

  // The form supplies the values, and this adds the place where the account was created. The
  // social sign-in takes the other path, overrideSocialLoginSuccess, which fetches the rest of the
  // account's data.
  const onSubmitJoinNowForm = (values: RegistrationForm) =>
    createAccount(dispatch, values, { pageLocation: PageLocationType.OrderConfirmation });

  // The picture comes first, so it is drawn below the wrapper that follows. Once a guest has
  // joined, isGuest turns false: the form goes away and the sections are built for a member.
  return (
    <>
      {/* Behind the page, and so under the status bar too. */}
      <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
        <Image source={assetsImages.accountBackground} contentFit="cover" style={StyleSheet.absoluteFill} />
      </Animated.View>
      <ScreenWrapper
        componentId={componentId}
        hideCustomTopBar
        skipLoader
        style={styles.screen}
        scrollViewProps={{ onScroll }}
      >
        <OrderThanks order={order} onBack={openBag} />
        <View style={styles.page}>
          {isGuest && (
            <View style={styles.join}>
              <JoinNowForm
                hideFaceCheck
                disableOpeningStyleQuizModal
                pageLocation={PageLocationType.OrderConfirmation}
                createAccount={onSubmitJoinNowForm}
                overrideSocialLoginSuccess={(account) => getAdditionalAccountData(dispatch, account)}
              />
            </View>
          )}
          <View style={styles.sections}>
            <CartItemAccordion accordionItems={generateAccordionItems(order, !isGuest)} />
          </View>
          <WishlistCarouselContainer containerStyles={styles.wishlist} />
          <Recommendations />
        </View>
      </ScreenWrapper>
    </>
  );
}

/**
 * The screen has to be transparent for the picture to be seen, while the page has its own
 * background so that the picture does not show through the sections.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: palette.fullTransparent },
  page: { paddingBottom: 30, backgroundColor: palette.systemBackgroundPrimary },
  join: { paddingTop: 28, paddingBottom: 20, borderTopWidth: 1, borderTopColor: palette.separatorPrimary },
  sections: { borderBottomWidth: 1, borderBottomColor: palette.separatorPrimary },
  wishlist: { paddingTop: 50 },
});
