/*
 * Describes, as data, what shoppers change through the app and what the shop must hold afterwards.
 * An entry may first prepare the shop, then names the path to open, the steps to take on the
 * phone, how to read the outcome from the shop and the value expected of it. The order of entries
 * matters: many build on the account, the bag or the charges that earlier ones left. The exports
 * group them by who has to be shopping, with the wallet's orders apart for iOS.
 */
import type { Change, Shop, Step } from '@/e2e/support/changes';
import { shippingTexts } from '@/e2e/support/checkout';
import { SECURITY_CODE } from '@/e2e/support/payment';
import { samples, sampleZipCodes } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import type { Phone } from './Phone';

type PhoneStep = Step<Phone>;
type PhoneChange = Change<Phone>;

const { member, employee, giftCards, providerAccounts } = shopSamples;
const { polo, sale, monogram, towel, lamp, virtualGiftCard } = samples;
const NEWCOMER = 'noor@example.com';
const NICKEL_LAMP = '100040201';

/**
 * Undefined if the member has no bag or the bag lacks the variant, so an outcome that reads a
 * quantity through it fails its comparison and does not throw.
 */
const lineIn = (shop: Shop, variantId: string) =>
  shop.readBasket(member.id)?.lines.find((line) => line.variantId === variantId);

/**
 * A Map keeps the order in which keys were added, so the last access token tells who shops now.
 * Before the first token it is undefined.
 */
const whoShops = ({ logins }: Shop) => [...logins.accessTokens.values()].at(-1)?.customerId;

const approvePayment: PhoneStep = (phone) => phone.approvePayment();

/**
 * Shared by the guest's first line and the member's. Both outcomes expect a quantity of 1, so
 * neither bag may hold this polo beforehand.
 */
const ADD_POLO: PhoneStep[] = [
  ['radio', 'Color - Navy'],
  ['radio', 'M'],
  ['button', /^Add to bag/i],
];

/**
 * Used first along with the employee's password, and then in an entry that types none. The second
 * relies on the first having run on the same phone.
 */
const turnOnBiometrics: PhoneStep = (phone) => phone.turnOn(/^Use (Face|Touch) ID$/);

/** Signs out, and opens the form in which the next member signs in. */
const CHANGE_MEMBER: PhoneStep[] = [
  ['button', 'Settings'],
  ['button', 'Sign Out'],
  ['button', 'Sign in'],
];

/** The phone has taken the member in once it asks for a storefront session. Until then, leaving the form gives up. */
const whoIsSignedIn = ({ logins, members }: Shop) =>
  members.get([...logins.sessions.values()].at(-1)?.customerId ?? '')?.email;

/** Made by a guest, who becomes one member and then another. */
const IDENTITY: PhoneChange[] = [
  {
    name: 'a line',
    path: `product/${polo.id}`,
    steps: ADD_POLO,
    // Asked for without a member's id, since nobody has signed in yet.
    outcome: (shop) => shop.readBasket()?.quantities,
    expected: { [polo.variantId]: 1 },
  },
  {
    name: 'a forgotten password',
    path: 'sign-in/reset',
    steps: [{ Email: member.email }, ['button', 'Request']],
    outcome: (shop) => shop.passwordResets,
    expected: [member.email],
  },
  {
    name: 'a new account',
    path: 'join',
    steps: [
      { 'Email Address': NEWCOMER, Password: 'Another#9753', Name: 'Noor' },
      ['button', 'Create account'],
      // The main brand asks new members for their taste, and the other goes on to its feed.
      /Skip for now|REFINE/,
    ],
    // The member added last is the new account. Its bag has to hold the polo that the guest put in
    // during the first entry, which shows that the bag went along to the account.
    outcome(shop) {
      const newest = [...shop.members.values()].at(-1);
      return [newest?.email, shop.readBasket(newest?.id)?.quantities];
    },
    expected: [NEWCOMER, { [polo.variantId]: 1 }],
  },
  {
    name: 'an account at Apple',
    path: 'account',
    only: 'qm',
    steps: [...CHANGE_MEMBER, ['button', 'Apple']],
    outcome: whoIsSignedIn,
    expected: providerAccounts.apple.email,
  },
  {
    name: 'an employee’s account',
    path: 'account',
    steps: [
      ...CHANGE_MEMBER,
      { 'Email Address': employee.email, Password: employee.password },
      turnOnBiometrics,
      ['button', 'Sign In'],
      ['button', 'I agree'],
    ],
    outcome: whoIsSignedIn,
    expected: employee.email,
  },
  {
    name: 'the same account, with biometrics',
    path: 'account',
    steps: [...CHANGE_MEMBER, turnOnBiometrics, ['button', 'I agree']],
    outcome: whoIsSignedIn,
    expected: employee.email,
  },
  {
    name: 'an account at Google',
    path: 'account',
    steps: [...CHANGE_MEMBER, ['button', 'Google'], (phone) => phone.approveSignIn()],
    outcome: whoIsSignedIn,
    expected: providerAccounts.google.email,
  },
  {
    name: 'their profile',
    path: 'account/profile',
    steps: [
      (phone) => phone.pick('Month picker', 'February'),
      (phone) => phone.pick('Day picker', '09'),
      (phone) => phone.pick('Gender picker', 'Female'),
      { Mobile: '2125550142' },
      ['button', 'Save changes'],
    ],
    // The shop keeps numbers for what is picked as words: February is 2, '09' is 9 and Female is
    // 2. With no customer or no profile the three are undefined, and the comparison fails without
    // an exception.
    outcome(shop) {
      const { c_month, c_day, gender } = shop.members.get(whoShops(shop) ?? '')?.profile ?? {};
      return [c_month, c_day, gender];
    },
    expected: [2, 9, 2],
  },
];

/**
 * The lines pile up in one member's bag, which has to be empty at the start. Moving, adding or
 * removing an entry changes what later ones find there, above all the count of lines at the towel.
 */
const LINES: PhoneChange[] = [
  {
    name: 'a line, while the sign-in is still going on',
    path: `product/${polo.id}`,
    steps: ADD_POLO,
    outcome: (shop) => lineIn(shop, polo.variantId)?.quantity,
    expected: 1,
  },
  {
    name: 'a monogram',
    path: `product/${monogram.id}`,
    steps: [
      ['radio', 'Color - Sky Blue'],
      ['radio', 'M'],
      ['button', /monogram|personalize/i],
      ['radio', 'Embroidery Color - Red'],
      ['radio', 'Placement - Chest'],
      ['radio', 'Embroidery Style - Script'],
      { 'Enter Text': 'ML' },
      ['button', 'Apply $10.00'],
      ['button', /^Add to bag/i],
    ],
    // Read from the line itself, not from the bag, as the text belongs to this one shirt.
    outcome: (shop) => lineIn(shop, monogram.variantId)?.custom.c_productIntitials,
    expected: 'ML',
  },
  {
    name: 'an e-gift card',
    path: `product/${virtualGiftCard.id}`,
    steps: [
      {
        'Custom amount': '135',
        'Recipient’s Name': 'Ada',
        'Recipient’s Email Address': 'ada@example.com',
        'Confirm Email Address': 'ada@example.com',
        'Senders name': 'Maya',
      },
      ['button', /^Add to bag/i],
    ],
    // Typed as the text '135', but expected in the shop as the number 135.
    outcome: (shop) => lineIn(shop, virtualGiftCard.variantId)?.custom.c_gcPrice,
    expected: 135,
  },
  {
    name: 'a towel',
    path: `product/${towel.id}`,
    steps: [
      ['button', 'Increase product quantity'],
      ['button', /^Add to bag/i],
    ],
    // Counts lines, not pieces: the polo, the monogrammed item, the gift card and the towel make
    // 4. Raising the towel's quantity adds no line.
    outcome: (shop) => shop.readBasket(member.id)?.lines.length,
    expected: 4,
  },
  {
    name: 'a lamp in another finish',
    path: 'cart',
    // Fills the bag by way of the shop, because this entry is about editing a line and not about
    // adding one.
    prepare: (shop) => shop.putInBasket(member.id, lamp.variantId),
    steps: [
      new RegExp(lamp.name),
      ['button', /cart actions/i],
      ['button', 'Edit cart item'],
      ['radio', /Nickel/],
      ['button', 'Update'],
    ],
    // Another finish is another variant, so the line is looked up by the id of the nickel one. If
    // the edit did not go through, that line is missing and the outcome is undefined.
    outcome: (shop) => lineIn(shop, NICKEL_LAMP)?.quantity,
    expected: 1,
  },
  {
    name: 'a line that is picked up',
    path: 'cart',
    // This line also serves the next entry, which has no preparation of its own.
    prepare: (shop) => shop.putInBasket(member.id, sale.variantId),
    steps: [
      new RegExp(sale.name),
      ['button', 'Pick Up'],
      { 'Zip code': sampleZipCodes.withStores },
      ['button', 'Search'],
      ['button', 'Pick up here'],
      /Edit pick up store/,
    ],
    // Which store was picked does not matter here, just that the line has one.
    outcome: (shop) => Boolean(lineIn(shop, sale.variantId)?.storeId),
    expected: true,
  },
  {
    name: 'a line that is delivered after all',
    path: 'cart',
    steps: [['button', 'Delivery']],
    // Starts from the line that the entry before has set to be picked up, and expects its store to
    // be gone.
    outcome: (shop) => Boolean(lineIn(shop, sale.variantId)?.storeId),
    expected: false,
  },
];

/**
 * Fits both "Checkout" and "Proceed to Checkout", and leads from the sheet of ways to pay into the
 * checkout itself.
 */
const PROCEED: PhoneStep = ['button', /^(Proceed to )?Checkout/];
const PLACE_ORDER: PhoneStep = ['button', 'Place Order'];

/** From the address to the open payment step. */
const GO_ON: PhoneStep[] = [
  ['button', 'Save & Continue'],
  ['radio', /^Delivery option - Standard/],
  ['button', 'Save & Continue'],
];

/**
 * `steps` holds just what differs between payments, from the open sheet to placing the order. What
 * comes before and after is added by `orders`.
 */
interface Payment extends Pick<PhoneChange, 'name' | 'only' | 'steps'> {
  method: string;
}

/** It shows again if it goes before it could be read. */
const readConfirmation = (phone: Phone) => phone.wait(1200);

/** Orders of one polo each, from the bag's sheet of ways to pay to the confirmation. */
const orders = (payments: Payment[]): PhoneChange[] =>
  payments.map(({ name, only, steps }, index) => ({
    name,
    only,
    path: 'cart',
    // Runs for each order, as the bag needs a polo again after the last order.
    prepare: (shop) => shop.putInBasket(member.id, polo.variantId),
    steps: [['button', 'Checkout'], /Payment options/, ...steps, /Order Number/, readConfirmation],
    // Compares the whole list of charges, not just the latest, so a payment charged twice shows as
    // well. The third entry of PAYMENTS expects CREDIT_CARD, GIFT_CERTIFICATE and PayPal, in that
    // order. This holds if the shop had no charges before the list began.
    outcome: (shop) => shop.charges.map(({ method }) => method),
    expected: payments.slice(0, index + 1).map(({ method }) => method),
  }));

/**
 * These go through checkout, so they pass PROCEED and GO_ON before paying. The gift card entry
 * applies the small card, removes it and applies the large one, which covers removal on the way.
 * The last entry fills in a new address first, and the first button of GO_ON then saves it.
 */
const PAYMENTS = orders([
  {
    name: 'a saved card',
    method: 'CREDIT_CARD',
    steps: [PROCEED, ...GO_ON, { CVV: SECURITY_CODE }, PLACE_ORDER],
  },
  {
    name: 'a gift card',
    method: 'GIFT_CERTIFICATE',
    steps: [
      PROCEED,
      ...GO_ON,
      ['button', 'Redeem gift card'],
      { 'GIFT CARD NUMBER': giftCards.small.number, PIN: giftCards.small.pin },
      ['button', 'Apply gift card'],
      ['button', 'Remove gift card'],
      { 'GIFT CARD NUMBER': giftCards.large.number, PIN: giftCards.large.pin },
      ['button', 'Apply gift card'],
      /Gift Card 5000/,
      PLACE_ORDER,
    ],
  },
  { name: 'PayPal', method: 'PayPal', steps: [PROCEED, ...GO_ON, ['button', 'PayPal'], approvePayment] },
  {
    name: 'Klarna',
    method: 'AdyenComponent',
    steps: [PROCEED, ...GO_ON, ['button', 'Klarna'], approvePayment],
  },
  {
    name: 'a saved card, for a new address',
    method: 'CREDIT_CARD',
    steps: [
      PROCEED,
      ['button', 'Add New Address'],
      shippingTexts(),
      ['checkbox', 'Save Address'],
      { 'Address NickName': 'Cabin' },
      ...GO_ON,
      { CVV: SECURITY_CODE },
      PLACE_ORDER,
    ],
  },
]);

/**
 * Chosen in the bag's sheet, so PROCEED and GO_ON are left out. PayPal is approved once in the bag
 * and again after the order is placed, whereas Klarna first asks for the address and is approved
 * just once.
 */
const EXPRESS_PAYMENTS = orders([
  {
    name: 'PayPal',
    method: 'PayPal',
    steps: [['button', 'PayPal'], approvePayment, PLACE_ORDER, approvePayment],
  },
  {
    name: 'Klarna',
    method: 'AdyenComponent',
    steps: [['button', 'Klarna'], (phone) => phone.shareAddress(), PLACE_ORDER, approvePayment],
  },
]);

/**
 * The same two buttons serve in the bag's sheet and in the payment step of checkout.
 */
const USE_APPLE_PAY: PhoneStep[] = [
  ['button', 'Apple Pay'],
  ['button', 'Pay with Face ID'],
];

/**
 * The entry for one brand has to stay last. Expected charges are worked out from the position in
 * the full list, so an entry left out earlier would have the later ones wait for a charge that was
 * not made.
 */
const APPLE_PAY = orders([
  { name: 'Apple Pay', method: 'DW_APPLE_PAY', steps: USE_APPLE_PAY },
  {
    name: 'Apple Pay in checkout',
    method: 'DW_APPLE_PAY',
    only: 'tamsel',
    steps: [PROCEED, ...GO_ON, ...USE_APPLE_PAY],
  },
]);

/**
 * Has to begin without a sign-in, as the first entry reads a guest's bag and a later one creates
 * the account that takes it over.
 */
export const BY_GUESTS = { identity: IDENTITY };

/**
 * The outcomes and preparations look up the sample member's bag by id, so that member has to be
 * the one signed in. Both lists of orders count charges from zero, and so neither can follow the
 * other in the same shop.
 */
export const BY_MEMBERS = {
  'what lies in the bag': LINES,
  'the bag into orders': PAYMENTS,
  'the bag into orders at once': EXPRESS_PAYMENTS,
};

/**
 * Apart from the others because its steps need Apple Pay. It too expects the sample member and a
 * shop without charges.
 */
export const ON_IOS = { 'the bag into orders with the wallet': APPLE_PAY };
