import { randomBytes } from 'node:crypto';

/** An id that cannot be guessed, so it also serves as a token. */
export const newId = () => randomBytes(13).toString('hex');
