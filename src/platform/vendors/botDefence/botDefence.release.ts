import type { BotDefence } from './types';

/** Without the SDK there is no challenge to show, so every refusal reaches the caller. */
export const botDefence: BotDefence = {
  getHeaders: async () => ({}),
  handleResponse: async () => 'NotPXBlock',
};
