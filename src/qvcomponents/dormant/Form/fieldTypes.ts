export type FormValue = Record<string, string | number | boolean | undefined>;

export interface FieldType {
  /** What the value record holds for the field. */
  kind: 'text' | 'number' | 'boolean';
  optional?: boolean;
  /** What an entered text must also pass. It may look at the other fields. */
  test?: (text: string, entries: FormValue) => boolean;
  /** The error text. `text` is absent when nothing was entered. */
  message?: (text: string | undefined) => string;
}

/** The fields of a form, in the order in which they are shown. */
export type FieldsTypes = Record<string, FieldType>;

export const MIN_PASSWORD_LENGTH = 6;

export const emailRegex =
  /^([^\s@"<>()[\]\\.,;:]+(\.[^\s@"<>()[\]\\.,;:]+)*|".+")@(\[\d{1,3}(\.\d{1,3}){3}\]|([a-zA-Z\d-]+\.)+[a-zA-Z]{2,})$/;

const readsAsNumber = (text: string) => text.trim() !== '' && Number.isFinite(Number(text));

export const fieldTypes = {
  text: { kind: 'text' },
  optionalText: { kind: 'text', optional: true },
  number: { kind: 'number', test: readsAsNumber },
  /** Checked as a number but handed on as entered, so that a postal code keeps its leading zero. */
  numericText: { kind: 'text', test: readsAsNumber },
  boolean: { kind: 'boolean' },
  email: { kind: 'text', test: (text) => emailRegex.test(text.trim()) },
  password: { kind: 'text', test: (text) => text.length >= MIN_PASSWORD_LENGTH },
} satisfies FieldsTypes;

export const enteredText = (entry: FormValue[string]) => String(entry ?? '') || undefined;

export function isValid(type: FieldType, name: string, entries: FormValue): boolean {
  if (type.kind === 'boolean') return true;
  const text = enteredText(entries[name]);
  return text === undefined ? Boolean(type.optional) : (type.test?.(text, entries) ?? true);
}

/** What was entered, read by each field's type. Empty fields are left out. */
export function toValueRecord(types: FieldsTypes, entries: FormValue): FormValue {
  const value: FormValue = {};
  for (const [name, { kind }] of Object.entries(types)) {
    const text = enteredText(entries[name]);
    if (kind === 'boolean') value[name] = Boolean(entries[name]);
    else if (text !== undefined) value[name] = kind === 'number' && readsAsNumber(text) ? Number(text) : text;
  }
  return value;
}
