/*
 * Exercises the ready-made forms through the rendered screen: type into fields found by label,
 * press Submit, then compare the alerts shown and the values handed to `onSubmit`. The one mock is
 * shared by the tests and cleared before each, so its call list covers a single test. Comparing
 * the whole list also proves that failed attempts submitted nothing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import {
  AddressForm,
  ChangePassword,
  EmailForm,
  fieldTypes,
  LoginForm,
  PromoForm,
  RegistrationForm,
  SingleLineForm,
  UpdateNameOrEmail,
} from '@/qvcomponents/dormant';
import { pressButton, wordsOf } from '@/testing/interactions';

const onSubmit = jest.fn();
beforeEach(() => onSubmit.mockClear());

/**
 * The query returns an empty list when no alert is shown, so `errors()` can be compared with `[]`.
 */
const errors = () => wordsOf(screen.queryAllByRole('alert'));

/**
 * Fields that are not named keep what they held, so a second call in the same test needs only the
 * corrections.
 */
function submitWith(entries: Record<string, string>) {
  for (const [label, text] of Object.entries(entries))
    fireEvent.changeText(screen.getByLabelText(label), text);
  pressButton('Submit');
}

describe('AddressForm', () => {
  // Leaves out postal code, phone and e-mail address, which the first test then has to type in.
  const value = {
    firstName: 'Maya',
    lastName: 'Reed',
    address1: '1 Elm St',
    city: 'Allston',
    stateCode: 'MA',
  };

  it('checks postal code and phone as numbers, and hands them on as they were entered', () => {
    render(<AddressForm value={value} onSubmit={onSubmit} />);
    // "SW1" does not read as a number, and a lone space counts as blank although `Number(' ')`
    // would give 0.
    submitWith({ 'Zip Code': 'SW1', Phone: ' ', Email: 'maya@example.com' });
    expect(errors()).toEqual(['Please enter a valid zip code', 'Please enter a valid phone number']);
    expect(onSubmit).not.toHaveBeenCalled();

    fireEvent.press(screen.getByRole('checkbox', { name: 'Check if this is P.O Box' }));
    submitWith({ 'Zip Code': '02134', Phone: '0175550100' });
    expect(errors()).toEqual([]);
    // The postal code stays the string "02134"; turned into a number it would lose its zero. The
    // checkbox arrives as a real boolean.
    expect(onSubmit.mock.calls).toEqual([
      [{ ...value, isPoBox: true, postalCode: '02134', phone: '0175550100', email: 'maya@example.com' }],
    ]);
  });

  // `false` in `fieldsTypes` removes a field, while an options object is merged into the defaults
  // of its field.
  it('drops a removed field, and changes single options of another', () => {
    render(
      <AddressForm
        value={{ ...value, phone: '6175550100', postalCode: '02134' }}
        fieldsTypes={{ phone: false }}
        fieldsOptions={{ email: { placeholder: 'Receipt to' } }}
        onSubmit={onSubmit}
      />,
    );
    expect(screen.queryByLabelText('Phone')).toBeNull();
    // With only the placeholder changed, the field is found under the new text, yet its default
    // error message still appears.
    submitWith({ 'Receipt to': 'maya' });
    expect(errors()).toEqual(['Please enter a valid email address']);
    submitWith({ 'Receipt to': 'maya@example.com' });
    // The starting value did contain a phone number, so this shows that a removed field is left
    // out of the result too.
    expect(onSubmit.mock.lastCall[0]).not.toHaveProperty('phone');
  });

  // `mock.contexts` records the input on which `focus` was called. Three return presses give one
  // entry, from the second address line to City; the other two move no focus.
  it('moves the cursor on with the return key, unless the next field was removed', () => {
    const focus = jest.spyOn(TextInput.prototype, 'focus').mockClear();
    render(<AddressForm fieldsTypes={{ phone: false }} />);
    for (const label of ['Address Line 2', 'State', 'Email'])
      fireEvent(screen.getByLabelText(label), 'submitEditing');
    expect(focus.mock.contexts).toEqual([
      expect.objectContaining({ props: expect.objectContaining({ placeholder: 'City' }) }),
    ]);
  });

  // The first rerender passes a new object with equal contents and must not undo the typing. The
  // second differs in `city`, so "Salem" replaces "Boston".
  it('keeps what was typed until the owner passes another value', () => {
    render(<AddressForm value={{ ...value }} />);
    fireEvent.changeText(screen.getByLabelText('City'), 'Boston');
    screen.rerender(<AddressForm value={{ ...value }} />);
    expect(screen.getByLabelText('City')).toHaveDisplayValue('Boston');
    screen.rerender(<AddressForm value={{ ...value, city: 'Salem' }} />);
    expect(screen.getByLabelText('City')).toHaveDisplayValue('Salem');
  });
});

// Accepted are outer spaces, a bracketed IP address and a quoted local part. Refused are a domain
// without a dot, two dots in a row, and a last domain part of one letter.
it.each([
  [' maya@example.com ', true],
  ['maya@[10.0.0.1]', true],
  ['"maya reed"@example.co.uk', true],
  ['maya@example', false],
  ['maya..reed@example.com', false],
  ['maya@example.c', false],
])('EmailForm takes "%s": %s', (email, isTaken) => {
  render(<EmailForm onSubmit={onSubmit} />);
  submitWith({ Email: email });
  // The value is compared with `email` untrimmed: spaces are ignored for the check but stay in
  // what is submitted.
  expect(onSubmit.mock.calls).toEqual(isTaken ? [[{ email }]] : []);
  expect(errors()).toEqual(isTaken ? [] : ['Required Field']);
});

// The password "a" typed in the second round is still there in the third, which corrects only the
// e-mail address.
it('LoginForm tells a missing e-mail address from a wrong one, and asks no length of the password', () => {
  render(<LoginForm onSubmit={onSubmit} />);
  submitWith({});
  expect(errors()).toEqual(['Email is required', 'Please enter your password']);
  submitWith({ Email: 'maya', Password: 'a' });
  expect(errors()).toEqual(['Please enter a valid email']);
  submitWith({ Email: 'maya@example.com' });
  expect(onSubmit.mock.calls).toEqual([[{ emailAddress: 'maya@example.com', password: 'a' }]]);
});

const person = { firstName: 'Maya', lastName: 'Reed', emailAddress: 'maya@example.com' };

// "abcde" has five characters and differs from "abcdef", so both fields fail at once. Correcting
// the first alone satisfies both checks.
it('RegistrationForm wants six characters, twice', () => {
  render(<RegistrationForm value={person} onSubmit={onSubmit} />);
  submitWith({ '*Password': 'abcde', '*Confirm Password': 'abcdef' });
  expect(errors()).toEqual(['Password should have at least 6 characters', 'Passwords must match']);
  submitWith({ '*Password': 'abcdef' });
  expect(onSubmit.mock.calls).toEqual([[{ ...person, password: 'abcdef', confirmPassword: 'abcdef' }]]);
});

// After the first success only the new password changes. The confirmation still reads "second", so
// the next press fails and the call list keeps its single entry.
it('ChangePassword confirms the latest new password', () => {
  render(<ChangePassword onSubmit={onSubmit} />);
  submitWith({ '*New Password': 'second', '*Confirm Password': 'second', '*Current Password': 'former' });
  submitWith({ '*New Password': 'third!' });
  expect(errors()).toEqual(['Passwords must match']);
  expect(onSubmit.mock.calls).toEqual([
    [{ currentPassword: 'former', newPassword: 'second', confirmPassword: 'second' }],
  ]);
});

// The rerender offers another first name, but the submitted value is still built from `person`.
it('UpdateNameOrEmail needs the password, and takes its value only once', () => {
  render(<UpdateNameOrEmail value={person} onSubmit={onSubmit} />);
  screen.rerender(<UpdateNameOrEmail value={{ firstName: 'Other' }} onSubmit={onSubmit} />);
  submitWith({});
  expect(errors()).toEqual(['Password is missing or invalid']);
  submitWith({ '*Password': 'secret' });
  expect(onSubmit.mock.calls).toEqual([[{ ...person, password: 'secret' }]]);
});

// The field is still found under its default placeholder although the owner replaced the error
// text.
it('PromoForm merges the options of its field one by one', () => {
  render(<PromoForm fieldsOptions={{ promoCode: { error: 'Code, please' } }} onSubmit={onSubmit} />);
  submitWith({});
  expect(errors()).toEqual(['Code, please']);
  submitWith({ 'Enter Promo Code': 'FALL' });
  expect(onSubmit.mock.calls).toEqual([[{ promoCode: 'FALL' }]]);
});

// No options are given, so `giftAmount` becomes the label "Gift Amount". The number type turns
// "025.50" into 25.5.
it('SingleLineForm labels a field with its name, and reads a number field as a number', () => {
  render(<SingleLineForm fieldsTypes={{ giftAmount: fieldTypes.number }} onSubmit={onSubmit} />);
  submitWith({ 'Gift Amount': '025.50' });
  expect(onSubmit.mock.calls).toEqual([[{ giftAmount: 25.5 }]]);
});
