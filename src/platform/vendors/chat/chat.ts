/*
 * Runs a local chat in place of a vendor's: messages sent as vendor events join a shared
 * conversation, which a full-screen modal shows. The header text given at initialization is kept
 * for the next time the window opens.
 */
import { Navigation } from '@/platform/navigation/Navigation';
import { onVendorEvent, recordingSdk } from '@/platform/vendors/recording';
import { conversation } from './sandboxWindow/conversation';
import type { ChatSdk } from './types';

const WINDOW = 'SandboxChatWindow';

let title = 'Chat';

const isOpen = () => Navigation.isVisible(WINDOW);

// Subscribed on load, so agent messages are kept even with no window open or listener set.
onVendorEvent<string>('chat', 'message', (text) => conversation.add('agent', text));

export const chat = recordingSdk<ChatSdk>('chat', {
  isAvailable: true,
  async initialize({ headerText }) {
    title = headerText ?? title;
  },
  setNotificationListener: (listener) =>
    onVendorEvent<string>('chat', 'message', (text) => {
      // A message already visible in the open window needs no notification.
      if (!isOpen()) listener(text);
    }),
  async setUser() {},
  reinitialize: async () => conversation.clear(),
  async displayChat() {
    const loaded = await Navigation.whileHere(import('./sandboxWindow/ChatWindow'));
    // Checked after the import, because the window may have opened meanwhile.
    if (!loaded || isOpen()) return;
    Navigation.registerComponent(WINDOW, () => loaded.ChatWindow);
    await Navigation.showModal({
      component: {
        id: WINDOW,
        name: WINDOW,
        passProps: { title },
        options: {
          modalPresentationStyle: 'fullScreen',
          modal: { accessibilityLabel: title },
          topBar: { visible: false },
        },
      },
    });
  },
  logout: async () => conversation.clear(),
});
