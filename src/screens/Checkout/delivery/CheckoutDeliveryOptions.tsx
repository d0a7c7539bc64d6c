/*
 * Lists the shipping methods as radio rows under the pictures of the shipped lines. The selection
 * lives with the caller: a press hands the option up, and the row shows as chosen once it comes
 * back as the selected one. A chosen same-day or next-day method opens extras beneath its row,
 * which are either the notice about the amount limit or the eligibility note with the checkbox for
 * messages.
 */
import { compact } from 'es-toolkit/array/compact';
import { Fragment } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { CartItem } from '@/commerce/records/cart';
import type { ShippingDelivery } from '@/commerce/records/shipment';
import { ErrorLine } from '@/components/FormTextInput/ErrorLine';
import { keys, string } from '@/foundation/i18n/i18n';
import type { Currency } from '@/foundation/money/types';
import { checkoutStyles } from '@/screens/Checkout/checkoutStyles';
import { CheckoutCartItemsPreview } from './CheckoutCartItemsPreview';
import {
  exceedsSameDayLimit,
  getPriceText,
  getShippedLines,
  isNextDay,
  isSameDayKind,
} from './deliveryRules';
import { EligibilityNote } from './EligibilityNote';
import { OptionDetails } from './OptionDetails';
import { SddEligibleError } from './SddEligibleError';
import { SddReceiveMessageCheckbox } from './SddReceiveMessageCheckbox';

/**
 * A row keeps no state, so the details and the button beneath them cannot disagree about what is
 * chosen.
 */
interface OptionRowProps {
  option: ShippingDelivery;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * The button lies under the details and not around them, because they hold a button of their own. VoiceOver presses the
 * view that lies on top in the middle, unless the button answers by itself.
 */
function OptionRow({ option, isSelected, onPress }: OptionRowProps) {
  // The button speaks for the whole row, so its label joins name, price and arrival. `compact`
  // drops what is empty: without an arrival the label ends after the price, with no stray comma.
  const name = string(keys.accessibilityLabels.deliveryOption, { value: option.name });

  return (
    <View style={[checkoutStyles.card, isSelected && checkoutStyles.chosenCard]}>
      <Pressable
        role="radio"
        aria-label={compact([name, getPriceText(option), option.arrivedDate]).join(', ')}
        aria-checked={isSelected}
        style={StyleSheet.absoluteFill}
        onPress={onPress}
        onAccessibilityTap={onPress}
      />
      <OptionDetails option={option} isOverButton />
    </View>
  );
}

interface CheckoutDeliveryOptionsProps {
  deliveryOptions: ShippingDelivery[];
  /**
   * While this is undefined no row is marked, as no option's id equals it.
   */
  selectedDelivery?: ShippingDelivery;
  /** Chosen before, and offered no more. */
  lapsed?: ShippingDelivery;
  cartItems: CartItem[];
  cartTotal?: Currency;
  receiveMessages: boolean;
  /**
   * Takes no value: the caller flips the setting that it holds.
   */
  setReceiveMessages: () => void;
  handleSelectDelivery: (option: ShippingDelivery) => void;
}

/** The shipped lines and the methods to choose from. */
export function CheckoutDeliveryOptions({
  deliveryOptions,
  cartItems,
  ...props
}: CheckoutDeliveryOptionsProps) {
  // Over the limit the method cannot be used for this cart, so the notice takes the place of the
  // note and the checkbox and does not join them.
  const renderSameDayExtras = (option: ShippingDelivery) =>
    exceedsSameDayLimit(option, props.cartTotal) ? (
      <SddEligibleError sameDayAmountLimit={option.sameDayAmountLimit} />
    ) : (
      <>
        <EligibilityNote option={option} cartItems={cartItems} deliveryOptions={deliveryOptions} />
        <SddReceiveMessageCheckbox
          isNDD={isNextDay(option)}
          receiveMessages={props.receiveMessages}
          setReceiveMessages={props.setReceiveMessages}
        />
      </>
    );

  return (
    <View style={styles.block}>
      <Text style={checkoutStyles.heading}>{string(keys.checkout.shipMe)}</Text>
      <CheckoutCartItemsPreview cartItems={getShippedLines(cartItems)} />
      <ErrorLine
        message={props.lapsed ? string(keys.checkout.methodGone, { method: props.lapsed.name }) : ''}
        style={styles.lapsed}
      />
      {deliveryOptions.map((option) => {
        // Compared by id and not by object, so that the choice still matches after the options
        // have been loaded anew as other objects.
        const isSelected = option.id === props.selectedDelivery?.id;
        return (
          <Fragment key={option.id}>
            <OptionRow
              option={option}
              isSelected={isSelected}
              onPress={() => props.handleSelectDelivery(option)}
            />
            {isSelected && isSameDayKind(option) && renderSameDayExtras(option)}
          </Fragment>
        );
      })}
    </View>
  );
}

/**
 * The gap of the block already sets the line about the lapsed method apart, so its own bottom
 * margin is taken away.
 */
const styles = StyleSheet.create({
  block: { gap: 12 },
  lapsed: { marginBottom: 0 },
});
