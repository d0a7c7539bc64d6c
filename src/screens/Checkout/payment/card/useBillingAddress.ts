import { mapValues } from 'es-toolkit/object/mapValues';
import { omit } from 'es-toolkit/object/omit';
import { useState } from 'react';
import { normalizeAddressFormValues } from '@/commerce/address/addressForm';
import type { AddressRequest, NormalizedAddress } from '@/commerce/records/address';
import { fieldSettings, generateFormSchema } from '@/features/address/shippingAddressFields';
import { useAddressForm } from '@/features/address/useAddressForm';
import type { BillingFormValues } from '@/features/payment/types';
import { checkForm } from '@/foundation/forms/checkForm';
import { doNothing } from '@/foundation/utils/noop';

/** Nobody saves this address, or writes to it. */
const NOT_ASKED = ['title', 'email'] as const;

export const billingFields = omit(fieldSettings, NOT_ASKED);
const initialValues: BillingFormValues = mapValues(billingFields, () => '');
const validationSchema = generateFormSchema(true, false).omit([...NOT_ASKED]);

/** The choice between billing the shipping address, where there is one, and billing one that is typed in. */
export function useBillingAddress(shippingAddress: NormalizedAddress | undefined) {
  const form = useAddressForm({ initialValues, validationSchema, onSubmit: doNothing });
  const [isSwitchedOn, setUseShippingAsBillingAddress] = useState(true);
  const sameAddress = isSwitchedOn ? shippingAddress : undefined;

  return {
    form,
    shippingAddress,
    useShippingAsBillingAddress: sameAddress !== undefined,
    setUseShippingAsBillingAddress,

    /** Without an address to bill, the form has marked what it lacks. */
    async readBilling(): Promise<AddressRequest | undefined> {
      if (sameAddress) return sameAddress;
      return (await checkForm(form)) ? normalizeAddressFormValues(form.values) : undefined;
    },
  };
}
