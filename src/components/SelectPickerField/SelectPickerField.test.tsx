/*
 * Drives the field through its wheel sheet under fake timers, with mocks in place of the form's
 * callbacks. Writing a value and moving on are checked apart, because the wheel does the first at
 * once and the second waits until the sheet has hidden after "Done".
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Picker } from '@/platform/picker/Picker';
import { SelectPickerField } from './SelectPickerField';

const near = { label: '10 miles', value: '10' };
const far = { label: '50 miles', value: '50' };
const wait = () => act(() => jest.advanceTimersByTimeAsync(400));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a single option is chosen without a touch, and only once', () => {
  const setFormField = jest.fn();
  // Each call builds a new `items` array, so the redraw shows that the choice hangs on the
  // option's value and not on the array.
  const field = () => <SelectPickerField items={[near]} formFieldName="radius" setFormField={setFormField} />;
  render(field());
  screen.rerender(field());
  expect(setFormField.mock.calls).toEqual([['radius', '10']]);
});

test('the wheel writes at once, and only "Done" moves on to the next field', async () => {
  const [setFormField, onFocusNextField] = [jest.fn(), jest.fn()];
  render(
    <SelectPickerField
      title="Radius"
      items={[near, far]}
      formFieldName="radius"
      setFormField={setFormField}
      onFocusNextField={onFocusNextField}
    />,
  );
  const open = () => fireEvent.press(screen.getByRole('spinbutton', { name: 'Radius' }));

  open();
  fireEvent(screen.UNSAFE_getByType(Picker), 'valueChange', '50');
  expect(setFormField).toHaveBeenCalledWith('radius', '50');
  fireEvent(screen.getByTestId('sheet-backdrop'), 'responderRelease');
  await wait();
  expect(onFocusNextField).not.toHaveBeenCalled();

  open();
  fireEvent.press(screen.getByLabelText('Keyboard done'));
  await wait();
  expect(onFocusNextField).toHaveBeenCalledTimes(1);

  open();
  fireEvent.press(screen.getByLabelText('Keyboard done'));
  // Again, before the wheel has gone, and then away from it.
  open();
  // The field toggles, so this press closes the sheet again. The reopening before it has cleared
  // the mark that "Done" left, and the count stays at 1.
  open();
  await wait();
  expect(onFocusNextField).toHaveBeenCalledTimes(1);
});
