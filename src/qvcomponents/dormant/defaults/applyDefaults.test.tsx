/*
 * Checks the merging rules in a table of default, given and expected values, then the wrapper
 * around a class component. The table wraps each value in a `value` property, since `mergeProps`
 * works on whole props objects.
 */
import { render, screen } from '@testing-library/react-native';
import { Component } from 'react';
import { Text } from 'react-native';
import { applyDefaults } from './applyDefaults';
import { mergeProps } from './mergeProps';

it.each<[unknown, unknown, unknown]>([
  [[1], [2, 3], [1, 2, 3]],
  [[1], 2, [1, 2]],
  ['title', undefined, undefined],
  [0, 'given', 'given'],
  [{ color: 'a', margin: 1 }, { color: 'b' }, { color: 'b', margin: 1 }],
  [{ color: 'a' }, 7, [{ color: 'a' }, 7]],
  [{ color: 'a' }, false, { color: 'a' }],
  [{ color: 'a' }, null, { color: 'a' }],
])('merges the default %j with %j into %j', (fallback, given, expected) => {
  expect(mergeProps({ value: fallback }, { value: given })).toEqual({ value: expected });
});

const setValue = jest.fn();
class Field extends Component<{ label?: string }> {
  setValue = setValue;
  override render() {
    return <Text>{this.props.label}</Text>;
  }
}

it('passes the defaults and setValue on to a class component', () => {
  const NameField = applyDefaults({ label: 'Name' }, Field);
  render(<NameField />);

  // The instance found here is the wrapper's, so the call reaches the mock only if the wrapper
  // holds a ref to the inner `Field`.
  screen.UNSAFE_getByType(NameField).instance.setValue('Ada');
  expect(screen.getByText('Name')).toBeOnTheScreen();
  expect(setValue).toHaveBeenCalledWith('Ada');
});
