import { FullWidth, type GridItem, type GridWidth, getAbsoluteWidth, makeGridItem } from './gridItem';

export type GridValue<Value> = Value | GridItem<Value>;
export type GridRow<Value> = GridItem<Value | null | undefined>[];

export interface GridOptions<Value> {
  /** The value of the cells that pad a row. */
  emptyValue?: Value | null;
  /** Widths by item position. */
  widthTable?: Record<number, GridWidth>;
  /** Values to put after the item at a position. */
  insertAfter?: Record<number, GridValue<Value>>;
  /** After n × `frequency` items comes `values[n]`, or the one value. */
  insertEvery?: { frequency: number; values: GridValue<Value> | GridValue<Value>[] };
  /** Whole rows by row number, inserted rows counted. */
  insertRows?: Record<number, GridValue<Value>>;
}

function everyNthValue<Value>(insertEvery: GridOptions<Value>['insertEvery'], placed: number) {
  if (!insertEvery || placed === 0 || placed % insertEvery.frequency !== 0) return undefined;
  const { values, frequency } = insertEvery;
  return Array.isArray(values) ? values[placed / frequency] : values;
}

/** Lays items out in rows, taking no more of them than the rows asked for need. */
export function* chunkGrid<Value>(
  items: Iterable<GridValue<Value>>,
  columns: number,
  { emptyValue, widthTable, insertAfter, insertEvery, insertRows }: GridOptions<Value> = {},
): Generator<GridRow<Value>> {
  const source = items[Symbol.iterator]();
  let row: GridRow<Value> = [];
  let used = 0;
  let placed = 0;
  let done = 0;
  // What is still to be inserted after the last item placed.
  let dueAfter: GridValue<Value> | undefined;
  let dueEvery: GridValue<Value> | undefined;

  const fits = (width: GridWidth) => used === 0 || (width !== FullWidth && width <= columns - used);

  function append(cell: GridItem<Value>) {
    row.push(cell);
    used += getAbsoluteWidth(cell.width, columns);
  }

  function finishRow() {
    const fillers = Array.from({ length: columns - used }, () => makeGridItem(emptyValue));
    const finished = [...row, ...fillers];
    row = [];
    used = 0;
    done += 1;
    return finished;
  }

  for (;;) {
    const dueRow = dueAfter === undefined && used === 0 ? insertRows?.[done] : undefined;
    const dueCell = dueAfter === undefined ? dueEvery : dueAfter;

    if (dueRow) {
      append(makeGridItem(dueRow, FullWidth));
    } else if (dueCell !== undefined) {
      const cell = makeGridItem<Value>(dueCell);
      if (!fits(cell.width)) {
        yield finishRow();
        continue;
      }
      append(cell);
      if (dueAfter === undefined) dueEvery = undefined;
      dueAfter = undefined;
    } else {
      const width = widthTable?.[placed] ?? 1;
      if (!fits(width)) {
        yield finishRow();
        continue;
      }
      const next = source.next();
      if (next.done) break;
      append(makeGridItem(next.value, width));
      dueAfter = insertAfter?.[placed];
      placed += 1;
      dueEvery = everyNthValue(insertEvery, placed);
    }

    if (used >= columns) yield finishRow();
  }

  if (row.length > 0) yield finishRow();
}
