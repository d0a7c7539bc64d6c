/*
 * Makes every asynchronous chat call reject as unavailable, while setting a notification listener
 * succeeds but never delivers anything.
 */
import { silent, unavailable } from '@/platform/vendors/unlinked';
import type { ChatSdk } from './types';

const refuse = unavailable('Live chat');

export const chat: ChatSdk = {
  isAvailable: false,
  initialize: refuse,
  setNotificationListener: silent,
  setUser: refuse,
  reinitialize: refuse,
  displayChat: refuse,
  logout: refuse,
};
