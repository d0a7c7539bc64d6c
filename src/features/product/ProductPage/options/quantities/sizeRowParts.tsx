import { Pressable, StyleSheet, Text } from 'react-native';
import { SwatchTitle } from '@/components/OptionPills/SwatchTitle';
import { SizeChartCta } from '@/features/product/ProductPage/sizeChart/SizeChartCta';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { sizeRowStyles } from './sizeRowStyles';
import type { SizeOptionsProps } from './types';

type TitleProps = Pick<SizeOptionsProps, 'product' | 'sizeError' | 'closeSwatchModal'> & { error?: string };

/** Rows without a size chart have no title. */
export function SizeRowsTitle({ product, sizeError, closeSwatchModal, error }: TitleProps) {
  const sizeChartCid = product.c_sizechart_cid;
  if (!sizeChartCid) return null;

  return (
    <SwatchTitle
      title={string(keys.pdp.size)}
      sizeError={sizeError}
      optionSelectionError={error}
      rightElement={
        <SizeChartCta
          sizeChartCid={sizeChartCid}
          selectedProduct={product}
          closeSwatchModal={closeSwatchModal}
        />
      }
    />
  );
}

export function Unavailable() {
  return <Text style={[sizeRowStyles.status, styles.unavailable]}>{string(keys.pdp.unavailable)}</Text>;
}

export function Waitlist() {
  return (
    <Pressable role="button" aria-label={string(keys.accessibilityLabels.waitlist)}>
      <Text style={[sizeRowStyles.status, styles.waitlist]}>{string(keys.pdp.waitlist)}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  unavailable: { color: palette.textSecondary },
  waitlist: { textDecorationLine: 'underline' },
});
