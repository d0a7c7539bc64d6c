/*
 * Shows the promotion messages of a bag line as one text, one message to a row, or nothing when
 * that text is empty.
 */
import { compact } from 'es-toolkit/array/compact';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { AppliedProductPromotion, CartItem } from '@/commerce/records/cart';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';

/**
 * A promotion without showMessageInCart maps to false, which compact drops, so hidden ones leave
 * no blank row.
 */
const messagesOf = (promotions: AppliedProductPromotion[] = []) =>
  compact(
    promotions.map((each) => each.showMessageInCart && (each.overridePromoNameInCart || each.name)),
  ).join('\n');

/** A line's promotion messages. Only a basket check brings them, so they are kept from one check to the next. */
export function CartItemPromotions({ cartItem }: { cartItem: CartItem }) {
  const [messages, setMessages] = useState('');
  const latest = cartItem.isBasketCallData ? messagesOf(cartItem.c_appliedProductPromotion) : messages;
  // State is set during render, which React answers by rendering again at once. The comparison is
  // what ends that: without it every render would ask for another.
  if (latest !== messages) setMessages(latest);

  return messages ? <Text style={styles.messages}>{messages}</Text> : null;
}

const styles = StyleSheet.create({
  messages: fontStyle('small', { marginTop: 10, fontFamily: fontTextMedium, color: palette.textTertiary }),
});
