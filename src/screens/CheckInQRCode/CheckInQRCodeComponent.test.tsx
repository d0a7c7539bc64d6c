import { screen } from '@testing-library/react-native';
import { pressWhenShown } from '@/testing/interactions';
import { anAccount } from '@/testing/records';
import { renderWithApp } from '@/testing/renderWithApp';
import { CheckInQRCodeComponent } from './CheckInQRCodeComponent';

test('the code holds the customer id and nothing else', () => {
  renderWithApp(<CheckInQRCodeComponent account={anAccount({ customerId: 'abc' })} />);
  expect(screen.UNSAFE_getByProps({ label: 'Personal code' }).props.value).toBe('{"userId":"abc"}');
});

test('a guest is led to sign in', async () => {
  const { navigator } = renderWithApp(<CheckInQRCodeComponent account={null} />);
  await pressWhenShown('Sign In');
  expect(navigator.open).toHaveBeenCalledWith('/sign-in', undefined);
});
