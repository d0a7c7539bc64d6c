/*
 * Finds the saved address, derives the form's starting values from it, and saves what the member
 * submits. With no address found the whole record is added; otherwise just the changes are sent. A
 * save that succeeds closes the screen, while one that fails is recorded and explained in
 * `failure`.
 */
import { pick } from 'es-toolkit/object/pick';
import { useState } from 'react';
import { startValues } from '@/commerce/address/addressForm';
import { isMissing } from '@/commerce/client/errors';
import { useRecordForm } from '@/features/address/useRecordForm';
import { COUNTRY_CODE } from '@/foundation/constants/regions';
import { explainFailure } from '@/foundation/errors/explainFailure';
import { useFormError } from '@/foundation/forms/useFormError';
import { keys, string } from '@/foundation/i18n/i18n';
import { defineSchema } from '@/foundation/validation/fieldRules';
import { regexSchemaPresets } from '@/foundation/validation/regexSchemaPresets';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { saveCustomerAddress, updateAccountAddress } from '@/state/account/addresses';
import { correctOrder } from '@/state/cart/correctOrder';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getAccountAddresses, getCustomerId } from '@/state/selectors/account';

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

/** The fields that change as one: half of one place and half of another is nowhere. */
const PLACE = ['address1', 'address2', 'city', 'stateCode', 'postalCode'] as const;

/** The form that changes the saved address with that id, or else adds one. */
export function useDeliveryAddress(addressId: string | undefined) {
  const { dispatch, getState } = useAppStore();
  // Without the `id &&` test, a record that lacks an id would match an undefined `addressId`, and
  // adding would turn into editing.
  const saved = useAppSelector((state) =>
    getAccountAddresses(state)?.find(({ id }) => id && id === addressId),
  );
  const [opened] = useState(saved);
  // One that is deleted on another device meanwhile is saved anew.
  const address = saved ?? opened;
  // An address is known by its title, so the saved id fills the title field.
  const record = {
    ...startValues(address),
    countryCode: address?.countryCode ?? COUNTRY_CODE,
    title: address?.id ?? '',
  };
  const closeScreen = useCloseScreen();

  async function send(typed: Partial<typeof record>, values: typeof record) {
    const add = () => saveCustomerAddress(dispatch, values);
    if (!address) return add();
    // A typed city alone sends all five fields of the place, while a typed phone alone sends none
    // of them. The test is for undefined, so a second address line that was emptied to '' still
    // counts as typed.
    const place = PLACE.some((field) => typed[field] !== undefined) ? pick(values, PLACE) : {};
    // `oldId` tells which address is meant even when the title was changed: renaming 'Home' to
    // 'Work' sends 'Work' as the title and 'Home' as `oldId`.
    const changes = { ...typed, ...place, oldId: address.id };
    await updateAccountAddress(dispatch, changes, getCustomerId(getState()) ?? '').catch(async (error) => {
      // Just a missing address is made good by adding it, from the full values since the changes
      // alone would leave gaps. Other errors go on to the submit handler below.
      if (!isMissing(error)) throw error;
      await add();
      // The order that has begun may still go where the lost one said.
      void correctOrder(dispatch, { addresses: [{ before: address, after: values }] });
    });
  }

  const form = useRecordForm(record, validationSchema, async (typed, values) => {
    // Takes away the message of an earlier attempt before the new one starts.
    tellFailure('', typed);
    try {
      await send(typed, values);
      await closeScreen();
    } catch (error) {
      recordFailure(error);
      tellFailure(explainFailure(error, string(keys.errors.saveAddress)), typed);
    }
  });
  // This needs `form.typed`, so it follows the form. The submit handler above can still use
  // `tellFailure`, as it runs after this line has set it.
  const [failure, tellFailure] = useFormError(form.typed);

  return { address, form, failure };
}

export type AddressForm = ReturnType<typeof useDeliveryAddress>['form'];
