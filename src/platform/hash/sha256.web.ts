import { sha256 as digest } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';

/** Works it out in script, as a browser does so itself only on secure pages. */
export const sha256 = async (text: string): Promise<string> =>
  btoa(String.fromCharCode(...digest(utf8ToBytes(text))));
