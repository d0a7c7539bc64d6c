/*
 * Checks the address book, the address form and the list of saved cards against a sandbox shop.
 * The tests change or break the shop's records behind the app's back, so that the app works with a
 * copy that is old or missing. They then look at the shop's own records, and not just at the
 * screen, to see that nothing of the member's was overwritten or chosen by mistake.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { AccessibilityInfo } from 'react-native';
import { DataContext } from '@/framework/navigator/routeContexts';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { AccountPayments } from '@/screens/AccountPayments/AccountPayments';
import { DeliveryAddress } from '@/screens/DeliveryAddress/DeliveryAddress';
import { fetchSavedAddresses } from '@/state/account/addresses';
import { newYorkAddress } from '@/testing/commerce';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { pressWhenShown } from '@/testing/interactions';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { AddressBook } from './AddressBook';

/**
 * Matches reading alone, so saving an address is not broken by it.
 */
const BOOK = /GET .*\/addresses/;

/**
 * Signs the member in before drawing, so the page finds a signed-in store from the start.
 */
async function open(page: ReactElement) {
  const store = createTestStore();
  await signInMember(store);
  return renderWithApp(page, { store });
}

test('an address book that could not be read is not empty, and comes with another try', async () => {
  // Set up before the page is opened, so that its first read of the book already fails.
  sandbox().breakRequest(BOOK, { status: 500 });
  await open(<AddressBook componentId="book" />);

  await pressWhenShown('Try again');
  expect(await screen.findByText('Default Address')).toBeOnTheScreen();
});

test('an address that is added while the book cannot be read does not become the default', async () => {
  sandbox().breakRequest(BOOK, { status: 500 });
  await open(<DeliveryAddress componentId="address" />);
  // The keys are parts of the field labels. They become regular expressions below, so a label may
  // hold more than the name.
  const values = Object.entries({
    'First Name': newYorkAddress.firstName,
    'Last Name': newYorkAddress.lastName,
    'Address Line 1': newYorkAddress.address1,
    City: newYorkAddress.city,
    'State Abbreviation': newYorkAddress.stateCode,
    'ZIP Code': newYorkAddress.postalCode,
    'Phone Number': newYorkAddress.phone,
  });
  // One field at a time, each in its own `act`, so that the form has taken in one value before the
  // next arrives.
  for (const [label, text] of values)
    await act(async () => fireEvent.changeText(screen.getByLabelText(new RegExp(label)), text));

  await pressWhenShown('Save Address');
  // The first try has to fail. An app that took the unread book for an empty one would save the
  // address as the member's first, and so as the default.
  expect(await screen.findByText(/Could not save address/)).toBeOnTheScreen();
  await pressWhenShown('Save Address');

  const member = () => sandbox().shop.members.get(shopSamples.member.id);
  await waitFor(() => expect(member()?.addresses.at(-1)?.address.address1).toBe(newYorkAddress.address1));
  // The new address is the last in the list, while the default is still the one the member had
  // before.
  expect(member()?.preferredAddressId).toBe('Home');
});

test('an address that is edited on an old copy of the book shows and keeps what the website has made of the rest', async () => {
  const store = createTestStore();
  await signInMember(store);
  // Fills the store before the form is drawn, which gives the form the copy that later grows old.
  await fetchSavedAddresses(store.dispatch);
  const studio = sandbox().shop.members.get(shopSamples.member.id)?.addresses[1];
  const typePhone = () =>
    act(async () => fireEvent.changeText(screen.getByLabelText(/Phone Number/), '8025550177'));
  const { boston, newYork } = shopSamples.addresses;
  renderWithApp(
    <DataContext value={{ addressId: 'Studio' }}>
      <DeliveryAddress componentId="address" />
    </DataContext>,
    { store },
  );
  // Lets work that is still pending after the first drawing finish before anything is typed.
  await act(async () => undefined);
  await typePhone();

  // The website replaces the whole address and the app reads it again. The city was not touched in
  // the form, so it follows to Boston, while the typed phone number stays.
  Object.assign(studio ?? {}, { address: boston });
  await act(() => fetchSavedAddresses(store.dispatch));
  expect(screen.getByLabelText(/City/)).toHaveProp('value', boston.city);
  expect(screen.getByLabelText(/Phone Number/)).toHaveProp('value', '8025550177');

  // Replaced once more, now without a fetch, so the form still shows Boston when the button is
  // pressed. The result must be New York with the typed phone number, which shows that the other
  // fields were not sent from the old copy.
  Object.assign(studio ?? {}, { address: newYork });
  await pressWhenShown('Update Address');
  await waitFor(() => expect(studio?.address).toEqual({ ...newYork, phone: '8025550177' }));
});

test('an address that the website has deleted meanwhile is saved anew, and the order that went there follows', async () => {
  const { shop } = sandbox();
  const { member, addresses } = shopSamples;
  // The basket has to exist before it can be given a shipping address, so an item goes in first.
  shop.putInBasket(member.id, samples.polo.variantId);
  Object.assign(shop.baskets.get(shop.readBasket(member.id)?.id ?? '') ?? {}, {
    shippingAddress: addresses.portland,
  });
  const store = createTestStore();
  await signInMember(store);
  await fetchSavedAddresses(store.dispatch);
  renderWithApp(
    <DataContext value={{ addressId: 'Studio' }}>
      <DeliveryAddress componentId="address" />
    </DataContext>,
    { store },
  );
  await act(async () => fireEvent.changeText(screen.getByLabelText(/Phone Number/), '8025550177'));
  const saved = shop.members.get(member.id)?.addresses;
  // Removes the second address, Studio, in place. `saved` is still the shop's own list, so the
  // check at the end sees what the app adds to it.
  saved?.splice(1, 1);
  await pressWhenShown('Update Address');

  const expected = { ...addresses.portland, phone: '8025550177' };
  await waitFor(() => expect(shop.readBasket(member.id)?.shippingAddress).toMatchObject(expected));
  // The address returns at the end of the list, as it was added and not updated, but under its old
  // id.
  expect(saved?.at(-1)).toMatchObject({ id: 'Studio', address: expected });
});

test('a default address that another device has replaced is deleted without choosing a third', async () => {
  await open(<AddressBook componentId="book" />);
  await screen.findByText('Default Address');
  const member = sandbox().shop.members.get(shopSamples.member.id);
  // Changed after the page has drawn the book, so the app still takes Home for the default when it
  // is deleted.
  Object.assign(member ?? {}, { preferredAddressId: 'Mom' });

  await pressWhenShown('Delete, Home');
  await pressWhenShown('Delete Address');
  // Mom was made the default elsewhere and has to stay so. Going by the old copy, the app would
  // think the default was gone and choose another one.
  await waitFor(() => expect(member?.addresses.map(({ id }) => id)).toEqual(['Studio', 'Mom']));
  expect(member?.preferredAddressId).toBe('Mom');
});

// Both pages go through the same steps, so a row holds what differs: the page, the item to choose,
// the button that confirms it, the title announced, the item to delete and the button that
// confirms that.
test.each([
  [
    'the address book',
    AddressBook,
    'Studio',
    'Make Default Address',
    'Default Address',
    'Mom',
    'Delete Address',
  ],
  [
    'the list of saved cards',
    AccountPayments,
    'Master Ending in 4444',
    'Make Default Card',
    'Default Payment',
    'Amex Ending in 8431',
    'Delete credit card',
  ],
])(
  '%s says what has become the default, and what has gone',
  async (_name, Page, chosen, choose, title, gone, remove) => {
    // The spy may still hold calls from the row before, so they are cleared first.
    const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
    await open(<Page componentId="saved" />);
    await pressWhenShown(`Make default, ${chosen}`);
    await pressWhenShown(choose);
    // Waiting for this announcement before deleting keeps the two changes apart, since the check
    // looks at the last call alone.
    await waitFor(() => expect(say).toHaveBeenLastCalledWith(`${title}: ${chosen}`, { queue: true }));

    await pressWhenShown(`Delete, ${gone}`);
    await pressWhenShown(remove);
    await waitFor(() => expect(say).toHaveBeenLastCalledWith(`Removed - ${gone}`, { queue: true }));
  },
);
