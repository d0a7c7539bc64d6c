/*
 * Reads the URL parameters of a search into a typed query. Blank phrases and empty refinements are
 * dropped, so later steps need not tell them from absent ones, while a bad start or count ends in
 * a 400 fault.
 */
import { Fault } from '@/sandbox/shopApi/Fault';

const DEFAULT_COUNT = 25;
const MAX_COUNT = 200;

export interface SearchQuery {
  isTamsel: boolean;
  phrase?: string;
  /** Attribute id to the values of which a product must have one. */
  refinements: Map<string, string[]>;
  sort?: string;
  start: number;
  count: number;
}

function wholeNumber(
  name: string,
  text: string | undefined,
  fallback: number,
  [min, max]: [number, number],
): number {
  // An empty text becomes 0, which passes for start but not for count, whose minimum is 1. Text
  // such as "abc" becomes NaN and fails the integer test.
  const value = text === undefined ? fallback : Number(text);
  if (Number.isInteger(value) && value >= min && value <= max) return value;
  throw new Fault(
    400,
    'ConstraintViolationException',
    `The parameter '${name}' must lie between ${min} and ${max}.`,
  );
}

export function parseSearchQuery(parameters: Record<string, string>, isTamsel: boolean): SearchQuery {
  // There is no tenth: a parameter of that name is ignored, as any unknown one is.
  const refinements = Object.entries(parameters)
    .filter(([name]) => /^refine(_[1-9])?$/.test(name))
    .map(([, text]): [string, string[]] => {
      // Only the first "=" ends the id; later ones belong to the value. So "cgid=a|b" gives the id
      // "cgid" with the values "a" and "b". If two parameters name the same id, the later one
      // replaces the earlier in the map.
      const [id = '', ...value] = text.split('=');
      return [id, value.join('=').split('|').filter(Boolean)];
    })
    .filter(([, values]) => values.length > 0);
  return {
    isTamsel,
    phrase: parameters.q?.trim() || undefined,
    refinements: new Map(refinements),
    sort: parameters.sort,
    start: wholeNumber('start', parameters.start, 0, [0, Number.MAX_SAFE_INTEGER]),
    count: wholeNumber('count', parameters.count, DEFAULT_COUNT, [1, MAX_COUNT]),
  };
}
