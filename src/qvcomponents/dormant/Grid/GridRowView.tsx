/*
 * Draws one grid row as cells side by side, with widths in percent of the row. Each cell's span is
 * first resolved to a number of columns, which sets its width and is also told to `renderItem`.
 * Separators are optional and are drawn between cells and along their lower edge.
 */
import { Fragment, type ReactNode } from 'react';
import { type ListRenderItemInfo, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GridRow } from './chunkGrid';
import { getAbsoluteWidth } from './gridItem';

export interface GridRenderItemInfo<Value> extends ListRenderItemInfo<Value> {
  totalColumns: number;
  /** How many columns this cell spans. */
  columns: number;
}

interface Props<Value> {
  row: GridRow<Value>;
  totalColumns: number;
  separators: ListRenderItemInfo<Value>['separators'];
  renderItem?: (info: GridRenderItemInfo<Value>) => ReactNode;
  /** Each separator is drawn only when it has a style. */
  rowSeparator?: StyleProp<ViewStyle>;
  columnSeparator?: StyleProp<ViewStyle>;
}

/**
 * Rounds down to two decimals so that the cells never add up to more than 100%: one of three
 * columns gets 33.33%. A total of 0 gives the full width and avoids a division by zero.
 */
const percentWidth = (columns: number, totalColumns: number) =>
  `${totalColumns === 0 ? 100 : Math.floor((10_000 * columns) / totalColumns) / 100}%` as const;

export function GridRowView<Value>({
  row,
  totalColumns,
  separators,
  renderItem,
  rowSeparator,
  columnSeparator,
}: Props<Value>) {
  // The span is resolved against the current total, so the same cell can come out differently when
  // the column count changes.
  const cells = row.map((cell, index) => ({
    item: cell.value,
    index,
    columns: getAbsoluteWidth(cell.width, totalColumns),
  }));

  // A filler cell holds null and keeps its width without calling `renderItem`, so a short last row
  // stays aligned; other falsy values are left blank too. The row separator is drawn inside the
  // cells, one piece in each, and the last cell has no column separator after it.
  return (
    <View style={styles.row}>
      {cells.map(({ item, index, columns }) => (
        <Fragment key={index}>
          <View style={[styles.cell, { width: percentWidth(columns, totalColumns) }]}>
            {item ? renderItem?.({ item, index, separators, totalColumns, columns }) : null}
            {rowSeparator ? <View style={[styles.rowSeparator, rowSeparator]} /> : null}
          </View>
          {columnSeparator && index < row.length - 1 ? (
            <View style={[styles.columnSeparator, columnSeparator]} />
          ) : null}
        </Fragment>
      ))}
    </View>
  );
}

const SEPARATOR_COLOR = '#8E8E8E';

/**
 * The owner's separator style is applied after these entries, so it can change the thickness of 1
 * and the colour.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // Gives way to the column separators.
  cell: { flexShrink: 1 },
  rowSeparator: { height: 1, backgroundColor: SEPARATOR_COLOR },
  columnSeparator: { width: 1, backgroundColor: SEPARATOR_COLOR },
});
