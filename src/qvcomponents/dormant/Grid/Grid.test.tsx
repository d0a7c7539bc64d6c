/*
 * Checks the row layout on its own with short strings, then the `Grid` component through the props
 * of its list. The layout cases cover column spans, inserted cells, inserted rows and repeated
 * insertions.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';
import { chunkGrid, type GridOptions } from './chunkGrid';
import { Grid } from './Grid';
import { makeGridItem } from './gridItem';

// In the expected text a space parts two rows and "_" is a filler cell, in a grid of two columns.
// A width of 3 takes a full row just as 'fill' does. With frequency 2, "1" follows b and "2"
// follows d, so the list's entry "0" is not used. Rows asked for beyond the end of the grid are
// dropped.
it.each<[string, GridOptions<string>, string]>([
  ['abcde', {}, 'ab cd e_'],
  ['abc', { widthTable: { 1: 'fill' } }, 'a_ b c_'],
  ['abc', { widthTable: { 1: 3 } }, 'a_ b c_'],
  ['abc', { insertAfter: { 0: 'X' } }, 'aX bc'],
  ['abc', { insertAfter: { 0: makeGridItem('X', 2) } }, 'a_ X bc'],
  ['abc', { insertRows: { 1: 'R' } }, 'ab R c_'],
  ['abc', { insertRows: { 2: 'R' } }, 'ab c_'],
  ['abcde', { insertEvery: { frequency: 2, values: ['0', '1', '2'] } }, 'ab 1c d2 e_'],
  ['abcd', { insertAfter: { 1: 'X' }, insertEvery: { frequency: 2, values: 'V' } }, 'ab XV cd V_'],
  ['', { insertRows: { 0: 'P', 1: 'Q', 3: 'S' } }, 'P Q'],
])('lays "%s" with %j out as %s', (items, options, expected) => {
  const rows = [...chunkGrid<string>(items, 2, { emptyValue: '_', ...options })];
  expect(rows.map((row) => row.map((cell) => cell.value).join('')).join(' ')).toBe(expected);
});

// The source never ends, so the test could not finish if the generator read ahead; one row of two
// columns takes two items.
it('takes only the items that the rows asked for need', () => {
  let taken = 0;
  function* endless() {
    for (;;) yield ++taken;
  }
  chunkGrid(endless(), 2).next();
  expect(taken).toBe(2);
});

describe('Grid', () => {
  const data = [{ id: 1 }, { id: 2 }, { id: 3 }];
  const renderItem = ({ item }: { item: { id: number } }) => <Text>{item.id}</Text>;
  const list = () => screen.UNSAFE_getByType(FlatList);

  it('rebuilds its rows only when their inputs change', () => {
    render(<Grid data={data} numColumns={2} renderItem={renderItem} />);
    const rows = list().props.data;

    // `toBe` compares identity: separators and `refreshing` are no inputs of the rows, so the same
    // array must come back.
    screen.rerender(<Grid data={data} numColumns={2} renderItem={renderItem} showRowSeparators refreshing />);
    expect(list().props.data).toBe(rows);

    screen.rerender(<Grid data={data} numColumns={3} renderItem={renderItem} />);
    expect(list().props.data).toHaveLength(1);
  });

  // A content width of 360 holds two columns of the default 175, which puts three items in two
  // rows.
  it('fits its columns to its width', () => {
    render(<Grid data={data} renderItem={renderItem} />);
    fireEvent(list(), 'contentSizeChange', 360, 900);
    expect(list().props.data).toHaveLength(2);
  });

  // The default threshold is 100, so an offset of 101 is just past it. Before that the button is
  // mounted but hidden from role queries.
  it('offers the way back to the top only once the list has scrolled', () => {
    render(<Grid data={data} numColumns={2} renderItem={renderItem} showBackToTop />);
    expect(screen.queryByRole('button', { name: 'Top' })).toBeNull();
    fireEvent.scroll(list(), { nativeEvent: { contentOffset: { y: 101 } } });
    expect(screen.getByRole('button', { name: 'Top' })).toBeOnTheScreen();
  });
});
