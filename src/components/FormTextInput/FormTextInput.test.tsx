/*
 * Drives the field through its native events and checks three things: what the form is told, what
 * the field displays and which props the native input gets. Some tests use a bare `setFormField`
 * mock. Those about typing use `FieldOfForm`, which stores the value and passes it back as a real
 * form does, because what is shown depends on that round trip.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo, Animated, Text } from 'react-native';
import { FormTextInput } from './FormTextInput';
import type { FormTextInputProps } from './types';

/**
 * Found by its accessible name, which the field takes from `title`.
 */
const field = () => screen.getByLabelText('Field');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Nine digits get their dash after the fifth, and a dash in the wrong place is moved there. A dash
// just typed after five digits stays, so that typing can go on. The name `phone` shows that other
// fields keep their digits as they are.
test.each([
  ['zipCode', '123456789', '12345-6789'],
  ['postalCode', '1234-56789', '12345-6789'],
  ['zipCode', '12345-', '12345-'],
  ['zipCode', ' 12345 ', '12345'],
  ['phone', '123456789', '123456789'],
])('the field %s stores "%s" as "%s"', (name, typed, stored) => {
  const setFormField = jest.fn();
  render(
    <FormTextInput
      title="Field"
      formFieldName={name}
      setFormField={setFormField}
      trimValueOnEventChangText
    />,
  );
  fireEvent.changeText(field(), typed);
  expect(setFormField).toHaveBeenCalledWith(name, stored);
});

/**
 * Prints the value in quotes, so that a space left at its end would fail the match. `Pick` changes
 * the value without passing through the field.
 */
function FieldOfForm({ start = '', ...props }: FormTextInputProps & { start?: string }) {
  const [value, setValue] = useState(start);
  return (
    <>
      <FormTextInput title="Field" value={value} setFormField={(_, text) => setValue(text)} {...props} />
      <Text>{`The form has "${value}"`}</Text>
      <Text onPress={() => setValue('Picked')}>Pick</Text>
    </>
  );
}

/** Each key changes what the phone's own field holds by then. */
const type = (...texts: string[]) => {
  // Each text is the whole content after a key, not the key alone.
  for (const text of texts) fireEvent.changeText(field(), text);
};

// The typed text and the form's value may differ in a quote mark, a space at the end or a whole
// name turned into its code. Two spaces between words are kept by both, even with trimming on.
test.each<[typed: string, read: string, props: FormTextInputProps]>([
  ['O’Brien', "O'Brien", {}],
  ['你好', '你好', { kind: 'message', maxLength: 40 }],
  ['Mary ', 'Mary', { trimValueOnEventChangText: true }],
  ['Mary  Ann', 'Mary  Ann', { trimValueOnEventChangText: true }],
  ['new york', 'NY', { kind: 'state' }],
])('"%s" stays as it is typed, while the form has "%s"', (typed, read, props) => {
  render(<FieldOfForm {...props} />);
  fireEvent(field(), 'focus');
  // Goes one character at a time, because the display must not be rewritten at any step: a form
  // value sent back too early would drop the space in `Mary ` before `Ann` could follow.
  for (let length = 1; length <= typed.length; length++) {
    type(typed.slice(0, length));
    expect(field()).toHaveDisplayValue(typed.slice(0, length));
  }
  expect(screen.getByText(`The form has "${read}"`)).toBeOnTheScreen();

  // Leaving the field is the moment when the display changes to the form's value, and a new focus
  // doesn't bring the typed text back.
  fireEvent(field(), 'blur');
  expect(field()).toHaveDisplayValue(read);
  fireEvent(field(), 'focus');
  expect(field()).toHaveDisplayValue(read);
});

test('what the form has from elsewhere shows at once, also while somebody types', () => {
  render(<FieldOfForm isClearable />);
  fireEvent(field(), 'focus');
  // The curly quote makes the display differ from the form's value, so the field is holding on to
  // typed text when `Pick` has to replace it.
  type('O’Bri');
  fireEvent.press(screen.getByText('Pick'));
  expect(field()).toHaveDisplayValue('Picked');
  fireEvent.press(screen.getByLabelText('Clear text input'));
  expect(field()).toHaveDisplayValue('');
});

// `limit` is the `maxLength` that the native input receives. A text field of 5 has none at four
// characters and gets it at five, while a message has it from the start and the phone field has
// none even when full.
test.each<[start: string, props: FormTextInputProps, limit: number | undefined]>([
  ['abcd', { maxLength: 5 }, undefined],
  ['abcde', { maxLength: 5 }, 5],
  // It may not cut what is there already.
  ['abcdefg', { maxLength: 5 }, 7],
  ['abcd', { maxLength: 5, kind: 'message' }, 5],
  ['12345', { maxLength: 5, kind: 'phone' }, undefined],
])('while "%s" is typed in a field with %j, the phone stops it at %s', (start, props, limit) => {
  render(<FieldOfForm start={start} {...props} />);
  fireEvent(field(), 'focus');
  expect(field().props.maxLength).toBe(limit);
});

test('a full field tells it with the keys that were quicker, and only while it has the focus', () => {
  const onFilled = jest.fn();
  render(<FieldOfForm kind="month" maxLength={2} onFilled={onFilled} />);
  fireEvent(field(), 'focus');
  // The blur turns `3` into `03`, which fills both places, but `onFilled` must stay silent since
  // nobody is typing by then.
  type('3');
  fireEvent(field(), 'blur');
  expect(field()).toHaveDisplayValue('03');
  fireEvent(field(), 'focus');
  expect(onFilled).not.toHaveBeenCalled();

  // One `act` holds back the redraw until all keys are in, like keys that come faster than React
  // draws. Of `1228` the field keeps `12`, and `28` is handed on for the next field.
  act(() => type('', '1', '12', '122', '1228'));
  expect(field()).toHaveDisplayValue('12');
  expect(onFilled).toHaveBeenLastCalledWith('28');
});

test('only a label that moves is animated', () => {
  const animate = jest.spyOn(Animated, 'timing');
  render(<FieldOfForm />);
  expect(animate).not.toHaveBeenCalled();
  fireEvent(field(), 'focus');
  fireEvent(field(), 'blur');
  // One call up for the focus and one down for the blur; mounting the empty field added none.
  expect(animate.mock.calls.map(([, { toValue }]) => toValue)).toEqual([1, 0]);

  render(<FieldOfForm start="Rome" />);
  // The third call is the label of the filled field, which rises on mounting.
  expect(animate).toHaveBeenCalledTimes(3);
});

test('an error shows, and is announced, only once the field is touched', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  render(<FormTextInput title="Field" errorsMessage="Required" />);
  expect(screen.queryByRole('alert')).toBeNull();

  screen.rerender(<FormTextInput title="Field" errorsMessage="Required" touched />);
  expect(screen.getByRole('alert')).toHaveTextContent('Required');
  expect(announce).toHaveBeenCalledWith('Required', { queue: true });
});

test('a clearable field offers its clear button while it has the focus', () => {
  const setFormField = jest.fn();
  render(
    <FormTextInput title="Field" formFieldName="city" value="Rome" setFormField={setFormField} isClearable />,
  );
  // Having a value isn't enough: without the focus there is no clear button.
  expect(screen.queryByLabelText('Clear text input')).toBeNull();

  fireEvent(field(), 'focus');
  fireEvent.press(screen.getByLabelText('Clear text input'));
  expect(setFormField).toHaveBeenCalledWith('city', '');
});

// An error disables the inner button, so `code` reports no press. The field named `password` is
// the exception and passes on its text.
test.each([
  ['code', []],
  ['password', [['abc']]],
])('with an error, the inner button of "%s" reports %j', (name, calls) => {
  const onPress = jest.fn();
  render(
    <FormTextInput
      title="Field"
      formFieldName={name}
      errorsMessage="Wrong"
      innerButton
      innerButtonText="Go"
      innerButtonPress={onPress}
      value="abc"
    />,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Go' }));
  expect(onPress.mock.calls).toEqual(calls);
});

it('gives two mounted fields of one name a keyboard toolbar each', () => {
  render(
    <>
      <FormTextInput title="Checkout" formFieldName="email" />
      <FormTextInput title="Sign-in" formFieldName="email" />
    </>,
  );
  // iOS links a field to its toolbar by this id, so the two must differ although the field names
  // are equal.
  const toolbarOf = (name: string) => screen.getByLabelText(name).props.inputAccessoryViewID;
  expect(toolbarOf('Checkout')).not.toBe(toolbarOf('Sign-in'));
});
