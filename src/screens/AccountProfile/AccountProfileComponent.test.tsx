import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { fetchAccount } from '@/state/account/fetchAccount';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { fakeDevice } from '@/testing/device';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { AccountProfileComponent } from './AccountProfileComponent';

test('a member who signs in with Google or Apple cannot change the e-mail address', async () => {
  fakeDevice.storage.set(AsyncStorageKeys.SocialLoginUser, 'true');
  renderWithApp(<AccountProfileComponent onSaved={jest.fn()} />);

  await waitFor(() => expect(screen.getByLabelText('Email')).toHaveProp('readOnly', true));
});

test('a record of the account that arrives late leaves what has been typed', async () => {
  const store = createTestStore();
  await signInMember(store);
  renderWithApp(<AccountProfileComponent onSaved={jest.fn()} />, { store });
  fireEvent.changeText(screen.getByLabelText('First Name'), 'Maja');

  const member = sandbox().shop.members.get(shopSamples.member.id);
  if (member) member.lastName = 'Berg';
  await act(() => fetchAccount(store.dispatch));
  expect(screen.getByText('M B')).toBeOnTheScreen();
  expect(screen.getByLabelText('First Name')).toHaveProp('value', 'Maja');
});
