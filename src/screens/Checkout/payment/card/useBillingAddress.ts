import type { FormikProps } from 'formik';
import { useRef, useState } from 'react';
import { normalizeAddressFormValues } from '@/commerce/address/addressForm';
import type { AddressRequest } from '@/commerce/records/address';
import type { BillingFormValues } from '@/features/payment/types';
import { checkForm } from '@/foundation/forms/checkForm';
import type { BillingOptions } from '@/screens/Checkout/payment/types';

/** A card block's choice between billing the shipping address and billing one that is typed in. */
export function useBillingAddress({ shippingAddress, billingAddressIsRequired }: BillingOptions) {
  const billingFormHandle = useRef<FormikProps<BillingFormValues>>(null);
  const [isSwitchedOn, setSwitchedOn] = useState(Boolean(shippingAddress));

  async function readBilling(): Promise<AddressRequest | undefined> {
    const form = billingFormHandle.current;
    if (!form) return shippingAddress;
    return (await checkForm(form)) ? normalizeAddressFormValues(form.values) : undefined;
  }

  return {
    shippingAddress,
    billingAddressIsRequired,
    billingFormHandle,
    useShippingAsBillingAddress: isSwitchedOn && !billingAddressIsRequired,
    setUseShippingAsBillingAddress: setSwitchedOn,
    readBilling,
  };
}
