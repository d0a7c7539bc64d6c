import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { findLineProduct, removeGiftWrapItems } from '@/commerce/cart/lines';
import type { NormalizedCart } from '@/commerce/records/cart';
import { AccordionComponent } from '@/components/Accordion/AccordionComponent';
import { Totals } from '@/features/bag/Totals/Totals';
import { useFreeGiftBoxing } from '@/features/bag/Totals/useFreeGiftBoxing';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { STEP_PADDING } from '@/screens/Checkout/StepRow';
import { CartShortInfo } from './CartShortInfo';

/** The bag's lines and totals, folded away above the steps. */
export const BagSummary = memo(function BagSummary({ cart }: { cart: NormalizedCart | null }) {
  const isFreeGiftBoxing = useFreeGiftBoxing();

  const renderCartInfo = () =>
    cart && (
      <View style={styles.content}>
        {removeGiftWrapItems(cart.items).map((line) => (
          <CartShortInfo
            key={line.itemId}
            item={line}
            itemDetails={findLineProduct(line, cart.productDetails)}
          />
        ))}
        <Totals notEstimate isSmall isFreeGiftBoxing={isFreeGiftBoxing} />
      </View>
    );

  return (
    <AccordionComponent
      items={[{ title: string(keys.checkout.inBag, { count: cart?.itemCount ?? 0 }) }]}
      renderContent={renderCartInfo}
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
