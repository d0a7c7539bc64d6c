import { createEmitter } from '@/platform/events/createEmitter';
import { sendVendorEvent } from '@/platform/vendors/recording';

export interface ChatLine {
  id: number;
  author: 'agent' | 'shopper';
  text: string;
}

const GREETING: ChatLine = { id: 0, author: 'agent', text: 'Hello! How can we help you today?' };
const REPLY = 'Thank you for writing. This is the sandbox, so nobody is at the desk.';
/** Long enough to close the window first, and see the reply announced. */
const REPLY_DELAY_MS = 3000;

const changes = createEmitter<void>();
let lines = [GREETING];
let reply: ReturnType<typeof setTimeout> | undefined;

/** What has been said in the sandbox's chat. It outlasts the window. */
export const conversation = {
  subscribe: changes.subscribe,
  lines: () => lines,

  add(author: ChatLine['author'], text: string): void {
    lines = [...lines, { id: lines.length, author, text }];
    changes.emit();
    if (author === 'agent') return;
    clearTimeout(reply);
    reply = setTimeout(() => sendVendorEvent('chat', 'message', REPLY), REPLY_DELAY_MS);
  },

  clear(): void {
    clearTimeout(reply);
    lines = [GREETING];
    changes.emit();
  },
};
