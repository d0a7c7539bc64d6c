/*
 * Pairs an information icon with its explanatory sheet and keeps to itself whether that sheet is
 * open.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { IconButton } from '@/components/IconButton/IconButton';
import { SddNddTooltipModal } from '@/features/product/ProductPage/delivery/SddNddTooltipModal';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';

/**
 * The two props left out are set by the component, so a caller cannot pass them; the rest go to
 * the sheet.
 */
interface Props extends Omit<ComponentProps<typeof SddNddTooltipModal>, 'showModal' | 'onCloseModal'> {
  label?: string;
}

/** An information icon with the sheet that it opens. */
export function CheckoutSddNddDeliveryTooltip({
  label = string(keys.accessibilityLabels.sddInfoTooltip),
  ...sheet
}: Props) {
  const [isOpen, setOpen] = useState(false);

  return (
    <>
      <IconButton
        source={assetsImages.exclamationMarkGrey}
        label={label}
        hitSlop={HIT_SLOP}
        style={styles.button}
        iconStyle={styles.icon}
        onPress={() => setOpen(true)}
      />
      <SddNddTooltipModal {...sheet} showModal={isOpen} onCloseModal={() => setOpen(false)} />
    </>
  );
}

/**
 * The padding widens the button from 14 to 24 points, and the negative margin gives the 5 on each
 * side back, so the row is laid out as for the bare icon.
 */
const styles = StyleSheet.create({
  button: { padding: 5, margin: -5 },
  icon: { width: 14, height: 14 },
});
