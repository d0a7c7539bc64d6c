import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { DeliveryAddress } from '@/screens/DeliveryAddress/DeliveryAddress';
import { newYorkAddress } from '@/testing/commerce';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { pressWhenShown } from '@/testing/interactions';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { AddressBook } from './AddressBook';

const BOOK = /GET .*\/addresses/;

async function open(page: ReactElement) {
  const store = createTestStore();
  await signInMember(store);
  return renderWithApp(page, { store });
}

test('an address book that could not be read is not empty, and comes with another try', async () => {
  sandbox().breakRequest(BOOK, { status: 500 });
  await open(<AddressBook componentId="book" />);

  await pressWhenShown('Try again');
  expect(await screen.findByText('Default Address')).toBeOnTheScreen();
});

test('an address that is added while the book cannot be read does not become the default', async () => {
  sandbox().breakRequest(BOOK, { status: 500 });
  await open(<DeliveryAddress componentId="address" />);
  const values = Object.entries({
    'First Name': newYorkAddress.firstName,
    'Last Name': newYorkAddress.lastName,
    'Address Line 1': newYorkAddress.address1,
    City: newYorkAddress.city,
    'State Abbreviation': newYorkAddress.stateCode,
    'ZIP Code': newYorkAddress.postalCode,
    'Phone Number': newYorkAddress.phone,
  });
  for (const [label, text] of values)
    await act(async () => fireEvent.changeText(screen.getByLabelText(new RegExp(label)), text));

  await pressWhenShown('Save Address');
  expect(await screen.findByText(/Could not save address/)).toBeOnTheScreen();
  await pressWhenShown('Save Address');

  const member = () => sandbox().shop.members.get(shopSamples.member.id);
  await waitFor(() => expect(member()?.addresses.at(-1)?.address.address1).toBe(newYorkAddress.address1));
  expect(member()?.preferredAddressId).toBe('Home');
});
