/*
 * Lets the shopper choose reduced packaging for the home delivery, with a link to the details. A
 * press sends the opposite of the current choice to the basket through updateShipment, and the
 * tick follows when the store has the new value. Until then the box is disabled and veiled.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { ecoPackagingSelectedAnalyticsEvent } from '@/analytics/events/bag';
import { DeliveryOption } from '@/commerce/records/store';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { BusyVeil } from '@/components/Loading/BusyVeil';
import { InlineLink } from '@/components/TextLink/InlineLink';
import { useRunning } from '@/foundation/hooks/useRunning';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { updateShipment } from '@/state/cart/shipping';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import { getEcoFriendlyShipmentStatus } from '@/state/selectors/cart';

interface ReducingPackagingProps {
  containerStyles?: StyleProp<ViewStyle>;
  /**
   * The details are not opened here, so whoever draws this row has to show them.
   */
  onClickDetails: () => void;
}

/** The checkbox shows what the basket holds, not the press. */
export function ReducingPackaging({ containerStyles, onClickDetails }: ReducingPackagingProps) {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector(getCustomerId);
  // A basket without a choice counts as unticked.
  const isChecked = Boolean(useAppSelector(getEcoFriendlyShipmentStatus));
  // Covers the whole of choose, so a second press cannot send another choice while the first is
  // under way.
  const [isBusy, run] = useRunning();

  // From an unticked box this gets true. If the update throws, the event below is not sent.
  async function choose(isReduced: boolean) {
    // The figures come from the answer to the update, so they describe the basket after the
    // change.
    const { id, total, itemCount } = await updateShipment(
      dispatch,
      { id: DeliveryOption.Home },
      { c_ecoFriendlyShipment: isReduced },
    );
    // Only ticking is reported, not unticking, and only for a basket with an id. The event is not
    // awaited, so it does not keep the box busy.
    if (isReduced && id)
      void ecoPackagingSelectedAnalyticsEvent(id, total?.value.toString(), itemCount, customerId);
  }

  return (
    <View style={[styles.row, containerStyles]}>
      <View>
        <Checkbox
          accessibilityLabel={string(keys.accessibilityLabels.reducedPackaging)}
          checked={isChecked}
          disabled={isBusy}
          style={styles.checkbox}
          onPress={() => run(() => choose(!isChecked))}
        />
        {isBusy && <BusyVeil style={styles.veil} />}
      </View>
      <Text style={styles.text}>
        {`${string(keys.cart.reducingPackaging)}  `}
        <InlineLink
          role="button"
          aria-label={string(keys.accessibilityLabels.reducedPackagingTooltip)}
          onPress={onClickDetails}
        >
          {string(keys.cart.details)}
        </InlineLink>
      </Text>
    </View>
  );
}

/**
 * The text takes the width that the checkbox leaves, so a long translation wraps within the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 8,
    paddingRight: 20,
    paddingVertical: 18,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: palette.separatorPrimary,
  },
  checkbox: { width: 44, justifyContent: 'center' },
  veil: { inset: 7, backgroundColor: 'rgba(255, 255, 255, 0.85)' },
  text: fontStyle('small', { flex: 1, fontSize: textSize.body, lineHeight: 18 }),
});
