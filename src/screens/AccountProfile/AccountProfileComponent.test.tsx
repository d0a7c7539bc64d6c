/*
 * Checks the profile form against a sandbox shop, whose member records the tests change directly,
 * as the website would. The main concern is how typed values and newer values from the backend
 * live together: a typed field stays, an untouched one follows the backend. The other tests cover
 * the read-only e-mail address, the initials and the birthday pickers.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { accountActions } from '@/state/account/accountActions';
import { fetchAccount } from '@/state/account/fetchAccount';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { fakeDevice } from '@/testing/device';
import { pressWhenShown } from '@/testing/interactions';
import { anAccount } from '@/testing/records';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { AccountProfileComponent } from './AccountProfileComponent';

test('a member who signs in with Google or Apple cannot change the e-mail address', async () => {
  // Has to be stored before the form is drawn, since the form reads it when it mounts. The field
  // can be edited until that read is over, hence the wait below.
  fakeDevice.storage.set(AsyncStorageKeys.SocialLoginUser, 'true');
  renderWithApp(<AccountProfileComponent onSaved={jest.fn()} />);

  await waitFor(() => expect(screen.getByLabelText('Email')).toHaveProp('readOnly', true));
});

test('what the member changes on the website meanwhile shows, and only what was typed here is saved over it', async () => {
  const store = createTestStore();
  await signInMember(store);
  const member = sandbox().shop.members.get(shopSamples.member.id);
  Object.assign(member?.profile ?? {}, {
    gender: 2,
    c_day: 9,
    c_month: 2,
    phone_mobile: '+1 (617) 555-0101',
  });
  renderWithApp(<AccountProfileComponent onSaved={jest.fn()} />, { store });
  fireEvent.changeText(screen.getByLabelText('First Name'), 'Maja');

  // Last name and e-mail change behind the form's back while "Maja" is typed but not saved. After
  // the fetch both untouched fields show the new values and the first name keeps what was typed.
  Object.assign(member ?? {}, { lastName: 'Berg', email: 'maya@example.com' });
  await act(() => fetchAccount(store.dispatch));
  expect(screen.getByText('M B')).toBeOnTheScreen();
  expect(screen.getByLabelText('First Name')).toHaveProp('value', 'Maja');
  expect(screen.getByLabelText('Last Name')).toHaveProp('value', 'Berg');
  expect(screen.getByLabelText('Email')).toHaveProp('value', 'maya@example.com');

  // This time nothing is fetched before saving, so the form still holds the older e-mail address,
  // phone number, gender and birthday. If the save sent the whole form, those would overwrite the
  // values set here.
  Object.assign(member ?? {}, { email: 'm.berg@example.com' });
  Object.assign(member?.profile ?? {}, { phone_mobile: '6175550101', gender: 5, c_day: 10, c_month: 3 });
  await pressWhenShown('Save changes');
  await waitFor(() => expect(member?.firstName).toBe('Maja'));
  expect(member).toMatchObject({
    email: 'm.berg@example.com',
    profile: { phone_mobile: '6175550101', gender: 5, c_day: 10, c_month: 3 },
  });
});

test('an initial without a last name stands alone, in the middle of its circle', async () => {
  const store = createTestStore();
  store.dispatch({
    type: accountActions.fetchAccount.done,
    value: anAccount({ firstName: 'Maya', lastName: undefined }),
  });
  renderWithApp(<AccountProfileComponent onSaved={jest.fn()} />, { store });
  // The default normalizer trims the text, so a stray space after the "M" would go unnoticed.
  // Returning the text untouched makes the match exact.
  expect(await screen.findByText('M', { normalizer: (text) => text })).toBeOnTheScreen();
});

test('a birthday that the website has saved with two digits is chosen', async () => {
  const store = createTestStore();
  const { profile } = sandbox().shop.members.get(shopSamples.member.id) ?? {};
  // The picker's values have no leading zero, so "07" and "03" must become "7" and "3" to find
  // their items.
  Object.assign(profile ?? {}, { c_day: '07', c_month: '03' });
  await signInMember(store);
  renderWithApp(<AccountProfileComponent onSaved={jest.fn()} />, { store });
  expect(await screen.findByText('March', { includeHiddenElements: true })).toBeOnTheScreen();
  expect(screen.getByText('07', { includeHiddenElements: true })).toBeOnTheScreen();
});
