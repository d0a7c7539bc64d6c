export interface GridOptions {
  numColumns?: number;
  spaceBetweenHorizontal?: number;
  spaceBetweenVertical?: number;
}

/** Columns of whole points. The last takes up the rounding, so that a full row is exactly `gridWidth` wide. */
export function gridCells(gridWidth: number, options: GridOptions = {}) {
  const { numColumns = 2, spaceBetweenHorizontal: gap = 0, spaceBetweenVertical: marginBottom } = options;
  const totalItemWidth = gridWidth - gap * (numColumns - 1);
  const itemWidth = Math.round(totalItemWidth / numColumns);

  const cellStyle = (index: number) =>
    (index + 1) % numColumns === 0
      ? { width: totalItemWidth - itemWidth * (numColumns - 1), marginBottom }
      : { width: itemWidth, marginRight: gap, marginBottom };

  return { itemWidth, cellStyle };
}
