/*
 * Shows sizes as radio pills under a title, with a size chart link beside it on request. The
 * selection lives with the parent: a press hands the whole option value and the group's id to
 * `onPressSwatch`, and the pill whose value equals `selectedSize` is marked.
 */
import { StyleSheet, View } from 'react-native';
import type { NormalizedProduct, ProductOptionValue } from '@/commerce/records/product';
import { OptionPillButton } from '@/components/OptionPills/OptionPillButton';
import { OptionPillButtonContainer } from '@/components/OptionPills/OptionPillButtonContainer';
import { SwatchTitle } from '@/components/OptionPills/SwatchTitle';
import { SizeChartCta } from '@/features/product/ProductPage/sizeChart/SizeChartCta';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import type { OnPressSwatch } from './types';

interface SizeSwatchProps {
  size: ProductOptionValue;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * An unavailable size is struck through and gets a longer accessible name, such as "XXL,
 * unavailable", but it is not disabled: a press still selects it.
 */
function SizeSwatchComponent({ size: { value, available }, isSelected, onPress }: SizeSwatchProps) {
  return (
    <OptionPillButton
      title={value}
      value={value}
      isSelected={isSelected}
      accessibilityRole="radio"
      accessibilityLabel={available ? undefined : `${value}, ${string(keys.pdp.unavailable)}`}
      handlePressPill={onPress}
      style={styles.pill}
    >
      {!available && <View style={styles.strike} />}
    </OptionPillButton>
  );
}

interface Props {
  data: ProductOptionValue[];
  selectedSize?: string;
  /**
   * Goes back unchanged with each press, so that one handler can tell several groups apart.
   */
  swatchesGroupId: string;
  onPressSwatch: OnPressSwatch;
  /**
   * An empty title counts as missing and gives way to the general size title.
   */
  title?: string;
  showSizeChart?: boolean;
  sizeChartCid?: string;
  closeSwatchModal?: () => void;
  product: NormalizedProduct;
  sizeError?: boolean;
}

export function PDPSizeSwatches({
  data,
  selectedSize,
  swatchesGroupId,
  onPressSwatch,
  title,
  showSizeChart,
  sizeChartCid,
  closeSwatchModal,
  product,
  sizeError,
}: Props) {
  // Needs both the flag and a chart id that isn't empty; otherwise the value is falsy and the
  // title gets no link.
  const sizeChart = showSizeChart && !!sizeChartCid && (
    <SizeChartCta
      standardPdp
      sizeChartCid={sizeChartCid}
      selectedProduct={product}
      closeSwatchModal={closeSwatchModal}
    />
  );

  return (
    <>
      <SwatchTitle title={title || string(keys.pdp.size)} sizeError={sizeError} rightElement={sizeChart} />
      <OptionPillButtonContainer multiline style={styles.pills}>
        {data.map((size) => (
          <SizeSwatchComponent
            key={size.value}
            size={size}
            isSelected={size.value === selectedSize}
            onPress={() => onPressSwatch(size, swatchesGroupId)}
          />
        ))}
      </OptionPillButtonContainer>
    </>
  );
}

/**
 * The strike, 52.45 long and turned by 35 degrees, spans about 43 by 30, which fits the smallest
 * pill of 56 by 40. A change to the pill's minimum size calls for a new length and angle.
 */
const styles = StyleSheet.create({
  pills: { marginHorizontal: 20, marginBottom: 0 },
  pill: { minWidth: 56, minHeight: 40, paddingVertical: 0, paddingHorizontal: 8 },
  strike: {
    position: 'absolute',
    width: 52.45,
    height: 0.5,
    backgroundColor: palette.textSecondary,
    transform: [{ rotate: '-35deg' }],
  },
});
