/**
 * @os android
 */
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet, View } from 'react-native';
import { SystemEdges } from './SystemEdges';

const showKeyboard = (height: number) =>
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height } }));

const openWindow = () => render(<SystemEdges top={24} bottom={48} />);
const roomBelow = () =>
  StyleSheet.flatten(screen.UNSAFE_getAllByType(View)[0]?.props.style).borderBottomWidth;

test('the content ends above the keyboard, in a modal opened over it too, and never under the bar', () => {
  openWindow();
  showKeyboard(300);
  // The bar's 48 and the keyboard's 300.
  expect(roomBelow()).toBe(348);

  // No keyboard event follows this render, so the second window has to read the height from
  // Keyboard itself as it mounts.
  openWindow();
  expect(roomBelow()).toBe(348);

  // One that floats.
  showKeyboard(-48);
  // The negative height counts as 0, which leaves the bar's 48.
  expect(roomBelow()).toBe(48);
});
