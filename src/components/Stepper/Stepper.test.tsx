/*
 * Tests the quantity pill, and the plain stepper that it is built on, through the buttons and
 * texts that they render.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { QVStepper } from './QVStepper';
import { Stepper } from './Stepper';

const button = (name: string) => screen.getByRole('button', { name });

test("presses report the neighbour of the owner's count, within the limits", () => {
  const onChange = jest.fn();
  render(<Stepper qty={2} maxQty={3} onChange={onChange} />);
  // Nothing feeds the reported count back, so `qty` stays 2: both presses of plus report 3, and
  // minus reports 1.
  for (const name of ['Increase', 'Increase', 'Decrease']) fireEvent.press(button(name));
  expect(onChange.mock.calls).toEqual([[3], [3], [1]]);
  expect(screen.getByText('Qty: 2')).toBeOnTheScreen();

  // With both limits at the quantity itself, neither button has a step left.
  screen.rerender(<Stepper qty={3} minQty={3} maxQty={3} onChange={onChange} />);
  expect(screen.getAllByRole('button', { disabled: true })).toHaveLength(2);
});

test('VoiceOver says a changed quantity, and not the first', () => {
  // Clears calls recorded earlier if the method was already mocked, so that the exact list below
  // holds this test's alone.
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  render(<Stepper qty={2} onChange={jest.fn()} />);
  screen.rerender(<Stepper qty={3} onChange={jest.fn()} />);
  expect(announce.mock.calls).toEqual([['Qty: 3', { queue: true }]]);
});

test('the plain stepper needs an upper limit, and stands upright with plus on top', () => {
  render(<QVStepper count={1} format="vertical" />);
  // Comparing the whole list checks the order as well: plus is rendered first.
  expect(screen.getAllByRole('button')).toEqual([button('Increase'), button('Decrease')]);
  expect(button('Increase')).toBeDisabled();
  expect(button('Decrease')).toBeEnabled();
});
