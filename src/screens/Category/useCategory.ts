/*
 * Reads one category by its id, cached under that id.
 */
import { useQuery } from '@tanstack/react-query';
import { commerceDataSource } from '@/commerce/dataSource';

export const useCategory = (id: string) =>
  useQuery({ queryKey: ['category', id], queryFn: () => commerceDataSource.fetchCategory(id) });
