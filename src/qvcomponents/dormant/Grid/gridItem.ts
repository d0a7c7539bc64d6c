export const FullWidth = 'fill';

/** A number of columns, or the whole row. */
export type GridWidth = number | typeof FullWidth;

export class GridItem<Value> {
  constructor(
    readonly value: Value,
    readonly width: GridWidth,
  ) {}
}

/** Wraps a value as a cell. A value that is a cell already keeps its own width, up to `maxWidth`. */
export function makeGridItem<Value>(
  value: Value | GridItem<Value>,
  width: GridWidth = 1,
  maxWidth = Number.POSITIVE_INFINITY,
): GridItem<Value> {
  const cell = value instanceof GridItem ? value : { value, width };
  return new GridItem(cell.value, cell.width === FullWidth ? FullWidth : Math.min(cell.width, maxWidth));
}

export const getAbsoluteWidth = (width: GridWidth, columns: number) =>
  width === FullWidth ? columns : Math.min(width, columns);
