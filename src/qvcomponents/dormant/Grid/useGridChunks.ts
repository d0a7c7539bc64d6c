import { useMemo } from 'react';
import { chunkGrid, type GridOptions, type GridRow, type GridValue } from './chunkGrid';

/** The grid's rows, rebuilt only when the items, the column count or the options change. */
export function useGridChunks<Value>(
  items: Iterable<GridValue<Value>> | undefined,
  columns: number,
  options?: GridOptions<Value>,
): GridRow<Value>[] {
  return useMemo(() => [...chunkGrid(items ?? [], columns, options)], [items, columns, options]);
}
