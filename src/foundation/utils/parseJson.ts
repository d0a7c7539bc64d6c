import { parseDocument } from '@/platform/http/parseDocument';

/** The value of a JSON text from outside the app; nothing when the text is missing or is not JSON. */
export function parseJson(text: string | null | undefined): unknown {
  // Most are missing, and an error takes far longer than this to throw.
  if (!text) return undefined;
  try {
    return parseDocument(text);
  } catch {
    return undefined;
  }
}
