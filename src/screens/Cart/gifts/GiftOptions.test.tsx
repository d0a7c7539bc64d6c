/*
 * Tests the gift options through the whole bag screen, against a sandbox shop whose basket can be
 * read, changed behind the app's back or made to fail. Most tests fill a bag, open the section,
 * press or type as a shopper would, and then compare the screen with the stored line. They cover
 * saving, removing, failed and lost requests, and what holds checkout back. Requests run
 * asynchronously, so results on the shop's side are awaited before they are relied on.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Notification } from '@/foundation/toast/Notification';
import type { AppStore } from '@/framework/app/types';
import { samples } from '@/sandbox/catalogue/samples';
import { catchUpWithBasket } from '@/state/cart/changeBasket';
import { requestsTo } from '@/testing/commerce';
import { setOnline } from '@/testing/device';
import { bagLine, bagSettles, fillBag, openBag } from '@/testing/openBag';
import { sandbox } from '@/testing/sandbox';
import { adobeHits } from '@/testing/vendors';

const { polo, range: coat } = samples;

/**
 * Reads the first line from the shop's own basket and not from the app's state, so it proves that
 * a change has arrived. The polo is put in first and is the line meant here.
 */
const storedLine = () => sandbox().shop.readBasket()?.lines[0];
const checkbox = (name: string) => screen.getByRole('checkbox', { name });
const checkout = () => screen.getByRole('button', { name: 'Checkout' });

/**
 * The custom values go on the polo only; the coat stays without a message, so a label such as
 * Greeting matches a single field once the polo's message is open.
 */
async function openGiftOptions(custom = {}) {
  const view = await openBag(await fillBag([{ ...polo, custom }, coat]));
  fireEvent.press(screen.getByRole('button', { name: /^Gift Options/ }));
  return view;
}

/**
 * The blur matters: typing alone only keeps the text in the app, and leaving the field is what
 * sends it.
 */
function write(field: string, text: string) {
  fireEvent.changeText(screen.getByLabelText(field), text);
  fireEvent(screen.getByLabelText(field), 'blur');
}

/**
 * The fields appear only after the line has been made a gift, hence the wait.
 */
async function openMessage() {
  fireEvent.press(checkbox('Add gift message'));
  await screen.findByLabelText('Greeting');
}

test('an emptied field is emptied on the line, and whoever pays is told of a text that cannot be printed', async () => {
  await openGiftOptions({ c_greeting: 'Dear Ann', c_sender: 'Bo' });

  // This field was empty before, so emptying it is no change and must not lead to a request or a
  // new key on the line.
  write('Message Line 2', '');
  write('Greeting', '');
  await waitFor(() => expect(storedLine()?.custom).toEqual({ c_greeting: '', c_sender: 'Bo' }));
  await screen.findByText(/\(1 item\)/);

  // The field still counts as edited, so its error is held back until the shopper tries to pay.
  fireEvent.changeText(screen.getByLabelText('Sender'), 'René');
  expect(screen.queryByText(/accent/)).toBeNull();
  // On a phone, a press on the bar leaves the cursor in the field.
  fireEvent.press(checkout());
  expect(await screen.findByText(/^Payment options at/)).toBeOnTheScreen();
  expect(screen.getByText('Sender: Please remove all accent characters')).toBeOnTheScreen();

  write('Sender', 'Rene');
  await waitFor(() => expect(storedLine()?.custom.c_sender).toBe('Rene'));
  // One request emptied the greeting and one stored Rene. Neither the untouched second line nor
  // the text with the accent was sent.
  expect(requestsTo('/items/')).toHaveLength(2);
});

test('the fields show the message as it is on the line, whatever has changed it', async () => {
  const { store } = await openGiftOptions({ c_greeting: 'Dear Ann', c_sender: 'Bo' });
  const changeElsewhere = async (custom: object) => {
    // Changes the shop's record in place, without a request from the app, and then lets the store
    // fetch it. Any request to the items found later would come from the app itself.
    Object.assign(sandbox().shop.baskets.values().next().value?.lines[0]?.custom ?? {}, custom);
    await act(() => catchUpWithBasket(store.dispatch));
  };

  await changeElsewhere({ c_greeting: 'Dear Eve' });
  expect(screen.getByLabelText('Greeting')).toHaveDisplayValue('Dear Eve');
  // Focus without typing keeps no text, so the blur has nothing to send and the emptied greeting
  // from elsewhere is not overwritten.
  fireEvent(screen.getByLabelText('Greeting'), 'focus');
  await changeElsewhere({ c_greeting: '' });
  fireEvent(screen.getByLabelText('Greeting'), 'blur');
  await changeElsewhere({ c_sender: '' });
  await bagSettles();
  expect(requestsTo('/items/')).toEqual([]);
  // With all texts empty and no gift flag on the line, nothing keeps the message open.
  expect(screen.queryByLabelText('Greeting')).toBeNull();
  expect(checkbox('Add gift message')).not.toBeChecked();
});

test('a line whose box is taken off stays a gift when a message has been written elsewhere', async () => {
  await openGiftOptions({ c_hasGiftBox: true });
  // The app is not told of this greeting. The gift flag can survive only if the decision is made
  // on the line as the shop has it, not on the one drawn.
  Object.assign(sandbox().shop.baskets.values().next().value?.lines[0]?.custom ?? {}, {
    c_greeting: 'Dear Ann',
  });
  fireEvent.press(checkbox('Add gift box'));
  await waitFor(() => expect(checkbox('Add gift box')).not.toBeChecked());
  expect(storedLine()).toMatchObject({ gift: true, custom: { c_greeting: 'Dear Ann', c_hasGiftBox: false } });
  await bagSettles();
});

test('a gift receipt is ordered without a message, too', async () => {
  await openGiftOptions();
  fireEvent.press(checkbox('Add gift message'));
  await waitFor(() => expect(checkbox('Add gift message')).toBeChecked());
  expect(storedLine()?.gift).toBe(true);

  // The second press takes the removing path. The line has no box, so its gift flag falls back to
  // false.
  fireEvent.press(checkbox('Add gift message'));
  await waitFor(() => expect(storedLine()?.gift).toBe(false));
  await waitFor(() => expect(checkbox('Add gift message')).not.toBeChecked());
});

test('the checkbox shows a box that is charged, even when the recalculation fails', async () => {
  await openGiftOptions();
  // The pattern ends right after the basket's id, so it hits the recalculation of the basket but
  // not the update of an item, which has a longer path.
  sandbox().breakRequest(/^PATCH .*\/baskets\/[^/]+$/, { status: 500 });

  fireEvent.press(checkbox('Add gift box'));
  // The checkbox is disabled while the change runs, so being enabled again marks its end, whether
  // it succeeded or not.
  await waitFor(() => expect(checkbox('Add gift box')).toBeEnabled());
  expect(sandbox().requests.filter(({ status }) => status === 500)).toHaveLength(1);
  expect(checkbox('Add gift box')).toBeChecked();
  expect(storedLine()?.custom.c_hasGiftBox).toBe(true);
  await bagSettles();
});

test('a box that could not be added says so', async () => {
  const toast = jest.spyOn(Notification, 'showToast').mockImplementation();
  await openGiftOptions();
  // Here the item update itself fails, so the box never reaches the line and the checkbox must
  // stay unchecked.
  sandbox().breakRequest('/items/', { status: 500 });

  fireEvent.press(checkbox('Add gift box'));
  await waitFor(() => expect(toast).toHaveBeenCalledTimes(1));
  expect(checkbox('Add gift box')).not.toBeChecked();
  await bagSettles();
  toast.mockRestore();
});

test('a message that could not be removed stays; one that could is gone, a last edit included', async () => {
  await openGiftOptions({ c_greeting: 'Dear Ann' });

  // Breaks one request only: the removal fails, while the save and the second removal further down
  // go through.
  sandbox().breakRequest('/items/', { status: 500 });
  fireEvent.press(checkbox('Add gift message'));
  await waitFor(() => expect(checkbox('Add gift message')).toBeEnabled());
  expect(screen.getByDisplayValue('Dear Ann')).toBeOnTheScreen();

  write('Sender', 'Bo');
  // Waits until the first save has been reported, so that it cannot mix with the removal that
  // follows.
  await waitFor(() => expect(adobeHits('cartGiftMessage')).toHaveLength(1));
  // No blur follows, so this text is still being typed when the message is removed. It must be
  // dropped and not saved afterwards.
  fireEvent.changeText(screen.getByLabelText('Message Line 1'), 'Enjoy');
  fireEvent.press(checkbox('Add gift message'));
  // The title counts the gift lines and leaves the count out at zero, so its absence shows that
  // the line is no longer a gift.
  await waitFor(() => expect(screen.queryByText(/\(1 item\)/)).not.toBeOnTheScreen());
  await bagSettles();
  expect(storedLine()).toMatchObject({
    gift: false,
    custom: { c_greeting: '', c_message1: '', c_sender: '' },
  });
});

test('a message that could not be saved says so, and is sent when its field is left again', async () => {
  await openGiftOptions();
  await openMessage();

  sandbox().breakRequest('/items/', { status: 500 });
  write('Greeting', 'Dear Ann');
  expect(await screen.findAllByText(/^Something went wrong/)).not.toEqual([]);

  // The text is not changed. A failed text is still kept as typed, so leaving the field once more
  // is enough to send it.
  fireEvent(screen.getByLabelText('Greeting'), 'focus');
  fireEvent(screen.getByLabelText('Greeting'), 'blur');
  await waitFor(() => expect(storedLine()?.custom.c_greeting).toBe('Dear Ann'));
  await waitFor(() => expect(screen.queryByText(/^Something went wrong/)).not.toBeOnTheScreen());
});

// Each row names an event after which the lost message must be sent, with the function that brings
// it about. The first row goes offline and then online again.
test.each<[string, (store: AppStore) => unknown]>([
  ['the connection is back', () => [false, true].map((isOnline) => act(() => setOnline(isOnline)))],
  ['the shopper pays', () => act(async () => fireEvent.press(checkout()))],
  [
    'the shopper opens the bag again',
    (store) => {
      // The same store is opened again, so the unsaved text has to survive in the state and not in
      // the component.
      screen.unmount();
      return openBag(store);
    },
  ],
])('a message whose request was lost holds nobody back, and is saved once %s', async (_, comeBack) => {
  const { store } = await openGiftOptions();
  await openMessage();
  // The request gets no answer at all, unlike the cases above where the shop answers with an error
  // status.
  sandbox().breakRequest('/items/', 'drop');
  write('Greeting', 'Dear Ann');
  await waitFor(() => expect(screen.queryByText(/internet|connection|network/i)).toBeOnTheScreen());
  expect(screen.getByLabelText('Greeting')).toHaveDisplayValue('Dear Ann');
  expect(checkout()).toBeEnabled();

  await comeBack(store);
  await waitFor(() => expect(storedLine()?.custom.c_greeting).toBe('Dear Ann'));
  await bagSettles();
});

test('a message that the shop does not take keeps nobody from paying', async () => {
  const { navigator } = await openGiftOptions();
  await openMessage();
  // Every save is refused, including the new attempt on paying, so the shopper can get through
  // only if a failed save does not block checkout.
  sandbox().breakRequest('/items/', { status: 400, body: { fault: {} } }, { times: Infinity });
  write('Greeting', 'Dear Ann');
  expect(await screen.findAllByText(/^Something went wrong/)).not.toEqual([]);

  fireEvent.press(checkout());
  // The first press may bring up a second button with the same name. If so that one is pressed,
  // otherwise the button in the bar is pressed again.
  const [, proceed = checkout()] = screen.getAllByRole('button', { name: 'Checkout' });
  fireEvent.press(proceed);
  await waitFor(() => expect(navigator.open).toHaveBeenCalledWith('/cart/checkout', expect.anything()));
  await bagSettles();
});

test('a line of the message that is still being typed is saved when the bag is left', async () => {
  await openGiftOptions();
  await openMessage();
  fireEvent.changeText(screen.getByLabelText('Sender'), 'Bo');

  // Neither a blur nor a press comes first, so the save must come from the cleanup on unmount.
  screen.unmount();
  await waitFor(() => expect(storedLine()?.custom.c_sender).toBe('Bo'));
});

test('what was being typed for a line leaves the bag with it', async () => {
  const toast = jest.spyOn(Notification, 'showToast').mockImplementation();
  await openGiftOptions({ c_greeting: 'Dear Ann' });
  fireEvent.changeText(screen.getByLabelText('Sender'), 'Bo');
  // The line goes while its text is unsaved. A save for a line that no longer exists would fail
  // and show a toast, which the last expectation rules out.
  fireEvent.press(bagLine(0).getByRole('button', { name: 'Remove cart item' }));
  await waitFor(() => expect(screen.queryByLabelText('Sender')).not.toBeOnTheScreen());
  await bagSettles();
  expect(toast).not.toHaveBeenCalled();
  toast.mockRestore();
});

test('each offensive message holds checkout back, for as long as its line is in the bag', async () => {
  // Both lines carry a greeting, so both messages are open and there are two Greeting fields, told
  // apart by their place.
  await openBag(await fillBag([polo, coat].map((line) => ({ ...line, custom: { c_greeting: 'Hello' } }))));
  fireEvent.press(screen.getByRole('button', { name: /^Gift Options/ }));
  const greet = (place: number, text: string) => {
    const field = () => screen.getAllByLabelText('Greeting')[place] ?? screen.root;
    fireEvent.changeText(field(), text);
    fireEvent(field(), 'blur');
  };

  // Both lines are made offensive and only the second is put right. Checkout must stay disabled
  // for the first, which shows that clearing one error leaves the other in force.
  greet(0, 'You bastard');
  greet(1, 'You bastard');
  greet(1, 'You star');
  expect(checkout()).toBeDisabled();

  // The first line is removed without its text being corrected, so its error has to leave with it.
  fireEvent.press(bagLine(0).getByRole('button', { name: 'Remove cart item' }));
  await waitFor(() => expect(checkout()).toBeEnabled());
  await bagSettles();
});
