import { alert } from '@/platform/alert/alert';
import { onVendorEvent, recordingSdk } from '@/platform/vendors/recording';
import type { ChatSdk } from './types';

export const chat = recordingSdk<ChatSdk>('chat', {
  async initialize() {},
  setNotificationListener: (listener) => onVendorEvent('chat', 'message', listener),
  async setUser() {},
  async reinitialize() {},
  displayChat: async () => alert('Live Chat', 'Nobody answers the chat in the sandbox.'),
  async logout() {},
});
