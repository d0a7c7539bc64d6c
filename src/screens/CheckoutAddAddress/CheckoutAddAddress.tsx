import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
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
import { recordFailure } from '@/platform/failures/recordFailure';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import type { CheckoutAddressValues } from '@/screens/Checkout/types';

/** Where a member types an address that their address book lacks. It saves through the checkout below it. */
export function CheckoutAddAddress({ componentId }: ScreenProps) {
  const closeScreen = useCloseScreen();
  const { onSaveAddress, email } = useRouteData<CheckoutAddAddressRouteData>();
  const form = useRef<ShippingAddressFormHandle>(null);
  const scrollView = useRef<ScrollView>(null);
  const [addressError, setAddressError] = useState('');
  const [shouldSaveAddress, setShouldSaveAddress] = useState(false);
  const { draft, keepDraft, dropDraft } = useAddressDraft();

  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'add-shipping-address', 'cart');

  const save = async (values: CheckoutAddressValues, saveToAccount: boolean) => {
    try {
      if (!onSaveAddress) throw new Error('The screen was not opened by a checkout');
      await onSaveAddress({ ...values, email }, saveToAccount, false);
      dropDraft();
      await closeScreen();
    } catch (error) {
      recordFailure(error);
      setAddressError(string(keys.errors.saveAddress));
      scrollView.current?.scrollToEnd();
    }
  };

  const submit = () => {
    setAddressError('');
    return form.current?.submitForm();
  };

  return (
    <ScreenWrapper
      componentId={componentId}
      scroll={false}
      screenTitle={string(keys.screenTitles.addNewAddress)}
    >
      <FormScrollView
        ref={scrollView}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <ShippingAddressForm
          ref={form}
          initialValues={draft}
          isCheckoutMode
          hideButtonCTA
          addressError={addressError}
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
        <CTAButton text={string(keys.checkout.saveContinue)} enableLoading handleOnPress={submit} />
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
