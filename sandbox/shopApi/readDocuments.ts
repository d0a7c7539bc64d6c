import type { Context } from 'hono';
import { unlessEmpty } from './documents/unlessEmpty';
import { API_VERSION, Fault } from './Fault';

const MAX_IDS = 24;
const DEFAULT_PAGE_SIZE = 10;
const MAX_PAGE_SIZE = 200;

/**
 * Answers a read of `:ids`: one id gives its document or a fault, and "(a,b)" gives the list
 * of those that exist.
 */
export function readDocuments(
  c: Context,
  kind: 'Product' | 'Category' | 'Promotion' | 'Content' | 'Store',
  documentOf: (id: string) => object | undefined,
) {
  const requested = c.req.param('ids') ?? '';
  const list = /^\((.*)\)$/.exec(requested)?.[1];
  if (list === undefined) {
    const document = documentOf(requested);
    if (!document)
      throw new Fault(
        404,
        `${kind}NotFoundException`,
        `No ${kind.toLowerCase()} with ID '${requested}' could be found.`,
      );
    return c.json({ _v: API_VERSION, ...document });
  }

  const ids = list.split(',');
  if (ids.length > MAX_IDS)
    throw new Fault(400, 'ConstraintViolationException', `At most ${MAX_IDS} ids can be read at once.`);
  return c.json(
    resultOf(
      kind.toLowerCase(),
      ids.flatMap((id) => documentOf(id) ?? []),
    ),
  );
}

export const resultOf = (kind: string, data: object[]) => ({
  _v: API_VERSION,
  _type: `${kind}_result`,
  count: data.length,
  total: data.length,
  data: unlessEmpty(data),
});

/** The page of a list that the query's `start` and `count` ask for: by default, its first ten. */
export function pageOf(c: Context, kind: string, all: object[]) {
  const start = Number(c.req.query('start') ?? 0);
  const count = Number(c.req.query('count') ?? DEFAULT_PAGE_SIZE);
  if (![start, count].every(Number.isInteger) || start < 0 || count < 1 || count > MAX_PAGE_SIZE) {
    throw new Fault(400, 'ConstraintViolationException', `A page holds 1 to ${MAX_PAGE_SIZE} entries.`);
  }
  return { ...resultOf(kind, all.slice(start, start + count)), start, total: all.length };
}
