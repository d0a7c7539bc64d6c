import { createHash } from 'node:crypto';

/** An id in the API's 8-4-4-4-12 form, always the same for the same name. */
export const idOf = (name: string): string =>
  createHash('sha256')
    .update(name)
    .digest('hex')
    .replace(/^(.{8})(.{4})(.{4})(.{4})(.{12}).*/, '$1-$2-$3-$4-$5');
