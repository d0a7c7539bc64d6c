/*
 * Lists the cart lines that can be sent as a gift inside one accordion, whose title tells how many
 * lines are gifts. All the blocks share one running state: a change started in any of them
 * disables the checkboxes of all and lays a veil over the content.
 */
import { StyleSheet, View } from 'react-native';
import { removeGiftWrapItems } from '@/commerce/cart/lines';
import type { CartItem } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import { CartItemAccordion } from '@/components/Accordion/CartItemAccordion';
import { BusyVeil } from '@/components/Loading/BusyVeil';
import { useRunning } from '@/foundation/hooks/useRunning';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { GiftOptionItemDetails } from './GiftOptionItemDetails';

interface GiftOptionsProps {
  cartItems: CartItem[];
  /**
   * Matched to the lines by product id and not by position, so order and gaps do not matter.
   */
  cartItemsDetails?: NormalizedProduct[];
  isGiftBoxFree: boolean;
}

/** The collapsible section with a block for each line that can be sent as a gift. */
export function GiftOptions({ cartItems, cartItemsDetails, isGiftBoxFree }: GiftOptionsProps) {
  // Stands before the early return because React needs the same hooks in each render, even when no
  // line qualifies.
  const [isChanging, change] = useRunning();
  const lines = removeGiftWrapItems(cartItems).filter((line) => line.c_giftwrappable);
  if (lines.length === 0) return null;

  // Counts over the whole cart, not just the lines drawn below. With two gifts the title gets the
  // count 2; with none it gets no count.
  const count = cartItems.filter((line) => line.gift).length;
  const title = `${string(keys.giftOptions.title)} ${count ? string(keys.giftOptions.giftCount, { count }) : ''}`;

  // Only blocks after the first get a rule above them; for the first the style is false, which
  // React Native ignores.
  const content = (
    <View>
      {lines.map((line, place) => (
        <View key={line.itemId} style={place > 0 && styles.ruled}>
          <GiftOptionItemDetails
            item={line}
            itemDetails={cartItemsDetails?.find(({ id }) => id === line.productId)}
            isGiftBoxFree={isGiftBoxFree}
            isChanging={isChanging}
            change={change}
          />
        </View>
      ))}
      {isChanging && <BusyVeil />}
    </View>
  );

  return <CartItemAccordion accordionItems={[{ title, content }]} titleTouchStyle={styles.titleBar} />;
}

const styles = StyleSheet.create({
  titleBar: { minHeight: 78 },
  ruled: { paddingTop: 24, borderTopWidth: 1, borderTopColor: palette.separatorPrimary },
});
