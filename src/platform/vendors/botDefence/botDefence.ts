import { recordCall, vendorAnswer } from '@/platform/vendors/recording';
import type { BotDefence } from './types';

const isBlock = (body: unknown) => typeof body === 'object' && body !== null && 'blockScript' in body;

export const botDefence: BotDefence = {
  // Not recorded: one call for every request would drown the log.
  getHeaders: async () => vendorAnswer('botDefence', 'getHeaders', {}),
  async handleResponse(body) {
    recordCall('botDefence', 'handleResponse', body);
    return vendorAnswer('botDefence', 'handleResponse', isBlock(body) ? 'cancelled' : 'NotPXBlock');
  },
};
