/*
 * Presses the button as a guest and as a member with a saved store, then checks the page opened
 * and the analytics sent.
 */
import { waitFor } from '@testing-library/react-native';
import { accountActions } from '@/state/account/accountActions';
import { createTestStore } from '@/testing/createTestStore';
import { pressWhenShown } from '@/testing/interactions';
import { anAccount } from '@/testing/records';
import { renderWithApp } from '@/testing/renderWithApp';
import { sentTo } from '@/testing/vendors';
import { BookAnAppointment } from './BookAnAppointment';

// The last column counts Adobe events: a guest has no store to report. The $ in the guest's
// pattern rules out a StoreID parameter.
test.each([
  ['a guest', undefined, /Stores-Appointment$/, 0],
  ['a member with a saved store', anAccount({ c_mystore: '1002' }), /Stores-Appointment\?StoreID=1002$/, 1],
])('%s is taken to the appointment page', async (_, account, path, reports) => {
  const store = createTestStore();
  if (account) store.dispatch({ type: accountActions.fetchAccount.done, value: account });
  const { navigator } = renderWithApp(<BookAnAppointment />, { store });
  await pressWhenShown('Book an appointment');

  // The title is in capitals because useAppointment converts it.
  expect(navigator.open).toHaveBeenCalledWith(
    expect.stringMatching(path),
    expect.objectContaining({ title: 'BOOK AN APPOINTMENT' }),
  );
  await waitFor(() => expect(sentTo('adobe', 'trackAction')).toHaveLength(reports));
});
