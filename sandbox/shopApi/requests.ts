/*
 * Holds what the route files share for reading a request: its origin, its validated body, its
 * custom attributes, PUT routes and look-ups by id. Bad input leaves these helpers as a Fault, so
 * handlers need no checks of their own for it.
 */
import type { Context, Handler, Hono } from 'hono';
import { type InferType, type Schema, ValidationError } from 'yup';
import type { CustomAttributes } from '@/sandbox/shop/types';
import { Fault } from './Fault';

export const originOf = (c: Context) => new URL(c.req.url).origin;

export async function readBody<S extends Schema>(c: Context, schema: S): Promise<InferType<S>> {
  const text = await c.req.text();
  try {
    // An empty body counts as {}, so required members are still reported one by one. Strict
    // validation casts nothing: a quantity of '1' is refused, not read as 1.
    return schema.validateSync(JSON.parse(text || '{}'), { strict: true });
  } catch (error) {
    // Whatever is no ValidationError is reported as broken JSON, such as the SyntaxError of
    // JSON.parse.
    if (!(error instanceof ValidationError)) {
      throw new Fault(400, 'MalformedDocumentException', 'The body is not JSON.');
    }
    throw new Fault(400, 'PropertyConstraintViolationException', error.message, {
      path: error.path,
    });
  }
}

/**
 * A null attribute is dropped, so it cannot reach the caller as a value to store.
 */
export const customAttributesOf = (body: object): CustomAttributes =>
  Object.fromEntries(Object.entries(body).filter(([name, value]) => name.startsWith('c_') && value !== null));

/** A PUT may also come as a POST that names PUT in the override header. */
export function onPut(routes: Hono, path: string, handler: Handler) {
  // The handler is registered for both methods, so a POST without the override ends here with a
  // 405 and reaches no later route on that path.
  routes.on(['PUT', 'POST'], path, (c, next) => {
    if (c.req.method === 'POST' && c.req.header('x-dw-http-method-override') !== 'PUT') {
      throw new Fault(405, 'MethodNotAllowedException', "Method 'POST' is not allowed.");
    }
    return handler(c, next);
  });
}

/** The entry with this id, or the backend's 404 for that kind of resource. */
export function requireById<Entry extends { id: string }>(
  entries: Entry[],
  id: string | undefined,
  kind: string,
) {
  const entry = entries.find((each) => each.id === id);
  if (!entry) throw new Fault(404, `${kind}NotFoundException`, `'${id}' was not found.`);
  return entry;
}
