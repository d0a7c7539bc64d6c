/*
 * Renders the address form through `renderWithApp`, works its fields as a shopper would, and
 * checks what the fields show and what reaches `onSubmit`. The address service is spied on:
 * `search` finds nothing unless a test stages its own answer, and `format` is staged where the
 * lookup after a pick matters. Tests about late answers keep the resolvers of the pending
 * promises, so that they choose the order in which the answers come in. Whether the street field
 * has the focus matters as well: a text that arrives without it stands for autofill, one that
 * arrives with it for typing.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { experian } from '@/commerce/address/experian';
import type { AddressSuggestion, LookedUpAddress } from '@/commerce/address/types';
import { doNothing } from '@/foundation/utils/noop';
import { newYorkAddress } from '@/testing/commerce';
import { pressWhenShown } from '@/testing/interactions';
import { renderWithApp } from '@/testing/renderWithApp';
import { ShippingAddressForm } from './ShippingAddressForm';

/**
 * Valid as it stands, so a test can change the one field it is about and still save.
 */
const complete = { ...newYorkAddress, email: 'maya@example.com' };

/**
 * The mock resolves, which the form takes as a successful save. With no argument the fields start
 * blank, so a save then brings up the messages for what is required.
 */
function showForm(initialValues = {}) {
  const onSubmit = jest.fn(async () => undefined);
  renderWithApp(
    <ShippingAddressForm initialValues={initialValues} enableSaveAddressCheckbox onSubmit={onSubmit} />,
  );
  return onSubmit;
}

const field = (label: string) => screen.getByLabelText(label);
/**
 * `changeText` hands over the whole new text in one event and fires no focus of its own, so a test
 * about typing by hand has to focus the field first. The async `act` lets searches and deferred
 * values settle before the next line looks at the screen.
 */
const type = (label: string, text: string) => act(async () => fireEvent.changeText(field(label), text));
/**
 * Validation and submission run in promises, so the press has to be awaited before a test looks
 * for messages or calls.
 */
const save = () => act(async () => fireEvent.press(screen.getByRole('button', { name: 'Save & Continue' })));

beforeEach(() => {
  jest.useFakeTimers();
  // Typing a street starts a search, so without this default the tests that expect no suggestions
  // would reach the real `search`.
  jest.spyOn(experian, 'search').mockResolvedValue([]);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it('hands on trimmed values, and the state in capitals while it still has the focus', async () => {
  const onSubmit = showForm(complete);
  fireEvent(field('Street Address'), 'focus');
  await type('Street Address', ' 9 Elm St ');
  // The state field gets no blur before the save, so the capitals expected below cannot depend on
  // leaving the field.
  fireEvent(field('State Abbreviation'), 'focus');
  await type('State Abbreviation', 'nj');
  await save();

  expect(onSubmit).toHaveBeenCalledWith(
    expect.objectContaining({ address1: '9 Elm St', stateCode: 'NJ' }),
    false,
  );
});

it('takes no nickname of only blanks', async () => {
  const onSubmit = showForm(complete);
  // The tick makes the nickname field appear and its text required; before it there is nothing to
  // type into.
  fireEvent.press(screen.getByRole('checkbox', { name: 'Save Shipping Address' }));
  await type('Address NickName', '   ');
  await save();
  expect(screen.getByText('This field is required')).toBeOnTheScreen();
  // Three blanks are trimmed to an empty text, which fails the required rule, so the save stops
  // before `onSubmit`. The same form must then still accept 'Loft'.
  expect(onSubmit).not.toHaveBeenCalled();

  await type('Address NickName', 'Loft');
  await save();
  expect(onSubmit).toHaveBeenCalledWith(expect.objectContaining({ title: 'Loft' }), true);
});

it('fills the place from autofill, however long, and takes its messages away', async () => {
  showForm();
  // Saving the blank form brings up the messages that the autofill has to clear again.
  await save();
  expect(screen.getByText('City is required')).toBeOnTheScreen();

  // 43 characters with no focus on the field. Only the 24 before the comma belong to the street,
  // so the length limit of 35 must not cut or refuse the text before it is taken apart.
  await type('Street Address', '1200 NE Multnomah Street, Portland OR 97232');
  expect(field('Street Address')).toHaveDisplayValue('1200 NE Multnomah Street');
  expect(field('ZIP Code')).toHaveDisplayValue('97232');
  await waitFor(() =>
    expect(screen.queryByText(/^(City|State code|Zip code) is required/)).not.toBeOnTheScreen(),
  );
});

it('fills the second line from autofill, and leaves it as it was where there is none', async () => {
  showForm(complete);
  await type('Street Address', '350 5th Ave, Apt 4B, New York, NY 10118, USA');
  expect(screen.getByDisplayValue('Apt 4B')).toBeOnTheScreen();

  // Nothing here belongs on the second line, so 'Apt 4B' from the address before has to survive.
  // The state arrives as a full name and becomes 'MA', and the blank in '02108 1234' becomes a
  // hyphen.
  await type('Street Address', '9 Elm St, Boston, Massachusetts 02108 1234');
  expect(field('Street Address')).toHaveDisplayValue('9 Elm St');
  expect(screen.getByDisplayValue('Apt 4B')).toBeOnTheScreen();
  expect(field('State Abbreviation')).toHaveDisplayValue('MA');
  expect(field('ZIP Code')).toHaveDisplayValue('02108-1234');
});

// The columns are the text entered, the second line at the start, and the street and second line
// expected at the end. An empty second line, or one that already equals the end of the text, lets
// the street be split. 'Gate 3' is something else and would be lost, so there the street stays
// whole.
it.each([
  ['2450 North Lake Shore Drive\nApartment 1504', '', '2450 North Lake Shore Drive', 'Apartment 1504'],
  [
    '2450 North Lake Shore Drive, Apartment 1504',
    'Apartment 1504',
    '2450 North Lake Shore Drive',
    'Apartment 1504',
  ],
  [
    '2450 North Lake Shore Drive, Apartment 1504',
    'Gate 3',
    '2450 North Lake Shore Drive, Apartment 1504',
    'Gate 3',
  ],
])(
  'puts the end of the long street "%s" into a second line that has "%s"',
  async (text, second, street, rest) => {
    showForm({ ...complete, address2: second });
    fireEvent(field('Street Address'), 'focus');
    await type('Street Address', text);
    fireEvent(field('Street Address'), 'blur');
    await save();

    expect(field('Street Address')).toHaveDisplayValue(street);
    expect(screen.getByDisplayValue(rest)).toBeOnTheScreen();
    // The split street has 27 characters and passes. The whole text has 43, over the limit of 35,
    // so that row expects the message once.
    expect(screen.queryAllByText('Must be at most 35 characters')).toHaveLength(street.length > 35 ? 1 : 0);
  },
);

it('takes a comma typed by hand as typed, also beyond the length of a street', async () => {
  showForm(complete);
  fireEvent(field('Street Address'), 'focus');
  // The first text has 35 characters and the second 36, so the step over the limit is a single
  // letter, as in real typing. It must not be mistaken for autofill.
  for (const text of ['123 Main St, rear entrance by the o', '123 Main St, rear entrance by the ol'])
    await type('Street Address', text);
  expect(field('Street Address')).toHaveDisplayValue('123 Main St, rear entrance by the ol');
  // Still the start value: nothing after the comma was read as a place.
  expect(field('City')).toHaveDisplayValue('New York');
});

it('suggests again what is typed again after a pick, and keeps the list while a search fails', async () => {
  const text = '12 Madison Avenue, New York NY 10016';
  const found = [{ globalAddressKey: '1', text, matched: [] }];
  const search = jest.spyOn(experian, 'search').mockResolvedValue(found);
  const suggestion = () => screen.queryByRole('button', { name: text });

  showForm();
  fireEvent(field('Street Address'), 'focus');
  await type('Street Address', '12');
  fireEvent.press(await screen.findByRole('button', { name: text }));
  expect(suggestion()).not.toBeOnTheScreen();
  fireEvent(field('Street Address'), 'focus');
  // The same text as before the pick, so putting the list away for a pick must not silence that
  // text for good.
  await type('Street Address', '12');
  expect(suggestion()).toBeOnTheScreen();

  // From here on new searches fail. '12 M' still begins the suggestion found earlier, so that one
  // stays; '9 Elm' does not, so it has to go although no newer list has arrived.
  search.mockRejectedValue(new Error('The lookup is down'));
  await type('Street Address', '12 M');
  expect(suggestion()).toBeOnTheScreen();
  await type('Street Address', '9 Elm');
  expect(suggestion()).not.toBeOnTheScreen();
});

it('drops the suggestions for an older text that arrive late', async () => {
  // Holds the resolver of each pending search under the text searched for, so the answers can be
  // given in another order than the questions.
  const answers = new Map<string, (found: AddressSuggestion[]) => void>();
  jest
    .spyOn(experian, 'search')
    .mockImplementation((text) => new Promise((resolve) => answers.set(text, resolve)));
  const answer = (typed: string, text: string) =>
    act(async () => answers.get(typed)?.([{ globalAddressKey: text, text, matched: [[0, typed.length]] }]));

  showForm();
  fireEvent(field('Street Address'), 'focus');
  await type('Street Address', '1');
  await type('Street Address', '12');
  // The newer search is answered first. The answer for '1' then comes late and must not replace
  // the list for '12'.
  await answer('12', '12 Madison Ave');
  await answer('1', '1 Main St');

  expect(screen.getByRole('button', { name: '12 Madison Ave' })).toBeOnTheScreen();
  expect(screen.queryByText('1 Main St')).not.toBeOnTheScreen();
});

it('has the whole place of a picked suggestion before the lookup answers, and may be saved or corrected', async () => {
  const text = '12 Madison Avenue, New York NY 10016';
  jest.spyOn(experian, 'search').mockResolvedValue([{ globalAddressKey: '1', text, matched: [] }]);
  // A start value for the type checker. The promise below runs its executor at once, so `answer`
  // is the real resolver before the form is drawn.
  let answer: (found: LookedUpAddress) => void = doNothing;
  jest.spyOn(experian, 'format').mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  // Starts in Boston, so a New York place in the saved values can have come from nowhere but the
  // pick.
  const onSubmit = showForm({ ...complete, city: 'Boston', stateCode: 'MA', postalCode: '02108' });
  fireEvent(field('Street Address'), 'focus');
  await type('Street Address', '12 Madi');
  fireEvent.press(await screen.findByRole('button', { name: text }));
  await save();

  // Read from the text of the suggestion alone, as `format` is still pending at the save.
  const place = { address1: '12 Madison Avenue', city: 'New York', stateCode: 'NY', postalCode: '10016' };
  expect(onSubmit).toHaveBeenCalledWith(expect.objectContaining(place), false);

  await type('ZIP Code', '10017');
  // The answer still carries 10016, but the ZIP code was corrected to 10017 in the meantime and
  // has to stay. The second line was left alone, so it may take 'Floor 3'.
  await act(async () => answer({ ...place, address2: 'Floor 3' }));
  expect(field('ZIP Code')).toHaveDisplayValue('10017');
  expect(screen.getByDisplayValue('Floor 3')).toBeOnTheScreen();
});

// Two ways to move on from the first pick: typing another street, or picking another suggestion
// while the first lookup is pending.
it.each([
  ['typed', () => type('Street Address', '12 Main St')],
  ['picked', () => pressWhenShown('12 Main St')],
])('keeps a street that is %s while an earlier pick is still on its way', async (_, moveOn) => {
  // The lookups wait under the first argument of `format`, which `answer` below expects to be the
  // street of the suggestion. A street without a pending lookup is passed over by the optional
  // call.
  const answers = new Map<string, (found: LookedUpAddress) => void>();
  jest
    .spyOn(experian, 'search')
    .mockResolvedValue(
      ['1 Elm St', '12 Main St'].map((text) => ({ globalAddressKey: text, text, matched: [] })),
    );
  jest
    .spyOn(experian, 'format')
    .mockImplementation((street) => new Promise((resolve) => answers.set(street, resolve)));
  const answer = (address1: string) =>
    act(async () =>
      answers.get(address1)?.({ address1, address2: '', city: 'Rye', stateCode: 'NY', postalCode: '10580' }),
    );

  showForm();
  fireEvent(field('Street Address'), 'focus');
  await type('Street Address', '1');
  await pressWhenShown('1 Elm St');
  await moveOn();
  await answer('12 Main St');
  // The first pick is answered last, when the field holds '12 Main St', and must not put its own
  // street back.
  await answer('1 Elm St');
  expect(field('Street Address')).toHaveDisplayValue('12 Main St');
});
