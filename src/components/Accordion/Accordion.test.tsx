/*
 * Presses the accordion twice, following its expanded state, its body and the values passed to the
 * callback.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Accordion } from './Accordion';

test('reports each toggle, and offers its body to screen readers only while open', () => {
  jest.useFakeTimers();
  const onChange = jest.fn();
  render(
    <Accordion title="Gift" accessibilityLabel="Gift options" onChangeAccordionState={onChange}>
      <Text>Gift box</Text>
    </Accordion>,
  );
  // `queryByText` gives null for no match, where `getByText` would throw.
  expect(screen.queryByText('Gift box')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Gift options', expanded: false }));
  expect(screen.getByText('Gift box')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Gift options', expanded: true }));
  // Comparing the complete call list also proves that mounting reports nothing.
  expect(onChange.mock.calls).toEqual([[true], [false]]);
  jest.useRealTimers();
});
