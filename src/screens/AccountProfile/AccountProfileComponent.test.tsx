import { screen, waitFor } from '@testing-library/react-native';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { fakeDevice } from '@/testing/device';
import { renderWithApp } from '@/testing/renderWithApp';
import { AccountProfileComponent } from './AccountProfileComponent';

test('a member who signs in with Google or Apple cannot change the e-mail address', async () => {
  fakeDevice.storage.set(AsyncStorageKeys.SocialLoginUser, 'true');
  renderWithApp(<AccountProfileComponent onSaved={jest.fn()} />);

  await waitFor(() => expect(screen.getByLabelText('Email')).toHaveProp('readOnly', true));
});
