/*
 * Renders one piece of a sheeting set: its chosen size and price on the left, and a picker,
 * waitlist button or stepper on the right. The choice itself belongs to the parent and arrives as
 * `variant`; both pickers and the stepper change it through `setQuantities`. On iOS a press opens
 * a wheel sheet whose position is a local draft until it is applied, whereas the Android picker
 * reports a change directly.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { getVariantOptionValue } from '@/commerce/products/variants';
import { type MultiSelectedVariant, OptionIDs, type Quantities } from '@/commerce/records/selection';
import { WheelSheet } from '@/components/SelectPickerField/WheelSheet';
import { keys, string } from '@/foundation/i18n/i18n';
import { getStringPrice } from '@/foundation/money/getStringPrice';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { heightPercentage } from '@/foundation/theme/percentages';
import { textSize } from '@/foundation/theme/textSize';
import { isIos } from '@/foundation/utils/os';
import { overField } from '@/platform/picker/overField';
import { Picker } from '@/platform/picker/Picker';
import { PDPSizeSwatchesQuantityStepper } from './PDPSizeSwatchesQuantityStepper';
import type { SizeOffer } from './sheeting';
import { Unavailable, Waitlist } from './sizeRowParts';
import { sizeRowStyles } from './sizeRowStyles';

interface Props {
  piece: string;
  offers: SizeOffer[];
  variant?: MultiSelectedVariant;
  setQuantities: (quantities: Quantities) => void;
}

export function SheetingRow({ piece, offers, variant, setQuantities }: Props) {
  const [isWheelOpen, setWheelOpen] = useState(false);
  // The wheel's draft. It reaches the parent only through `onApply`, so closing the sheet
  // otherwise changes nothing.
  const [spunSize, setSpunSize] = useState<string>();
  const hasSizes = offers.length > 0;
  const chosenSize = getVariantOptionValue(variant, OptionIDs.primarysize);
  const selectSize = string(keys.pdp.selectSize);
  const label = string(keys.accessibilityLabels.productSizePicker);
  const items = offers.map(({ size }) => ({ label: size.name, value: size.value }));
  const handleChangePrimarySizeOptionsPicker = (value?: string) => {
    // Applying the current size again must stop here: both entries below would share one id, and
    // the later 0 would wipe the quantity.
    if (value === chosenSize) return;
    // Android's placeholder item matches no offer, so picking it leaves `next` undefined and only
    // drops the old variant.
    const next = offers.find(({ size }) => size.value === value)?.variant;
    // One call swaps the variants, so the piece never holds two. Going from a variant `a` to `b`
    // sends `{ a: undefined, b: 0 }`: `a` leaves the list and `b` enters without a quantity.
    setQuantities({ ...(variant && { [variant.id]: undefined }), ...(next && { [next.id]: 0 }) });
  };

  const openWheel = () => {
    // Starts afresh at each opening, so an abandoned spin doesn't come back. With no choice yet
    // the draft is the first size, which lets the shopper apply it without moving the wheel.
    setSpunSize(chosenSize ?? items[0]?.value);
    setWheelOpen(true);
  };

  // Lies unseen over the area that it serves. Android's picker opens its own dialog.
  const picker = isIos ? (
    <Pressable
      role="button"
      aria-label={label}
      accessibilityHint={piece}
      accessibilityValue={{ text: chosenSize ?? selectSize }}
      onPress={openWheel}
      style={StyleSheet.absoluteFill}
    />
  ) : (
    <Picker
      // It takes no hint.
      label={`${label}, ${piece}`}
      items={[{ label: selectSize, value: selectSize }, ...items]}
      selectedValue={chosenSize ?? selectSize}
      onValueChange={handleChangePrimarySizeOptionsPicker}
      style={overField}
    />
  );

  // Until a size is chosen the picker covers this half as well as the left one. Afterwards this
  // half belongs to the waitlist button or the stepper, and the left half still opens the picker.
  const renderControl = () => {
    if (!hasSizes) return <Unavailable />;
    if (!variant) {
      return (
        <>
          <Text style={sizeRowStyles.status}>{selectSize}</Text>
          {picker}
        </>
      );
    }
    if (!variant.available) return <Waitlist accessibilityHint={piece} />;
    return (
      <PDPSizeSwatchesQuantityStepper
        accessibilityHint={piece}
        productVariant={variant}
        setQuantities={setQuantities}
      />
    );
  };

  // The right half gets the error border while an available variant has no quantity, so it shows
  // as soon as such a size is picked.
  return (
    <View role="group" aria-label={piece} style={[sizeRowStyles.row, styles.row]}>
      <View style={[sizeRowStyles.left, !hasSizes && styles.withoutSizes]}>
        <Text style={[sizeRowStyles.name, styles.piece]}>{piece}</Text>
        <Text style={sizeRowStyles.detail}>
          {chosenSize ?? selectSize}
          {variant?.price && ` - ${getStringPrice(variant.price)}`}
        </Text>
        <Image source={assetsImages.arrowDropdown} resizeMode="contain" style={styles.arrow} />
        {hasSizes && picker}
      </View>
      <View style={[sizeRowStyles.right, variant?.available && !variant.quantity && styles.awaitsQuantity]}>
        {renderControl()}
      </View>
      <WheelSheet
        isVisible={isWheelOpen}
        label={label}
        items={items}
        selectedValue={spunSize}
        onValueChange={setSpunSize}
        onApply={() => handleChangePrimarySizeOptionsPicker(spunSize)}
        onClose={() => setWheelOpen(false)}
      />
    </View>
  );
}

/**
 * A row is at least 55 high, and higher where `heightPercentage(6.5)` gives more.
 */
const styles = StyleSheet.create({
  row: { minHeight: Math.max(55, heightPercentage(6.5)) },
  withoutSizes: { opacity: 0.5 },
  piece: { fontSize: textSize.fine, letterSpacing: 0.5, textTransform: 'uppercase' },
  arrow: { position: 'absolute', right: 15, width: 12, height: 10 },
  awaitsQuantity: { borderWidth: 1, borderColor: palette.bordersError },
});
