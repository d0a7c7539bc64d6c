/*
 * Shows the address form with a checkbox and a footer button, and hands what was typed to the
 * `onSaveAddress` callback that comes in the route data. The button is drawn outside the form, so
 * it submits through the form's ref, and `save` is what the form gets as its submit handler. The
 * form starts from the draft, gets `keepDraft` as its leave handler, and the draft is dropped once
 * a save has gone through.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { ShippingAddressForm, type ShippingAddressFormHandle } from '@/features/address/ShippingAddressForm';
import { useAddressDraft } from '@/features/address/useAddressDraft';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import type { CheckoutAddAddressRouteData } from '@/foundation/destinations/checkout';
import { FormScrollView } from '@/foundation/forms/FormScrollView';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { useRouteData, useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import type { CheckoutAddressValues } from '@/screens/Checkout/types';

/** Where a member types an address that their address book lacks. It saves through the checkout below it. */
export function CheckoutAddAddress({ componentId }: ScreenProps) {
  const closeScreen = useCloseScreen();
  const { onSaveAddress, email } = useRouteData<CheckoutAddAddressRouteData>();
  const form = useRef<ShippingAddressFormHandle>(null);
  // The checkbox sits beside the form and not in it, so its state lives here and goes down as a
  // prop. It starts unchecked: nothing goes to the account unless the member asks.
  const [shouldSaveAddress, setShouldSaveAddress] = useState(false);
  const { draft, keepDraft, dropDraft } = useAddressDraft();

  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'add-shipping-address', 'cart');

  // The order of the steps matters. If `onSaveAddress` rejects, the function ends there, so the
  // draft is kept and the screen stays open with what was typed.
  const save = async (values: CheckoutAddressValues, saveToAccount: boolean) => {
    if (!onSaveAddress) throw new Error('The screen was not opened by a checkout');
    // The email is spread last, so the one from the route data replaces any that `values` might
    // hold.
    await onSaveAddress({ ...values, email }, saveToAccount, false);
    dropDraft();
    await closeScreen();
  };

  return (
    <ScreenWrapper
      componentId={componentId}
      scroll={false}
      screenTitle={string(keys.screenTitles.addNewAddress)}
    >
      <FormScrollView contentContainerStyle={styles.content}>
        <ShippingAddressForm
          ref={form}
          initialValues={draft}
          isCheckoutMode
          hideButtonCTA
          shouldSaveAddress={shouldSaveAddress}
          onSubmit={save}
          onLeave={keepDraft}
        />
        <Checkbox
          label={string(keys.checkout.saveAddress)}
          checked={shouldSaveAddress}
          style={styles.checkbox}
          onPress={() => setShouldSaveAddress(!shouldSaveAddress)}
        />
      </FormScrollView>
      <View style={styles.footer}>
        <CTAButton
          text={string(keys.checkout.saveContinue)}
          enableLoading
          handleOnPress={() => form.current?.submitForm()}
        />
      </View>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingTop: 20 },
  checkbox: { marginTop: -8, marginBottom: 14 },
  footer: {
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: palette.borderTertiary,
  },
});
