/*
 * Keeps the recent searches as one JSON list in storage. Adding reads the list, puts the new entry
 * first and writes the result back. Writing returns the stored list, so callers can show it
 * without another read.
 */
import { parseJson } from '@/foundation/utils/parseJson';
import { storage } from '@/platform/storage/storage';

const HISTORY_KEY = 'SEARCH_MODAL_HISTORY_KEY';
const HISTORY_LENGTH = 5;

/** Any further fields are the caller's: they are stored and handed back unchanged. */
export interface SearchEntry {
  title: string;
  query?: string;
}

const isEntry = (value: unknown) =>
  typeof value === 'object' && value !== null && 'title' in value && typeof value.title === 'string';

function parse<Entry>(text: string): Entry[] | undefined {
  const list = parseJson(text);
  // Undefined means the text held no list, in which case getHistory overwrites it with an empty
  // one.
  return Array.isArray(list) ? list.filter(isEntry) : undefined;
}

async function write<Entry>(history: Entry[]) {
  await storage.setItem(HISTORY_KEY, JSON.stringify(history));
  return history;
}

export const clearHistory = () => write<never>([]);

/** The recent searches, newest first. */
export async function getHistory<Entry extends SearchEntry>(): Promise<Entry[]> {
  const history = parse<Entry>((await storage.getItem(HISTORY_KEY)) ?? '[]');
  return history ? history.slice(0, HISTORY_LENGTH) : clearHistory();
}

export async function addToHistory<Entry extends SearchEntry>(entry: Entry): Promise<Entry[]> {
  // Dropping the same title first means that adding c to a, b, c gives c, a, b.
  const others = (await getHistory<Entry>()).filter(({ title }) => title !== entry.title);
  return write([entry, ...others].slice(0, HISTORY_LENGTH));
}
