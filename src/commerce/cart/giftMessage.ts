/*
 * Lists the fields of a gift message in order, with a blank message to start from.
 */
import { keys } from '@/foundation/i18n/i18n';

export const MESSAGE_FIELDS = [
  { name: 'c_greeting', title: keys.giftOptions.greeting },
  { name: 'c_message1', title: keys.giftOptions.messageLine1 },
  { name: 'c_message2', title: keys.giftOptions.messageLine2 },
  { name: 'c_sender', title: keys.giftOptions.sender },
] as const;

/**
 * A name added to the list becomes required in EMPTY_MESSAGE too.
 */
export type GiftMessageValues = Record<(typeof MESSAGE_FIELDS)[number]['name'], string>;

export const EMPTY_MESSAGE: GiftMessageValues = {
  c_greeting: '',
  c_message1: '',
  c_message2: '',
  c_sender: '',
};
