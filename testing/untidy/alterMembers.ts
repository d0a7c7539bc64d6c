import { mapValues } from 'es-toolkit/object/mapValues';
import type { Alteration } from '@/sandbox/createSandbox';

/** Gives another value for a member of a document, or the same one. */
export type MemberChange = (value: unknown, member: string) => unknown;

const holdsJson = (value: unknown): value is string =>
  typeof value === 'string' && /^[[{].*[\]}]$/s.test(value);

function alterValue(value: unknown, member: string, change: MemberChange): unknown {
  const alterWithin = (inner: unknown, name = '') =>
    change(alterValue(inner, member + name, change), member + name);
  if (holdsJson(value)) return JSON.stringify(alterValue(JSON.parse(value), member, change));
  if (Array.isArray(value)) return value.map((entry) => alterValue(entry, member, change));
  if (typeof value !== 'object' || value === null) return value;
  return mapValues(value, (inner, name) => alterWithin(inner, `.${name}`));
}

/**
 * Changes each member of every document, also of those held in texts, the innermost first. A member goes by its request
 * and its place, such as "GET /products/:id.variants.price".
 */
export const alterMembers =
  (change: MemberChange): Alteration =>
  (document, { method, path }) =>
    alterValue(document, `${method} ${path.replace(/\([^)]*\)|[\w-]*\d[\w-]*/g, ':id')}`, change);
