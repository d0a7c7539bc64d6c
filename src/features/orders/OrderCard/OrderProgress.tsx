/*
 * Draws a thin bar filled to a percentage of the order's progress, with three step names beneath
 * it. The delivery method picks both the step names and the function that turns the status into a
 * percentage. Screen readers get the bar as one element, with the percentage as its value and the
 * status as its text.
 */
import { identity } from 'es-toolkit/function/identity';
import { StyleSheet, View } from 'react-native';
import { OrderDeliveryMethod } from '@/features/orders/deliveryMethods';
import { getBopisProgressPercent, getOrderProgressPercent } from '@/features/orders/orderProgress';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { LimitedText } from '@/platform/text/LimitedText';
import { maxGrowth } from '@/platform/text/maxGrowth';

const { order } = keys;

/**
 * Same-day, next-day, shipped and unknown methods share the last set of steps. The results are
 * translation keys, distinct within each set, so they also serve as React keys.
 */
function stepsOf(method?: OrderDeliveryMethod) {
  if (method === OrderDeliveryMethod.BOPIS) return [order.submitted, order.readyForPickup, order.pickedUp];
  if (method === OrderDeliveryMethod.WG) return [order.submitted, order.outForDelivery, order.delivered];
  return [order.submitted, order.inProgress, order.shipped];
}

interface Props {
  status: string;
  method?: OrderDeliveryMethod;
  /** The colour of the bar and its steps, over a picture. */
  color?: string;
  /**
   * Gets the translated step and returns the text to draw; by default the step is left as it is.
   */
  wording?: (step: string) => string;
}

export function OrderProgress({ status, method, color, wording = identity }: Props) {
  const isPickUp = method === OrderDeliveryMethod.BOPIS;
  // Only pick-up has its own scale. White-glove delivery has its own step names but is measured
  // like a shipped order.
  const percent = isPickUp ? getBopisProgressPercent(status) : getOrderProgressPercent(status);
  return (
    <View>
      <View
        accessible
        role="progressbar"
        aria-label={string(order.orderStatus)}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={percent}
        aria-valuetext={status}
        style={[styles.track, !!color && styles.faint]}
      >
        <View style={[styles.fill, { width: `${percent}%` }, !!color && { backgroundColor: color }]} />
      </View>
      <View style={styles.steps}>
        {stepsOf(method).map((step) => (
          <LimitedText
            key={step}
            maxFontSizeMultiplier={maxGrowth.bar}
            style={[styles.step, !!color && { color }]}
          >
            {wording(string(step))}
          </LimitedText>
        ))}
      </View>
    </View>
  );
}

/**
 * A given colour is applied after these styles and replaces the fill's own, while the track turns
 * faint so that the fill still stands out.
 */
const styles = StyleSheet.create({
  track: { height: 3, backgroundColor: palette.separatorPrimary },
  faint: { backgroundColor: palette.faintTrack },
  fill: { height: 3, backgroundColor: palette.buttonPrimary },
  steps: { marginTop: 10, flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  step: fontStyle('small', { flexShrink: 1 }),
});
