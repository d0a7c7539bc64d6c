import { useState } from 'react';
import { initAddressFormValues } from '@/commerce/address/addressForm';
import type { AddressFormValues } from '@/commerce/address/types';
import { isMissing } from '@/commerce/client/errors';
import { useUnlessClosed } from '@/features/account/forms/useUnlessClosed';
import { useAddressForm } from '@/features/address/useAddressForm';
import { defineSchema } from '@/foundation/validation/fieldRules';
import { regexSchemaPresets } from '@/foundation/validation/regexSchemaPresets';
import { recordFailure } from '@/platform/failures/recordFailure';
import { fetchSavedAddresses, saveCustomerAddress, updateAccountAddress } from '@/state/account/addresses';
import { useAppStore } from '@/state/hooks';
import { getAccountAddresses, getCustomerId, getDefaultAddress } from '@/state/selectors/account';

const presets = regexSchemaPresets();

const validationSchema = defineSchema({
  title: presets.addressTitle,
  firstName: presets.firstName,
  lastName: presets.lastName,
  address1: presets.address1,
  address2: presets.address2,
  city: presets.city,
  stateCode: presets.stateCode,
  postalCode: presets.addressZipCode,
  phone: presets.phone,
});

/** The form that changes the saved address with that id, or else adds one. */
export function useDeliveryAddress(addressId: string | undefined, onSaved: () => void) {
  const { dispatch, getState } = useAppStore();
  const [address] = useState(() => getAccountAddresses(getState())?.find(({ id }) => id && id === addressId));
  const [initialValues] = useState(() => initAddressFormValues(address, getDefaultAddress(getState())?.id));
  const [hasFailed, setFailed] = useState(false);
  const finish = useUnlessClosed(onSaved);

  async function add(values: AddressFormValues) {
    // Only the book can tell whether the address becomes the default.
    if (!getAccountAddresses(getState())) await fetchSavedAddresses(dispatch);
    const preferred = !getDefaultAddress(getState());
    await saveCustomerAddress(dispatch, { ...values, preferred }, getAccountAddresses(getState()));
  }

  async function send(values: AddressFormValues) {
    if (!address?.id) return add(values);
    await updateAccountAddress(dispatch, values, getCustomerId(getState()) ?? '').catch((error) => {
      // Deleted on another device meanwhile.
      if (isMissing(error)) return add(values);
      throw error;
    });
  }

  const form = useAddressForm({
    initialValues,
    validationSchema,
    async onSubmit(values) {
      setFailed(false);
      try {
        await send(values);
        finish();
      } catch (error) {
        recordFailure(error);
        setFailed(true);
      }
    },
  });

  return { address, form, hasFailed };
}
