/*
 * Explains a failed or doubtful order with one of several sets of texts, chosen from the route
 * data and from whether the bag still has items. The chosen set also decides the way out: either
 * the header's back button is hidden and both the system back key and a button open the bag, or
 * the header keeps its back button and no bag button is shown. A contact link stands below the
 * texts in either case.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { InlineLink } from '@/components/TextLink/InlineLink';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { toContactUs } from '@/foundation/destinations/account';
import type { OrderNotPlacedRouteData } from '@/foundation/destinations/checkout';
import { toCart } from '@/foundation/destinations/checkout';
import { useSystemBack } from '@/foundation/hooks/useSystemBack';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { textSize } from '@/foundation/theme/textSize';
import { useRouteData } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import type { ScreenProps } from '@/framework/router/types';
import { BalancedText } from '@/platform/text/BalancedText';
import { useAppSelector } from '@/state/hooks';
import { getCartItems } from '@/state/selectors/cart';

const { cart } = keys;

/**
 * This set is the fallback and also a marker: the component compares the chosen object with it by
 * identity, so it must be passed on as it is and not as a copy.
 */
const GENERAL = {
  title: keys.screenTitles.orderNotPlaced,
  apology: cart.orderNotPlacedTitle,
  advice: cart.orderNotPlacedDescriptionFirst,
  assurance: cart.orderNotPlacedDescriptionSecond,
};

const ITEM_UNAVAILABLE = {
  title: cart.orderItemUnavailableTitle,
  apology: cart.orderItemUnavailableDescriptionFirst,
  advice: cart.orderItemUnavailableDescriptionSecond,
  assurance: cart.orderItemUnavailableDescriptionThird,
};

/**
 * The spread makes a new object, so this set differs from GENERAL in the identity check below,
 * though the two share a title, and it therefore leads to the bag.
 */
const BAG_LOST = { ...GENERAL, advice: cart.orderBagLost };

const UNSETTLED = {
  title: cart.orderUnsettledTitle,
  apology: cart.orderUnsettledDescriptionFirst,
  advice: cart.orderUnsettledDescriptionSecond,
  assurance: cart.orderUnsettledDescriptionThird,
};

/** The bag is still there: it can be sent again, and becomes one order at most. */
const RESENDABLE = { ...UNSETTLED, advice: cart.orderResendable, assurance: cart.orderResentOnce };

/** Says that the order failed, or may have. It leads back to where it can be sent again, unless the bag has to change. */
export function OrderNotPlaced({ componentId }: ScreenProps) {
  const { isItemNotAvailable, mayBePlaced, isBagLost } = useRouteData<OrderNotPlacedRouteData>();
  const { open } = useNavigator();
  // The selector returns a boolean, so a change in the bag renders this screen again just when it
  // becomes empty or stops being so.
  const hasBag = useAppSelector((state) => getCartItems(state).length > 0);
  const unsettled = hasBag ? RESENDABLE : UNSETTLED;
  // The order of the cases is their priority. With mayBePlaced and isItemNotAvailable both set,
  // the doubt about the order wins, and the unavailable item is not mentioned.
  const texts =
    (mayBePlaced && unsettled) ||
    (isItemNotAvailable && ITEM_UNAVAILABLE) ||
    (isBagLost && BAG_LOST) ||
    GENERAL;
  // With mayBePlaced and two items in the bag the texts are RESENDABLE, so this is false. With an
  // empty bag they are UNSETTLED, and it is true.
  const leadsToBag = texts !== GENERAL && texts !== RESENDABLE;

  // The system back key and the button share this handler, so both ways out end in the same place.
  const openBag = () => void open(...toCart());
  useSystemBack(componentId, leadsToBag ? openBag : undefined);

  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={string(texts.title)}
      headerComponentProps={{ hideBackButton: leadsToBag }}
    >
      <View style={styles.column}>
        <BalancedText style={styles.apology}>{string(texts.apology)}</BalancedText>
        <BalancedText style={styles.text}>{string(texts.advice)}</BalancedText>
        <BalancedText style={styles.text}>{string(texts.assurance)}</BalancedText>
        <Text style={styles.text}>
          {string(cart.orderNotPlacedDescriptionThird)}{' '}
          <InlineLink onPress={() => open(...toContactUs())}>{string(cart.orderNotPlacedContact)}</InlineLink>
        </Text>
        {leadsToBag && (
          <CTAButton
            type={CTAButtonTypes.primary}
            text={string(cart.orderItemUnavailableCTA)}
            handleOnPress={openBag}
            style={styles.button}
          />
        )}
      </View>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  column: { gap: 18, paddingHorizontal: 20, paddingVertical: 36 },
  apology: fontStyle('large', { marginBottom: 6, fontSize: textSize.title, lineHeight: 31 }),
  text: fontStyle('small', { fontSize: textSize.base, lineHeight: 22 }),
  button: { marginTop: 18 },
});
