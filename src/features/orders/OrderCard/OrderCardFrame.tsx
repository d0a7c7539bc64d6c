/*
 * Stacks the contents of an order card in a column headed by the order's number. One title serves
 * both as the visible heading and as the label of the group, so the two cannot drift apart. The
 * caller's style comes last and wins over the card's own.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { fontFamilyMedium } from '@/foundation/theme/fonts';
import { textSize } from '@/foundation/theme/textSize';

/** A column under the order's number. */
export function OrderCardFrame({
  orderId,
  style,
  children,
}: PropsWithChildren<{ orderId: string; style: StyleProp<ViewStyle> }>) {
  // The placeholder in this text is named status, but it takes the order's number.
  const title = string(keys.order.orderNumber, { status: orderId });
  return (
    <View role="group" aria-label={title} style={[styles.card, style]}>
      <BrandText role="heading" style={styles.title}>
        {title}
      </BrandText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 20, paddingTop: 30, paddingBottom: 20 },
  title: {
    fontFamily: fontFamilyMedium,
    fontSize: textSize.label,
    letterSpacing: 1,
    textTransform: 'uppercase',
  },
});
