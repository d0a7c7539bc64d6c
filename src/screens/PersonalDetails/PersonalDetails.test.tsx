/*
 * Renders the personal details form for a signed-in member of the sandbox shop, and checks what it
 * starts from and what it refuses to send.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { requestsTo } from '@/testing/commerce';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { pressWhenShown } from '@/testing/interactions';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { PersonalDetails } from './PersonalDetails';

test('an e-mail address changed elsewhere shows as the form opens, and an emptied one is not called saved', async () => {
  const store = createTestStore();
  await signInMember(store);
  // Changed after the sign-in, so the form can show this address only if the account is read
  // again.
  Object.assign(sandbox().shop.members.get(shopSamples.member.id) ?? {}, { email: 'maya@example.com' });
  const { navigator } = renderWithApp(<PersonalDetails componentId="details" />, { store });
  await screen.findByDisplayValue('maya@example.com');

  await act(async () => fireEvent.changeText(screen.getByLabelText('EMAIL'), ''));
  await pressWhenShown('Save');
  expect(await screen.findByText('This field is required')).toBeOnTheScreen();
  // With no PATCH sent and no screen opened, the emptied address was stopped before the save and
  // nothing reported success.
  expect(requestsTo('PATCH')).toEqual([]);
  expect(navigator.open).not.toHaveBeenCalled();
});
