import { Pressable, StyleSheet, View } from 'react-native';
import { OrderDeliveryMethod } from '@/features/orders/deliveryMethods';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { palette } from '@/foundation/theme/palette';

const TITLES = {
  [OrderDeliveryMethod.SHIP]: keys.order.shipping,
  [OrderDeliveryMethod.BOPIS]: keys.order.pickUp,
  [OrderDeliveryMethod.WG]: keys.order.whiteGloveDelivery,
  [OrderDeliveryMethod.SDD]: keys.order.sameDayDelivery,
  [OrderDeliveryMethod.NDD]: keys.order.nextDayDelivery,
};

interface ChipProps {
  text: string;
  selected: boolean;
  disabled: boolean;
  onPress: () => void;
}

const Chip = ({ text, selected, disabled, onPress }: ChipProps) => (
  <Pressable
    role="radio"
    aria-checked={selected}
    disabled={disabled}
    onPress={onPress}
    style={[styles.chip, selected && styles.selectedChip]}
  >
    <BrandText style={[styles.label, selected && styles.selectedLabel]}>{text}</BrandText>
  </Pressable>
);

interface OrderDeliveryTabsProps {
  deliveries: OrderDeliveryMethod[];
  selectedDelivery: OrderDeliveryMethod | undefined;
  handleSelectDeliveryMethod: (method: OrderDeliveryMethod) => void;
}

/** An order that is only shipped needs none. */
export function OrderDeliveryTabs({
  deliveries,
  selectedDelivery,
  handleSelectDeliveryMethod,
}: OrderDeliveryTabsProps) {
  if (deliveries.every((method) => method === OrderDeliveryMethod.SHIP)) return null;

  return (
    <View role="radiogroup" style={styles.row}>
      {deliveries.map((method) => (
        <Chip
          key={method}
          text={string(TITLES[method])}
          selected={method === selectedDelivery}
          disabled={deliveries.length === 1}
          onPress={() => handleSelectDeliveryMethod(method)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 3 },
  chip: {
    height: 32,
    minWidth: 75,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: palette.systemBackgroundSecondary,
  },
  selectedChip: { backgroundColor: palette.textPrimary },
  label: { fontSize: 10, letterSpacing: 0.5 },
  selectedLabel: { color: palette.textButtonLabelPrimary },
});
