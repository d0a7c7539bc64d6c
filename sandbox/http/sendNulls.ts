import type { MiddlewareHandler } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** The text of a document, in which what has no value is null. */
export const documentText = (document: unknown) =>
  JSON.stringify(document, (_name, value) => (value === undefined ? null : value));

/** Backends send null for a member that is empty, where `c.json` would leave it out. */
export const sendNulls: MiddlewareHandler = (c, next) => {
  Object.assign(c, {
    json: (document: unknown, status?: ContentfulStatusCode) =>
      c.body(documentText(document), status, { 'content-type': 'application/json' }),
  });
  return next();
};
