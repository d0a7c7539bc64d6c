/*
 * Works out the counts that the pagination shows from page, limit and total.
 */
import type { ProductIndex } from '@/commerce/records/listing';
import { DEFAULT_PRODUCTS_COUNT_LIMIT } from '@/commerce/requests/paging';
import { keys, string } from '@/foundation/i18n/i18n';

type Paging = Pick<ProductIndex, 'page' | 'limit' | 'total' | 'hasNextPage'>;

const getPageSize = ({ limit }: Paging) => Number(limit) || DEFAULT_PRODUCTS_COUNT_LIMIT;

/**
 * Undefined on the last page, where page size times page could exceed the total. With limit 24,
 * page 2 and total 60 it gives 48, and the text reads 48 of 60.
 */
const getShownCount = (paging: Paging) =>
  paging.hasNextPage ? getPageSize(paging) * paging.page : undefined;

/** How many products the next page adds. */
export const getNextCount = (paging: Paging) =>
  Math.min((paging.total ?? 0) - (getShownCount(paging) ?? 0), getPageSize(paging));

export function getPaginationCountsInfo(paging: Paging): string {
  const { page, total } = paging;
  if (!page || !total) return '';
  const { showing, of } = keys.pagination;
  return `${string(showing)} ${getShownCount(paging) ?? total} ${string(of)} ${total}`;
}
