/*
 * Covers the app without a chat: what LiveChat draws in its place, and what a direct call to open
 * the chat does.
 */
import { screen } from '@testing-library/react-native';
import { displayDefaultGladlyChat } from '@/analytics/liveChat/gladly';
import { Notification } from '@/foundation/toast/Notification';
import { env } from '@/framework/env/env';
import { linking } from '@/platform/linking/linking';
import { pressWhenShown } from '@/testing/interactions';
import { renderWithApp } from '@/testing/renderWithApp';
import { LiveChat } from './LiveChat';

// Jest lifts this above the imports, so LiveChat already sees false when it loads.
jest.mock('@/analytics/liveChat/gladlyIsAvailable', () => ({ gladlyIsAvailable: false }));

test('without a chat, an account screen offers a call to customer service', async () => {
  const openURL = jest.spyOn(linking, 'openURL').mockResolvedValue();
  renderWithApp(<LiveChat accountPage />);
  await pressWhenShown(env.app.contactPhone);

  expect(openURL).toHaveBeenCalledWith(`tel:${env.app.contactPhone}`);
  expect(screen.queryByText('Live chat')).toBeNull();

  // The same screen with the flag set must lose the phone button as well.
  screen.rerender(<LiveChat accountPage disableTamselBrand />);
  expect(screen.queryByRole('button')).toBeNull();
});

// Nothing is rendered, since the toast has to come from the call itself.
test('where a way to the chat stands all the same, it says that there is none', () => {
  const showToast = jest.spyOn(Notification, 'showToast').mockImplementation();
  displayDefaultGladlyChat();
  expect(showToast).toHaveBeenCalledWith('Live chat is not available.');
});
