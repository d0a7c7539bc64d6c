import { Navigation } from '@/platform/navigation/Navigation';
import { onVendorEvent, recordingSdk } from '@/platform/vendors/recording';
import { conversation } from './sandboxWindow/conversation';
import type { ChatSdk } from './types';

const WINDOW = 'SandboxChatWindow';

let title = 'Chat';

const isOpen = () => Navigation.isVisible(WINDOW);

onVendorEvent<string>('chat', 'message', (text) => conversation.add('agent', text));

export const chat = recordingSdk<ChatSdk>('chat', {
  isAvailable: true,
  async initialize({ headerText }) {
    title = headerText ?? title;
  },
  setNotificationListener: (listener) =>
    onVendorEvent<string>('chat', 'message', (text) => {
      if (!isOpen()) listener(text);
    }),
  async setUser() {},
  reinitialize: async () => conversation.clear(),
  async displayChat() {
    const place = Navigation.getTopmost();
    const { ChatWindow } = await import('./sandboxWindow/ChatWindow');
    if (isOpen() || Navigation.getTopmost() !== place) return;
    Navigation.registerComponent(WINDOW, () => ChatWindow);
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
