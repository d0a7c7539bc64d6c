/*
 * Shows the bag's lines and totals inside a collapsible section. BagSummary accepts a cart that
 * may still be null and hands a present one to BagContent. That drops the gift wrap lines, fetches
 * pick-up notes for the rest and draws one row per line, with Totals underneath. Totals is given
 * display flags but not the cart.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { findLineProduct, removeGiftWrapItems } from '@/commerce/cart/lines';
import type { NormalizedCart } from '@/commerce/records/cart';
import { AccordionComponent } from '@/components/Accordion/AccordionComponent';
import { usePickUpNotes } from '@/features/bag/CartItem/usePickUpNotes';
import { Totals } from '@/features/bag/Totals/Totals';
import { useFreeGiftBoxing } from '@/features/bag/Totals/useFreeGiftBoxing';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { STEP_PADDING } from '@/screens/Checkout/StepRow';
import { CartShortInfo } from './CartShortInfo';

function BagContent({ cart }: { cart: NormalizedCart }) {
  const isFreeGiftBoxing = useFreeGiftBoxing();
  // The pick-up notes and the rows must share this filtered list, so that notesOf is asked just
  // about lines it was given.
  const lines = removeGiftWrapItems(cart.items);
  const notesOf = usePickUpNotes(lines);

  return (
    <View style={styles.content}>
      {lines.map((line) => (
        <CartShortInfo
          key={line.itemId}
          item={line}
          itemDetails={findLineProduct(line, cart.productDetails)}
          isLowInStore={notesOf(line).isLowInStore}
        />
      ))}
      <Totals notEstimate isSmall isFreeGiftBoxing={isFreeGiftBoxing} />
    </View>
  );
}

/** The bag's lines and totals, folded away above the steps. */
export const BagSummary = memo(function BagSummary({ cart }: { cart: NormalizedCart | null }) {
  // The count in the title is the cart's own itemCount, not the number of rows below. A null cart
  // gives 0 and an empty body.
  return (
    <AccordionComponent
      items={[{ title: string(keys.checkout.inBag, { count: cart?.itemCount ?? 0 }) }]}
      renderContent={() => cart && <BagContent cart={cart} />}
      paddingHorizontal={STEP_PADDING}
      accordionContainer={styles.section}
      accordionTouchControl={styles.title}
    />
  );
});

const styles = StyleSheet.create({
  section: { borderTopWidth: 0, borderBottomColor: palette.borderTertiary },
  title: { minHeight: 64 },
  content: { gap: 20, paddingBottom: 20 },
});
