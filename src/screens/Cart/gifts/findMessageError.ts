import { ValidationError } from 'yup';
import { regexSchemaPresets } from '@/foundation/validation/regexSchemaPresets';

const rule = regexSchemaPresets().giftMessage('text');

/** Why the text cannot be printed, if it cannot. */
export function findMessageError(text = ''): string | undefined {
  try {
    rule.validateSync(text);
    return undefined;
  } catch (error) {
    if (ValidationError.isError(error)) return error.message;
    throw error;
  }
}
