/*
 * Fills the app's forms the way phones, password managers and typing shoppers do, and checks what
 * the fields then hold. Each table names a form with a function that shows it, and that function
 * runs inside the test. The first test tries the matching entries of OFFERS on every field, the
 * second tells a typed street from an address filled in whole, and the third has all fields change
 * at once. The forms are real screens of a launched app or components drawn alone.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { TextInput } from 'react-native';
import { GiftCardForm } from '@/features/product/AmountPage/GiftCardForm';
import { useGiftCardForm } from '@/features/product/AmountPage/useGiftCardForm';
import { NotifyForm } from '@/features/product/Notify/NotifyForm';
import { ZipCodeForm } from '@/features/product/ProductPage/delivery/ZipCodeForm';
import { toAddCreditCard, toDeliveryAddress } from '@/foundation/destinations/account';
import { toCheckoutAddAddress } from '@/foundation/destinations/checkout';
import type { Destination } from '@/foundation/destinations/destination';
import { toGiftCardBalance } from '@/foundation/destinations/product';
import { toResetPassword, toSignIn } from '@/foundation/destinations/signIn';
import { signInMember } from '@/testing/createTestStore';
import { startCheckout } from '@/testing/openCheckout';
import { renderPaymentStep } from '@/testing/paymentStep';
import { renderWithApp } from '@/testing/renderWithApp';
import { launchAt } from '@/testing/signInForms';

/** What phones, their contacts and password managers send to the fields of these names, and what a form makes of it. */
const OFFERS: [fields: RegExp, offers: Record<string, string>][] = [
  [/password/i, { 'It’s—me 1 ': 'It’s—me 1 ' }],
  [/e-?mail/i, { 'guest@example.com ': 'guest@example.com', 'o’brien@example.com': "o'brien@example.com" }],
  [
    /phone|mobile/i,
    {
      '(212) 555-0142': '2125550142',
      '+12125550142': '2125550142',
      '12125550142': '2125550142',
      '212-555-0142 x12': '2125550142',
      '\u202A+1\u00A0(212)\u00A0555‑0142\u202C': '2125550142',
    },
  ],
  [/^state/i, { 'New York': 'NY', 'north carolina': 'NC', NY: 'NY' }],
  [/zip/i, { '10001 ': '10001', '10001 1234': '10001-1234', '100011234': '10001-1234' }],
  [/gift card number/i, { '6006 4900 0000 0100': '6006490000000100' }],
  [/pin$/i, { '1234 ': '1234' }],
  [/^card number/i, { '4111 1111 1111 1111': '4111111111111111', '378282246310005': '378282246310005' }],
  [/^mm$/i, { '03': '03', '03/2028': '03', '2028-03': '03', March: '03' }],
  [/^yy$/i, { 28: '28', 2028: '28', '03/28': '28' }],
  [/^cvv$/i, { 1234: '1234', '737 ': '737' }],
  [
    /name|company|street|address line|^apt|^city|message/i,
    { 'O’Brien': "O'Brien", '12 St. Mary’s Rd': "12 St. Mary's Rd", 'Lee’s Summit': "Lee's Summit" },
  ],
];

/**
 * Found by component and not by label, so a field without a label is counted as well.
 */
const inputs = () => screen.UNSAFE_getAllByType(TextInput);
/**
 * A field with neither label is called "undefined", which fits no pattern of OFFERS and is
 * therefore reported.
 */
const nameOf = ({ props }: { props: object }) =>
  String(Object(props).accessibilityLabel ?? Object(props)['aria-label']);

/**
 * Gives back a function, as the tables are built before any test runs and nothing may be drawn
 * then.
 */
const draw = (form: ReactElement) => async () => void renderWithApp(form);

/**
 * A member is signed in before the form opens, so the form finds the account when it is first
 * drawn.
 */
const open =
  (form: Destination, isMember = false) =>
  async () => {
    const { store, navigator } = await launchAt('/account');
    if (isMember) await act(() => signInMember(store));
    await act(() => navigator.open(...form));
  };

/**
 * The form's state comes from a hook, which can run only inside a component.
 */
function GiftCard() {
  return <GiftCardForm {...useGiftCardForm(true, jest.fn())} />;
}

const openFurtherAddress = open(toCheckoutAddAddress({ onSaveAddress: jest.fn(), email: '' }));

/**
 * The gift card and the billing address have to be opened first, or their fields would be missing
 * from the count.
 */
async function openBilling() {
  await renderPaymentStep();
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Redeem gift card' })));
  await act(async () => fireEvent.press(screen.getByRole('switch', { name: /^Billing Address/ })));
}

test.each<[form: string, fieldCount: number, show: () => Promise<unknown>]>([
  ['the checkout', 9, startCheckout],
  ['a further address at the checkout', 8, openFurtherAddress],
  ['the payment, with a billing address', 15, openBilling],
  ['the payment with a saved card', 3, () => renderPaymentStep({ member: true })],
  ['an address of the account', 10, open(toDeliveryAddress(), true)],
  ['a card of the account', 5, open(toAddCreditCard(), true)],
  ['the profile', 4, open(['/account/profile'], true)],
  ['the personal details', 3, open(['/account/personal-details'], true)],
  ['a new password', 3, open(['/account/manage-password'], true)],
  ['the sign-in', 2, open(toSignIn())],
  ['a new account', 3, open(['/join'])],
  ['a forgotten password', 1, open(toResetPassword({}))],
  ['a gift card by e-mail', 4, draw(<GiftCard />)],
  ['the balance of a gift card', 2, open(toGiftCardBalance())],
  ['a product that is sold out', 1, draw(<NotifyForm onSubmit={jest.fn()} />)],
  [
    'the delivery of a product',
    1,
    draw(<ZipCodeForm initInvalidZipCode="" handleSubmitZipCode={jest.fn()} />),
  ],
])('%s takes what phones fill in', async (_form, fieldCount, show) => {
  await show();
  // A form may still be loading, so this waits for the full number. It also fails when a form
  // gains or loses a field, so that the table is kept up to date.
  await waitFor(() => expect(inputs().map(nameOf)).toHaveLength(fieldCount));

  // The root only satisfies the type, for an index that no longer has a field.
  const enter = (index: number, text: string) =>
    act(async () => fireEvent.changeText(inputs()[index] ?? screen.root, text));
  // Collects all mismatches, so one run names every field that reads something wrongly.
  const wrong: string[] = [];
  for (const [index, input] of inputs().entries()) {
    const name = nameOf(input);
    // The first pattern that fits decides, so the order of OFFERS counts where a label fits two.
    const offers = OFFERS.find(([fields]) => fields.test(name))?.[1];
    if (!offers) wrong.push(`What do phones fill into "${name}"?`);
    for (const [offered, read] of Object.entries(offers ?? {})) {
      // Emptied before each offer, because many offers lead to the same value. After "(212)
      // 555-0142" the field holds 2125550142, and if it then ignored "+12125550142" nobody would
      // notice.
      await enter(index, '');
      // Some fill a field in twice.
      await enter(index, offered);
      await enter(index, offered);
      // Looked up again, since the element from the start of the loop may hold the props of an
      // earlier drawing.
      const shown = inputs()[index]?.props.value;
      if (shown !== read) wrong.push(`${name}: "${offered}" became "${shown}"`);
    }
  }
  expect(wrong).toEqual([]);
});

/**
 * Makes the next text out of what the field holds, as a keyboard does. If the form rewrites the
 * text in between, the next change builds on the rewritten one.
 */
type Change = (held: string) => string;

/**
 * "Elm" becomes three changes, which add "E", "l" and "m".
 */
const byKeys = (text: string): Change[] => [...text].map((key) => (held) => held + key);
/**
 * Splits behind each space, so the space stays with its word: "12 Elm St" gives "12 ", "Elm " and
 * "St".
 */
const byWords = (text: string): Change[] => text.split(/(?<= )/).map((word) => (held) => held + word);
/**
 * Replaces the first match only: " 4" to " 14" turns "Apt 4" into "Apt 14" and leaves the rest
 * alone.
 */
const corrected =
  (from: string, to: string): Change =>
  (held) =>
    held.replace(from, to);

/**
 * Pairs the changes with the street they must leave behind. Curly apostrophes become straight
 * ones, but commas, city and state stay in the street.
 */
const TYPED_STREETS: [changes: Change[], street: string][] = [
  [byKeys('4821 Northwest Evergreen Parkway, Apt 12'), '4821 Northwest Evergreen Parkway, Apt 12'],
  [byWords('2450 North Lake Shore Drive, Apartment 1504'), '2450 North Lake Shore Drive, Apartment 1504'],
  [byKeys('12 Elm St, Boston, MA 02108'), '12 Elm St, Boston, MA 02108'],
  [byWords('8 St. Mary’s Rd, King’s Gate, Lee’s Row'), "8 St. Mary's Rd, King's Gate, Lee's Row"],
  [
    [...byKeys('12 Elm St, Apt 4, Boston, MA 02108'), corrected('Elm', 'Oak'), corrected(' 4', ' 14')],
    '12 Oak St, Apt 14, Boston, MA 02108',
  ],
  [
    [...byWords('12 elm street boston mass'), corrected('elm street boston mass', 'Elm Street, Boston, MA')],
    '12 Elm Street, Boston, MA',
  ],
];

test.each<[form: string, show: () => Promise<unknown>, button: RegExp]>([
  ['the checkout', startCheckout, /^Save & Continue$/],
  ['a further address at the checkout', openFurtherAddress, /^Save/],
  ['the payment, with a billing address', openBilling, /^Place Order$/i],
  ['an address of the account', open(toDeliveryAddress(), true), /^Save/],
])('%s has a street as it was typed, and divides what a phone fills in', async (_form, show, button) => {
  await show();
  const field = (name: RegExp) => screen.getByLabelText(name);
  const street = () => field(/^(Street Address|Address Line 1)$/);
  const enter = async (changes: Change[]) => {
    await act(async () => fireEvent(street(), 'focus'));
    // Each change has its own act, so the form is drawn anew before the next one reads the value.
    for (const change of changes)
      await act(async () => fireEvent.changeText(street(), change(street().props.value)));
    // Leaving the field is part of the entry, so whatever the form does on blur has happened
    // before the checks.
    await act(async () => fireEvent(street(), 'blur'));
  };

  for (const [changes, typed] of TYPED_STREETS) {
    // The first change empties the street, so no entry builds on the one before.
    await enter([() => '', ...changes]);
    expect(street()).toHaveDisplayValue(typed);
    // "Boston, MA" stands in some of these streets, yet what was typed bit by bit must not be
    // moved to other fields.
    expect(field(/^City/)).toHaveDisplayValue('');
    // The limit is inclusive: "12 Oak St, Apt 14, Boston, MA 02108" has exactly 35 characters and
    // is passed over, while the Evergreen Parkway address has 40 and must bring the message.
    if (typed.length <= 35) continue;
    await act(async () => fireEvent.press(screen.getByRole('button', { name: button })));
    await screen.findByText('Must be at most 35 characters');
  }

  // The second report comes when the first has been divided.
  const filledIn = () => '350 5th Ave, Apt 4B, New York, NY 10118';
  // A phone may report the same text twice or once, and both must end alike. A repeated report
  // puts the whole address back into a street that was already divided.
  for (const changes of [[filledIn, filledIn], [filledIn]]) {
    await enter(changes);
    expect(street()).toHaveDisplayValue('350 5th Ave');
    expect(field(/^City/)).toHaveDisplayValue('New York');
  }
});

test.each<[form: string, show: () => Promise<unknown>, button: RegExp, texts: Record<string, string>]>([
  [
    'the sign-in',
    open(toSignIn()),
    /^Sign In$/,
    { 'Email Address': 'guest@example.com', Password: 'Another#9753' },
  ],
  [
    'a card of the account',
    open(toAddCreditCard(), true),
    /^Save/,
    { 'Card Number': '4111111111111111', 'Name on Card': 'Maya Lindqvist', MM: '03', YY: '45', CVV: '737' },
  ],
])(
  '%s takes its messages back when a phone fills in all fields at once',
  async (_form, show, button, texts) => {
    await show();
    // Sent while empty, so that the form has messages to take back. The next check makes sure of
    // that, or the last one would prove nothing.
    await act(async () => fireEvent.press(screen.getByRole('button', { name: button })));
    expect(screen.getAllByRole('alert')).not.toHaveLength(0);
    // One act around all changes: the form may not be drawn between them, so a handler that relied
    // on the values of the last drawing could lose what the field before it was given.
    await act(async () => {
      for (const [name, text] of Object.entries(texts))
        fireEvent.changeText(screen.getByLabelText(name), text);
    });
    expect(screen.queryAllByRole('alert')).toEqual([]);
  },
);
