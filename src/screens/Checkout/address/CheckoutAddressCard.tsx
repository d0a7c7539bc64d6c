/*
 * Draws an address as a card, either as a plain view or, given a change handler, as a radio
 * button. Both forms share the same content, and absent parts of the address leave no gaps in it.
 */
import { compact } from 'es-toolkit/array/compact';
import { memo, type ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { checkoutStyles } from '@/screens/Checkout/checkoutStyles';
import type { CheckoutAddressValues } from '@/screens/Checkout/types';

interface CheckoutAddressCardProps {
  address: CheckoutAddressValues;
  isChosen?: boolean;
  /** Without it the card only shows the address. */
  handleChangeSelectedAddress?: (address: CheckoutAddressValues) => void;
  /**
   * Drawn under the address, but not part of the radio form's spoken label.
   */
  children?: ReactNode;
}

/**
 * `memo` helps only while the props keep their identity, as the address list's state setter does.
 */
export const CheckoutAddressCard = memo(function CheckoutAddressCard({
  address,
  isChosen = false,
  handleChangeSelectedAddress,
  children,
}: CheckoutAddressCardProps) {
  const { firstName, lastName, address1, address2, city, stateCode, postalCode } = address;
  const name = compact([firstName, lastName]).join(' ');
  // Boston, MA and 02108 give "Boston, MA 02108"; without a city the comma goes too. If all three
  // are missing, the joined text is empty and the outer `compact` drops the line.
  const lines = compact([address1, address2, compact([city && `${city},`, stateCode, postalCode]).join(' ')]);
  const content = (
    <>
      <Text style={checkoutStyles.strong}>{name}</Text>
      <Text style={checkoutStyles.text}>{lines.join('\n')}</Text>
      {children}
    </>
  );

  if (!handleChangeSelectedAddress) return <View style={checkoutStyles.card}>{content}</View>;

  return (
    <Pressable
      role="radio"
      // A label hides the texts under it, so it has to tell the cards apart by itself.
      aria-label={[string(keys.accessibilityLabels.shippingAddressCard), name, ...lines].join(', ')}
      aria-checked={isChosen}
      style={[checkoutStyles.card, isChosen && checkoutStyles.chosenCard]}
      onPress={() => handleChangeSelectedAddress(address)}
    >
      {content}
    </Pressable>
  );
});
