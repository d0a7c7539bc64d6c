/*
 * Holds the title and the two out-of-stock states that the towel rows and the sheeting rows share.
 * The title carries the size chart link and passes on two kinds of error, the `sizeError` flag and
 * a message picked by the caller.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { SwatchTitle } from '@/components/OptionPills/SwatchTitle';
import type { PDPSwatchesGroupsProps } from '@/features/product/ProductPage/options/swatches/types';
import { SizeChartCta } from '@/features/product/ProductPage/sizeChart/SizeChartCta';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { sizeRowStyles } from './sizeRowStyles';

type TitleProps = Pick<PDPSwatchesGroupsProps, 'selectedProduct' | 'sizeError' | 'closeSwatchModal'> & {
  /**
   * Sheeting passes the message for the piece and, failing that, the one for the primary size;
   * towels have only the latter.
   */
  error?: string;
};

/** Rows without a size chart have no title. */
export function SizeRowsTitle({ selectedProduct, sizeError, closeSwatchModal, error }: TitleProps) {
  const sizeChartCid = selectedProduct.c_sizechart_cid;
  if (!sizeChartCid) return null;

  return (
    <SwatchTitle
      title={string(keys.pdp.size)}
      sizeError={sizeError}
      optionSelectionError={error}
      rightElement={
        <SizeChartCta
          sizeChartCid={sizeChartCid}
          selectedProduct={selectedProduct}
          closeSwatchModal={closeSwatchModal}
        />
      }
    />
  );
}

/**
 * Shown for a towel size with neither a variant nor availability, and for a piece with no offers.
 */
export function Unavailable() {
  return <Text style={[sizeRowStyles.status, styles.unavailable]}>{string(keys.pdp.unavailable)}</Text>;
}

/**
 * The buttons share one label, so the hint names the size or piece whose row it is.
 */
export function Waitlist({ accessibilityHint }: { accessibilityHint: string }) {
  return (
    <Pressable
      role="button"
      aria-label={string(keys.accessibilityLabels.waitlist)}
      accessibilityHint={accessibilityHint}
    >
      <Text style={[sizeRowStyles.status, styles.waitlist]}>{string(keys.pdp.waitlist)}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  unavailable: { color: palette.textSecondary },
  waitlist: { textDecorationLine: 'underline' },
});
