/*
 * Draws the opt-in for delivery text messages beside a tooltip that explains them. It is fully
 * controlled: the caller holds the value, and a press only asks for a change.
 */
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { keys, string } from '@/foundation/i18n/i18n';
import { CheckoutSddNddDeliveryTooltip } from './CheckoutSddNddDeliveryTooltip';
import { dayType } from './deliveryRules';

interface Props {
  /**
   * Chooses the day word in the label through `dayType`. The accessibility label and the tooltip
   * are the same for both kinds.
   */
  isNDD: boolean;
  receiveMessages: boolean;
  /**
   * Declared without a parameter, so the owner works out the next value from the one it holds.
   */
  setReceiveMessages: () => void;
}

export function SddReceiveMessageCheckbox({ isNDD, receiveMessages, setReceiveMessages }: Props) {
  return (
    <View style={styles.row}>
      <Checkbox
        label={string(keys.sddNdd.receiveTextMessage, { type: dayType(isNDD) })}
        accessibilityLabel={string(keys.accessibilityLabels.receiveTextMessage)}
        checked={receiveMessages}
        onPress={setReceiveMessages}
      />
      <CheckoutSddNddDeliveryTooltip
        label={string(keys.accessibilityLabels.receiveTextMessageTooltip)}
        customTitle={string(keys.sddNdd.textMessageUpdates)}
        customSubtitle={string(keys.sddNdd.tooltip.textMessageUpdates)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
