import type { FormikProps } from 'formik';
import { useRef, useState } from 'react';
import { normalizeAddressFormValues } from '@/commerce/address/addressForm';
import { isSameAddress } from '@/commerce/address/isSameAddress';
import type { BillingFormValues } from '@/features/payment/types';
import { checkForm } from '@/foundation/forms/checkForm';
import type { BillingOptions } from '@/screens/Checkout/payment/types';
import { useAppStore } from '@/state/hooks';
import { getCart } from '@/state/selectors/cart';

/** A card block's choice between billing the shipping address and billing one that is typed in. */
export function useBillingAddress({
  shippingAddress,
  billingAddressIsRequired,
  saveBilling,
}: BillingOptions) {
  const store = useAppStore();
  const billingFormHandle = useRef<FormikProps<BillingFormValues>>(null);
  const [isSwitchedOn, setSwitchedOn] = useState(Boolean(shippingAddress));

  async function checkBilling(): Promise<boolean> {
    return !billingFormHandle.current || checkForm(billingFormHandle.current);
  }

  async function sendBilling(): Promise<boolean> {
    const form = billingFormHandle.current;
    if (form) return saveBilling(normalizeAddressFormValues(form.values));
    // The address step has billed the shipping address, but an earlier attempt may have replaced it.
    const billed = getCart(store.getState())?.billingAddress;
    return !shippingAddress || isSameAddress(shippingAddress, billed) || saveBilling(shippingAddress);
  }

  return {
    shippingAddress,
    billingAddressIsRequired,
    billingFormHandle,
    useShippingAsBillingAddress: isSwitchedOn && !billingAddressIsRequired,
    setUseShippingAsBillingAddress: setSwitchedOn,
    checkBilling,
    sendBilling,
  };
}
