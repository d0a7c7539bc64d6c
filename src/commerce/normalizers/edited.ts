import { isObject } from '@/foundation/utils/emptiness';
import { parseJson } from '@/foundation/utils/parseJson';
import { tellDeveloper } from '@/platform/failures/tellDeveloper';

/**
 * Reads one value of a document that people type by hand. What can be read is read, and all else counts as missing: the
 * terminal of `npm start` then says by its name what it was.
 */
export type EditedReader<Value> = (value: unknown, name: string) => Value | undefined;

export interface EditedRecord {
  read: <Value>(key: string, reader: EditedReader<Value>) => Value | undefined;
}

const told = new Set<string>();

/** Tells that a value is left out. */
export function unreadable(value: unknown, name: string): undefined {
  const message = `${name} can't be read and is left out: ${JSON.stringify(value)}`;
  // Some documents are read with each look at the bag.
  if (!told.has(message)) tellDeveloper(message);
  told.add(message);
}

/** A number, such as a phone's, is easily typed without its quotes. */
export const text: EditedReader<string> = (value, name) => {
  if (typeof value === 'string') return value.trim();
  if (typeof value === 'number') return String(value);
  return value === undefined ? undefined : unreadable(value, name);
};

/** "$1,000" is 1000. An empty text is no number, and no fault. */
export const number: EditedReader<number> = (value, name) => {
  if (typeof value === 'number') return value;
  const digits = text(value, name)?.replace(/\$|,|\s|USD/gi, '');
  if (!digits) return undefined;
  return /^-?\d*\.?\d+$|^-?\d+\.$/.test(digits) ? Number(digits) : unreadable(value, name);
};

/** Whatever is set counts as on, but for what counts as false. */
export const flag: EditedReader<boolean> = (value) => (value === undefined ? undefined : Boolean(value));

const members: EditedReader<Record<string, unknown>> = (value, name) => {
  if (value === undefined) return undefined;
  return isObject(value) && !Array.isArray(value) ? { ...value } : unreadable(value, name);
};

export const record: EditedReader<EditedRecord> = (value, name) => {
  const found = members(value, name);
  return found && { read: (key, reader) => reader(found[key], `${name}.${key}`) };
};

/** The document itself. One that is no record at all is read as an empty one. */
export const readRecord = (value: unknown, name: string): EditedRecord =>
  record(value, name) ?? { read: (key, reader) => reader(undefined, key) };

/** What a text holds as JSON, if anything. */
export const jsonOf =
  <Value>(reader: EditedReader<Value>): EditedReader<Value> =>
  (value, name) => {
    if (typeof value !== 'string') return reader(value, name);
    const content = parseJson(value);
    return content === undefined && value.trim() ? unreadable(value, name) : reader(content, name);
  };

/** An entry that can't be read costs only itself. */
export const listOf =
  <Value>(reader: EditedReader<Value>): EditedReader<Value[]> =>
  (value, name) => {
    if (value === undefined) return undefined;
    if (!Array.isArray(value)) return unreadable(value, name);
    return value.flatMap((entry, index) => reader(entry, `${name}[${index}]`) ?? []);
  };

/** A record whose keys are the editors' own. */
export const mapOf =
  <Value>(reader: EditedReader<Value>): EditedReader<Record<string, Value>> =>
  (value, name) => {
    const found = members(value, name);
    if (!found) return undefined;
    const entries = Object.entries(found).map(([key, entry]) => [key, reader(entry, `${name}.${key}`)]);
    return Object.fromEntries(entries.filter(([, entry]) => entry !== undefined));
  };
