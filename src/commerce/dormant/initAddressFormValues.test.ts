/*
 * Covers a form with no address, one for a customer who already has a default address, and one
 * with a saved address, whose own preferred value wins over the rule for first addresses.
 */
import { initAddressFormValues } from './initAddressFormValues';

it('starts the form with the saved address, or with a first one that becomes the default', () => {
  expect(initAddressFormValues()).toMatchObject({ title: '', city: '', countryCode: 'US', preferred: true });
  expect(initAddressFormValues(undefined, 'Home').preferred).toBe(false);
  expect(initAddressFormValues({ id: 'Work', city: 'Albany', preferred: false })).toMatchObject({
    oldId: 'Work',
    title: 'Work',
    city: 'Albany',
    preferred: false,
  });
});
