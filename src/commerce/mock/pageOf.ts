/** One page of a list, counted from 1. Without a limit the whole list is one page. */
export const pageOf = <T>(list: T[], page: number, limit?: number): T[] =>
  limit ? list.slice((page - 1) * limit, page * limit) : list;
