/*
 * Frames one saved option as a titled card, with room below it for whatever the caller adds, such
 * as a note.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BrandText } from '@/foundation/theme/BrandText';
import { textSize } from '@/foundation/theme/textSize';
import { checkoutStyles } from '@/screens/Checkout/checkoutStyles';
import { OptionDetails } from './OptionDetails';

/**
 * The option's type is taken from `OptionDetails`, so a summary accepts just what the details can
 * show, be it shipping or pick-up.
 */
interface DeliverySummaryProps extends Pick<ComponentProps<typeof OptionDetails>, 'option'> {
  title: string;
  children?: ReactNode;
}

/** A block's saved option. */
export function DeliverySummary({ title, option, children }: DeliverySummaryProps) {
  return (
    <View style={styles.block}>
      <BrandText style={styles.title}>{title}</BrandText>
      <View style={checkoutStyles.card}>
        <OptionDetails option={option} />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10 },
  title: { fontSize: textSize.small, letterSpacing: 0.5, textTransform: 'uppercase' },
});
