import { type ObjectShape, object, type StringSchema } from 'yup';

/** Gives the message of a text that breaks the rule. `values` are those of the whole form. */
export type FieldRule = (value: string, values: Record<string, unknown>) => string | undefined;

export const check =
  (passes: (value: string) => boolean, message: string): FieldRule =>
  (value) =>
    passes(value) ? undefined : message;

export const matches = (pattern: RegExp, message: string): FieldRule =>
  check((value) => pattern.test(value), message);

export const atLeast = (length: number, message: string): FieldRule =>
  check((value) => value.length >= length, message);

export const atMost = (length: number, message = `Must be at most ${length} characters`): FieldRule =>
  check((value) => value.length <= length, message);

/**
 * Adds rules of which only the first that fails is reported; Yup runs its own side by side, in no promised order.
 * They pass an empty text, which leaves that to the schema's `required`, so a form can add or drop it freely.
 */
export function inOrder<
  Schema extends StringSchema<string | undefined, object, string | undefined, '' | 'd'>,
>(schema: Schema, rules: readonly FieldRule[], name = 'rules'): Schema {
  return schema.test(name, (value, { parent, createError }) => {
    if (!value) return true;
    for (const rule of rules) {
      const message = rule(value, parent ?? {});
      // As a function, so that Yup does not fill in placeholders that the shopper typed.
      if (message) return createError({ message: () => message });
    }
    return true;
  });
}

/** Joins field schemas into the schema of a whole form. Stack traces would be most of the cost of each keystroke's check. */
export const defineSchema = <Fields extends ObjectShape>(fields: Fields) =>
  object(fields).clone({ disableStackTrace: true });
