/*
 * Lays items out in columns on top of a vertical list whose entries are whole rows. The column
 * count is fixed by the owner or derived from the measured width; it and the insertion options
 * determine the rows, which `GridRowView` draws. Scrolling past a threshold shows the control that
 * leads back to the top. Rows and the row renderer are memoized, so owners should keep tables,
 * styles and callbacks stable between renders.
 */
import { pick } from 'es-toolkit/object/pick';
import { type ReactElement, type ReactNode, useCallback, useMemo, useRef, useState } from 'react';
import {
  type FlatListProps,
  type FlatList as List,
  type ListRenderItemInfo,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { FlatList } from '@/platform/scroll/FlatList';
import { itemKey } from '@/qvcomponents/itemKey';
import { BackToTop, type BackToTopOptions } from './BackToTop';
import type { GridOptions, GridRow, GridValue } from './chunkGrid';
import { type GridRenderItemInfo, GridRowView } from './GridRowView';
import { useGridChunks } from './useGridChunks';

/**
 * Only these props are passed to the list under their own names; another list property has to go
 * through `listViewProps`.
 */
const LIST_PROPS = [
  'style',
  'ListEmptyComponent',
  'ListHeaderComponentStyle',
  'ListFooterComponentStyle',
  'onEndReached',
  'onEndReachedThreshold',
  'onLayout',
  'onRefresh',
  'refreshing',
  'refreshControl',
  'accessible',
  'accessibilityHint',
  'accessibilityLabel',
  'accessibilityRole',
] as const;

type ListProps<Value> = FlatListProps<GridRow<Value>>;

export interface GridProps<Value>
  extends BackToTopOptions,
    Pick<GridOptions<Value>, 'insertAfter' | 'insertRows'>,
    Pick<ListProps<Value>, (typeof LIST_PROPS)[number] | 'ListHeaderComponent' | 'ListFooterComponent'> {
  data?: Iterable<GridValue<Value>>;
  renderItem?: (info: GridRenderItemInfo<Value>) => ReactNode;
  /** Without it, as many columns of `minColumnWidth` as fit. */
  numColumns?: number;
  minColumnWidth?: number;
  columnWidthTable?: GridOptions<Value>['widthTable'];
  /**
   * Takes effect only together with `insertEveryValues`; a frequency of 0 turns the insertion off.
   */
  insertEveryFrequency?: number;
  insertEveryValues?: GridValue<Value> | GridValue<Value>[];
  showRowSeparators?: boolean;
  rowSeparatorStyle?: StyleProp<ViewStyle>;
  showColumnSeparators?: boolean;
  columnSeparatorStyle?: StyleProp<ViewStyle>;
  gridContainerStyle?: StyleProp<ViewStyle>;
  showBackToTop?: boolean;
  /**
   * Takes precedence over `backToTopShowAtHeight` when both are given; with neither, the threshold
   * is 100.
   */
  BackToTopShowAtHeight?: number;
  backToTopShowAtHeight?: number;
  /**
   * Used only when `ListHeaderComponent` is absent; `renderFooter` gives way to
   * `ListFooterComponent` likewise.
   */
  renderHeader?: () => ReactElement | null;
  renderFooter?: () => ReactElement | null;
  /** Applied last, over every other list property. */
  listViewProps?: Partial<ListProps<Value>>;
}

/**
 * Joins the keys of the cells, so keys 1 and 2 give "1,2". Cells without a key drop out, and a row
 * with none at all falls back to its index.
 */
const rowKey = <Value,>(row: GridRow<Value>, index: number) =>
  row.flatMap((cell) => itemKey(cell.value) ?? []).join(',') || String(index);

/**
 * Returns the first numeric width among the styles, in argument order; a width such as '50%' is
 * skipped because it says nothing in points.
 */
function declaredWidth(...candidates: StyleProp<ViewStyle>[]) {
  return candidates
    .map((style) => StyleSheet.flatten(style)?.width)
    .find((width) => typeof width === 'number');
}

function useColumnCount<Value>({
  numColumns,
  minColumnWidth = 175,
  gridContainerStyle,
  style,
}: GridProps<Value>) {
  // The declared width is read at mount only and serves until the list reports a size. The hook
  // runs before the early return, which keeps the hook order the same when `numColumns` comes or
  // goes.
  const [width, setWidth] = useState(() => declaredWidth(gridContainerStyle, style));
  if (numColumns !== undefined) return { columns: numColumns };
  // With no known width the count is 0 for now. Otherwise 360 over 175 gives 2, and a width of 100
  // still gives 1 because of the lower bound. A fixed `numColumns` returns no `onWidth`, so size
  // changes are then ignored.
  return {
    columns: width === undefined ? 0 : Math.max(1, Math.floor(width / minColumnWidth)),
    onWidth: setWidth,
  };
}

function useRows<Value>(props: GridProps<Value>, columns: number) {
  const {
    columnWidthTable: widthTable,
    insertAfter,
    insertRows,
    insertEveryFrequency: frequency,
    insertEveryValues: values,
  } = props;
  // Keeps the options object the same until one of its parts changes, so that unrelated renders
  // leave the rows alone. A table written inline is a new object each time and defeats this.
  const options = useMemo(
    (): GridOptions<Value> => ({
      emptyValue: null,
      widthTable,
      insertAfter,
      insertRows,
      insertEvery: frequency && values !== undefined ? { frequency, values } : undefined,
    }),
    [widthTable, insertAfter, insertRows, frequency, values],
  );
  return useGridChunks(props.data, columns, options);
}

/** A scrolling grid whose cells may span columns, with values inserted among the items. */
export function Grid<Value>(props: GridProps<Value>) {
  const { renderItem } = props;
  const list = useRef<List<GridRow<Value>>>(null);
  const { columns, onWidth } = useColumnCount(props);
  const rows = useRows(props, columns);
  const [isFarDown, setIsFarDown] = useState(false);

  // A `renderBackToTopButton` alone does not switch the control on; it needs `showBackToTop` as
  // well.
  const hasBackToTop = Boolean(props.showBackToTop || props.BackToTopComponent);
  // A separator style is enough to draw the line without the flag. With the flag alone the empty
  // `plainSeparator` stands in, being truthy, and the row view's default look applies.
  const rowSeparator = props.rowSeparatorStyle || (props.showRowSeparators && styles.plainSeparator);
  const columnSeparator = props.columnSeparatorStyle || (props.showColumnSeparators && styles.plainSeparator);

  // `rows.length` is a dependency because the last row gets no separator: adding rows must give
  // the former last one its line. `columns` is needed for the cell widths.
  const renderRow = useCallback(
    ({ item, index, separators }: ListRenderItemInfo<GridRow<Value>>) => (
      <GridRowView
        row={item}
        totalColumns={columns}
        separators={separators}
        renderItem={renderItem}
        rowSeparator={index < rows.length - 1 && rowSeparator}
        columnSeparator={columnSeparator}
      />
    ),
    [columns, renderItem, rows.length, rowSeparator, columnSeparator],
  );

  const followScroll = ({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const threshold = props.BackToTopShowAtHeight ?? props.backToTopShowAtHeight ?? 100;
    // An offset exactly at the threshold leaves the state as it is: with 100, 101 shows the
    // control and 99 hides it.
    if (contentOffset.y !== threshold) setIsFarDown(contentOffset.y > threshold);
  };

  // The order of the list's props matters: picked props first, then the grid's own, then
  // `listViewProps`. An `onScroll` or `onContentSizeChange` given there therefore replaces the
  // handler for the back-to-top control or for the column count.
  return (
    <View style={[styles.container, props.gridContainerStyle]}>
      <FlatList
        {...pick(props, LIST_PROPS)}
        ref={list}
        data={rows}
        renderItem={renderRow}
        keyExtractor={rowKey}
        ListHeaderComponent={props.ListHeaderComponent ?? props.renderHeader}
        ListFooterComponent={props.ListFooterComponent ?? props.renderFooter}
        onContentSizeChange={onWidth}
        onScroll={hasBackToTop ? followScroll : undefined}
        {...props.listViewProps}
      />
      {hasBackToTop && (
        <BackToTop
          {...props}
          visible={isFarDown}
          backToTop={() => list.current?.scrollToOffset({ offset: 0 })}
        />
      )}
    </View>
  );
}

/**
 * `plainSeparator` is empty but must exist, since its truthiness is what turns a separator on.
 */
const styles = StyleSheet.create({
  container: { flexGrow: 1, flexShrink: 1 },
  plainSeparator: {},
});
