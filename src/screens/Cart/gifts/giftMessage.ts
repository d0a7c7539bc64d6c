/*
 * Defines the four texts of a gift message, with their titles and empty values, and checks one
 * text against the validation preset of its field. The types are derived from the field list, so a
 * name added there must also be added to the empty message to compile.
 */
import { ValidationError } from 'yup';
import { keys } from '@/foundation/i18n/i18n';
import { regexSchemaPresets } from '@/foundation/validation/regexSchemaPresets';

export const MESSAGE_FIELDS = [
  { name: 'c_greeting', title: keys.giftOptions.greeting },
  { name: 'c_message1', title: keys.giftOptions.messageLine1 },
  { name: 'c_message2', title: keys.giftOptions.messageLine2 },
  { name: 'c_sender', title: keys.giftOptions.sender },
] as const;

/**
 * The list is declared as const, so this is a union of the four literal names and not just string.
 */
export type MessageField = (typeof MESSAGE_FIELDS)[number]['name'];

export type GiftMessageValues = Record<MessageField, string>;

export const EMPTY_MESSAGE: GiftMessageValues = {
  c_greeting: '',
  c_message1: '',
  c_message2: '',
  c_sender: '',
};

/** Why the text cannot be printed, if it cannot. */
export function findMessageError(field: MessageField, text: string): string | undefined {
  try {
    regexSchemaPresets().giftMessage(field).validateSync(text);
    return undefined;
  } catch (error) {
    // Only a failed rule becomes a message; any other error is thrown on, so a broken rule does
    // not pass for a bad text.
    if (ValidationError.isError(error)) return error.message;
    throw error;
  }
}
