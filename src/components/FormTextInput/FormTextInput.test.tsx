import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { FormTextInput } from './FormTextInput';

const field = () => screen.getByLabelText('Field');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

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

function TrimmedField() {
  const [value, setValue] = useState('');
  return (
    <FormTextInput
      title="Field"
      value={value}
      setFormField={(_, text) => setValue(text)}
      trimValueOnEventChangText
    />
  );
}

test('a blank at the end goes at once, and is there between the words that are typed', () => {
  render(<TrimmedField />);
  const key = (pressed: string) => fireEvent.changeText(field(), field().props.value + pressed);
  for (const pressed of 'Mary ') key(pressed);
  expect(field()).toHaveDisplayValue('Mary');
  for (const pressed of 'Ann') key(pressed);
  expect(field()).toHaveDisplayValue('Mary Ann');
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
  expect(screen.queryByLabelText('Clear text input')).toBeNull();

  fireEvent(field(), 'focus');
  fireEvent.press(screen.getByLabelText('Clear text input'));
  expect(setFormField).toHaveBeenCalledWith('city', '');
});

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
  const toolbarOf = (name: string) => screen.getByLabelText(name).props.inputAccessoryViewID;
  expect(toolbarOf('Checkout')).not.toBe(toolbarOf('Sign-in'));
});
