import { mapValues } from 'es-toolkit/object/mapValues';
import { omitBy } from 'es-toolkit/object/omitBy';
import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import type { ProductQuery } from '@/commerce/records/listing';
import type { RouteQuery } from '@/framework/router/types';

type Parameter = RouteQuery[string];

const toText = (value: Parameter) => (typeof value === 'string' ? value : undefined);

// A single value comes as a text, and a long list as a record keyed by position.
const toList = (value: Parameter): string[] =>
  typeof value === 'string'
    ? [value]
    : Object.values(value ?? []).filter((entry) => typeof entry === 'string');

const isRecord = (value: Parameter): value is RouteQuery => isPlainObject(value);

/** The listing query that a route's query string asks for. It has only the fields that were given. */
export function parseRouteQuery(route: RouteQuery): ProductQuery {
  const query: ProductQuery = {
    categoryId: toText(route.categoryId),
    keyword: toText(route.keyword),
    sortBy: toText(route.sortBy),
    limit: toText(route.limit),
    refinements: isRecord(route.refinements) ? mapValues(route.refinements, toList) : undefined,
    productIds: route.productIds ? toList(route.productIds) : undefined,
    gridBreak: route.gridBreak ? true : undefined,
  };
  return omitBy(query, (value) => value === undefined);
}
