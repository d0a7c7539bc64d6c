/*
 * Shows what is picked up and where, with nothing to choose. Name and lines come from the
 * checkout's option and the cart, while the opening hours come from the preferred store in the
 * app's state.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { BopisCheckoutDelivery } from '@/commerce/delivery/convertBopisShipmentToCheckoutDelivery';
import type { CartItem } from '@/commerce/records/cart';
import { keys, string } from '@/foundation/i18n/i18n';
import { capitalizeWords } from '@/foundation/utils/capitalizeWords';
import { checkoutStyles } from '@/screens/Checkout/checkoutStyles';
import { useAppSelector } from '@/state/hooks';
import { preferredStoreSelector } from '@/state/selectors/bopis';
import { CheckoutCartItemsPreview } from './CheckoutCartItemsPreview';
import { getPickUpLines } from './deliveryRules';
import { PickUpStoreInfoAccordion } from './PickUpStoreInfoAccordion';

/** The pick-up lines and their store, which was chosen in the bag. */
export function PickUpOption({
  option,
  cartItems,
}: {
  option: BopisCheckoutDelivery;
  cartItems: CartItem[];
}) {
  // The preferred store may be another than the one in the option. Its hours are passed on only if
  // the ids agree; otherwise the accordion gets none, and not those of the wrong store.
  const store = useAppSelector(preferredStoreSelector);

  return (
    <View style={styles.block}>
      <Text style={checkoutStyles.heading}>{capitalizeWords(string(keys.checkout.store))}</Text>
      <CheckoutCartItemsPreview cartItems={getPickUpLines(cartItems)} />
      <View style={[checkoutStyles.card, styles.store]}>
        {!!option.storeName && <Text style={checkoutStyles.strong}>{option.storeName}</Text>}
        <Text style={checkoutStyles.text}>{option.name}</Text>
        <PickUpStoreInfoAccordion openHours={store?.id === option.storeId ? store?.openHours : undefined} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  store: { paddingBottom: 4 },
});
