/*
 * Shows the form for a saved address, new or existing, and leaves the data and the saving to
 * `useDeliveryAddress`. The id from the route goes into that hook, and the form that comes back
 * feeds both the fields and the footer button, whose press submits it.
 */
import { useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { TextInputError } from '@/components/FormTextInput/TextInputError';
import { FormBody } from '@/features/account/forms/FormBody';
import { FormFooter } from '@/features/account/forms/FormFooter';
import { MembersOnly } from '@/features/account/MembersOnly';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import type { DeliveryAddressRouteData } from '@/foundation/destinations/account';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRouteData, useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { DeliveryAddressForm } from './DeliveryAddressForm';
import { useDeliveryAddress } from './useDeliveryAddress';

const texts = keys.formDeliveryAddressComponent;

export function DeliveryAddress({ componentId }: ScreenProps) {
  const { addressId } = useRouteData<DeliveryAddressRouteData>();
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'add-update-delivery-address', 'account');
  // `address` is undefined while a new one is added, and that alone picks the wording of the title
  // and the button.
  const { address, form, failure } = useDeliveryAddress(addressId);
  // The failure is drawn below the last field, where it could be out of view. Scrolling waits for
  // its `onLayout`, because before that the message has no height and the end of the content would
  // be measured without it.
  const scrollView = useRef<ScrollView>(null);

  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={string(address ? texts.editAddress : texts.addNewAddress)}
      scroll={false}
    >
      <MembersOnly>
        <FormBody ref={scrollView}>
          <DeliveryAddressForm form={form} />
          {!!failure && (
            <View onLayout={() => scrollView.current?.scrollToEnd()}>
              <TextInputError errorsMessage={failure} />
            </View>
          )}
        </FormBody>
        <FormFooter
          text={string(address ? texts.editAddress : texts.saveAddress)}
          enableLoading
          handleOnPress={form.submitForm}
        />
      </MembersOnly>
    </ScreenWrapper>
  );
}
