/*
 * Checks which calls reach the chat SDK, and in what order, when channels change around a sign-in
 * and a sign-out, and that a chat which fails to open shows the shopper a notice.
 */
import { Navigation } from '@/platform/navigation/Navigation';
import { chat } from '@/platform/vendors/chat/chat';
import { adobeHits, callsTo } from '@/testing/vendors';
import { displayDefaultGladlyChat, displayStylistGladlyChat, logoutGladly, setGladlyUser } from './gladly';

/**
 * The SDK calls run in promise callbacks after the press has returned; setImmediate comes after
 * those, so the queue has emptied by then.
 */
const allDone = () => new Promise(setImmediate);

test('a change of channel names the member again, until they have signed out', async () => {
  const display = jest.spyOn(chat, 'displayChat').mockResolvedValue();
  setGladlyUser('ann@example.com', 'Ann');
  displayStylistGladlyChat();
  displayStylistGladlyChat();
  logoutGladly();
  displayDefaultGladlyChat();
  await allDone();

  // The second stylist press adds no calls here, as its channel is already open.
  expect(callsTo('chat')).toEqual([
    ['setUser', 'ann@example.com', 'Ann'],
    ['reinitialize', 'sandbox-stylist-chat'],
    ['setUser', 'ann@example.com', 'Ann'],
    ['setNotificationListener'],
    ['logout'],
    ['reinitialize', 'sandbox-chat'],
    ['setNotificationListener'],
  ]);
  // Each press opens the chat, whether or not it changed the channel.
  expect(display).toHaveBeenCalledTimes(3);
  expect(adobeHits('Chat Start')).toHaveLength(3);
});

test('a press without a connection is answered', async () => {
  const tell = jest.spyOn(Navigation, 'showOverlay').mockResolvedValue();
  jest.spyOn(chat, 'displayChat').mockRejectedValue(new Error('Network request failed'));
  displayDefaultGladlyChat();
  await allDone();
  expect(tell).toHaveBeenCalledTimes(1);
});
