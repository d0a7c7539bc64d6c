/*
 * Types into fields on phones and checks that the keyboard hides neither the typed text nor the
 * hints or errors that belong to it, and that focus moves on or ends as it should. Most tests open
 * a page by link, type, and then read textsInSight, which leaves out lines that the keyboard or a
 * bar covers. Bags are filled before the cart is opened, since the steps to checkout start from
 * there.
 */
import { expect, test } from '@playwright/test';
import { appLink } from '@/e2e/support/appLink';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { onPhone, signIn } from './onPhone';
import type { Phone } from './Phone';

for (const [path, field] of [
  ['sign-in/reset', /email/i],
  ['gift-balance', 'Gift Card Number'],
  ['sign-in', 'Password'],
] as const) {
  test(
    `on an iPhone the page at ${path} ends where the keyboard begins`,
    onPhone({ bundle: 'ios' }, async (phone) => {
      await phone.find('tab', 'Account');
      await phone.openLink(appLink(path));
      await phone.type(field, '1');
      const page = phone.views.scrollerOf(await phone.find('textbox', field));
      const { y, height } = phone.views.placeOf(page);
      // The match is exact, so neither a gap nor an overlap passes: a page at 100 that is 400 high
      // needs a keyboard that starts at 500.
      expect(y + height).toBe(phone.views.keyboard.top);
    }),
  );
}

const SMALL_PHONES = [
  {
    bundle: 'ios',
    brand: 'qm',
    screen: { width: 320, height: 568, insets: { top: 20, bottom: 0, left: 0, right: 0 } },
  },
  {
    bundle: 'android',
    brand: 'tamsel',
    screen: { width: 360, height: 640, insets: { top: 24, bottom: 48, left: 0, right: 0 } },
  },
] as const;

type Step = [role: string, name: string | RegExp];

/**
 * One case of typing: the page to open, what to press there in order, and the field to fill.
 * Without a text of its own a case types WELCOME10, and that text must be in sight whether or not
 * reads asks for more.
 */
interface Typing {
  path: string;
  isMember?: boolean;
  steps?: Step[];
  field: string;
  text?: string;
  /** What helps the shopper, where that is not the text itself. */
  reads?: RegExp[];
}

const TO_CHECKOUT: Step[] = [
  ['button', 'Checkout'],
  ['button', /^(Proceed to )?Checkout/],
];
/**
 * Starts with the steps to checkout, so it too has to begin at a cart with something in it.
 */
const TO_PAYMENT: Step[] = [
  ...TO_CHECKOUT,
  ['button', 'Save & Continue'],
  ['radio', /^Delivery option - Standard/],
  ['button', 'Save & Continue'],
];

const STREET = { text: '120 Main', reads: [/^120 Main Street, Brooklyn/] };
const NEW_PASSWORD = { field: 'Password', text: 'abc', reads: [/one uppercase letter/, /special character/] };

const TYPING: Record<string, Typing> = {
  'a promo code': { path: 'cart', steps: [['button', /^Apply a Promo/i]], field: 'Promo Code' },
  'a gift message': {
    path: 'cart',
    steps: [
      ['button', /^Gift Options/],
      ['checkbox', 'Add gift message'],
    ],
    field: 'Sender',
  },
  'a street for a delivery': { path: 'cart', steps: TO_CHECKOUT, field: 'Street Address', ...STREET },
  'a street for another delivery': {
    path: 'cart/checkout-add-address',
    field: 'Street Address',
    ...STREET,
  },
  'a street for a bill': {
    path: 'cart',
    isMember: true,
    steps: [...TO_PAYMENT, ['switch', /^Billing Address same/]],
    field: 'Address Line 1',
    ...STREET,
  },
  'a street for the address book': {
    path: 'account/delivery-addresses',
    isMember: true,
    field: 'Address Line 1',
    ...STREET,
  },
  'a password to join with': { path: 'join', ...NEW_PASSWORD },
  'a password to join with, over the bag': {
    path: 'cart',
    steps: [['link', /create an account/i]],
    ...NEW_PASSWORD,
  },
};

/**
 * Fills the bag through the app itself, as a guest would. Colour and size are chosen before the
 * button is pressed.
 */
async function fillBag(phone: Phone) {
  await phone.openLink(appLink(`product/${samples.polo.id}`));
  await phone.press('radio', 'Color - Navy');
  await phone.press('radio', 'M');
  await phone.press('button', /^Add to bag/i);
}

// Two phones and eight cases make sixteen tests.
for (const installation of SMALL_PHONES) {
  for (const [what, { path, isMember, steps = [], field, text = 'WELCOME10', reads }] of Object.entries(
    TYPING,
  )) {
    test(
      `on a small ${installation.bundle} phone, somebody sees what they need while they type ${what}`,
      onPhone(installation, async (phone, { shop }) => {
        await phone.find('tab', 'Account');
        // A member's item goes straight into the sandbox's basket, under the member's id, before
        // the page is opened. A guest's bag is filled only for the path cart itself, so
        // cart/checkout-add-address and join open without that.
        if (isMember) {
          await signIn(phone);
          shop.putInBasket(shopSamples.member.id, samples.polo.variantId);
        } else if (path === 'cart') await fillBag(phone);
        await phone.openLink(appLink(path));
        for (const step of steps) await phone.press(...step);
        await phone.type(field, text);
        await phone.look(what);
        const inSight = phone.textsInSight();
        // The typed text has to be an entry of its own in the list, not a part of a longer one.
        expect(inSight).toContain(text);
        // Each pattern needs just one matching text, and all patterns are held against the same
        // moment as the typed text.
        for (const words of reads ?? []) expect(inSight).toContainEqual(expect.stringMatching(words));
      }),
    );
  }
}

for (const installation of SMALL_PHONES) {
  test(
    `on ${installation.bundle} the keyboard leaves with the page that somebody typed on`,
    onPhone(installation, async (phone) => {
      await phone.find('tab', 'Account');
      await fillBag(phone);
      await phone.openLink(appLink('cart'));
      await phone.press('link', /sign in/i);
      await phone.type('Email Address', 'maya');
      await phone.press('button', /forgot/i);
      // Shows that the next page has come, so that the missing field below is about that page and
      // not the one left behind.
      expect(phone.words()).toContain('Enter account email address');
      expect(phone.views.keyboard.field).toBeUndefined();
    }),
  );
}

test(
  'a page stays where it was scrolled to when the keyboard changes to emojis, until a field is entered again',
  onPhone(SMALL_PHONES[1], async (phone) => {
    await phone.find('tab', 'Account');
    await phone.openLink(appLink('join'));
    await phone.type('Password', 'abc');
    await phone.scrollTo(0);
    phone.views.keyboard.showEmojis();
    // Gives the page time to jump back to the field, which it must not do merely because the
    // keyboard changed.
    await phone.wait(1000);
    expect(phone.textsInSight()).not.toContain('abc');
    // Focus has to go elsewhere first: only then does typing the password enter its field anew,
    // and so bring it back into sight.
    await phone.type('Email Address', 'a');
    await phone.type('Password', 'abcd');
    expect(phone.textsInSight()).toContain('abcd');
  }),
);

test(
  'on a small phone, a refused form shows the field that is wrong, and why, above the keyboard',
  onPhone(SMALL_PHONES[0], async (phone) => {
    await signIn(phone);
    await phone.openLink(appLink('account/profile'));
    await phone.type('First Name', '');
    await phone.press('button', 'Save changes');
    // Each \s also accepts a no-break space between the words.
    expect(phone.textsInSight()).toContainEqual(expect.stringMatching(/^This\sfield\sis\srequired$/));
  }),
);

for (const [path, fields] of [
  ['personal-details', ['FIRST NAME', 'LAST NAME', 'EMAIL']],
  ['manage-password', ['CURRENT PASSWORD', 'NEW PASSWORD', 'CONFIRM NEW PASSWORD']],
] as const) {
  test(
    `the return key leads from field to field through ${path}`,
    onPhone({ bundle: 'ios' }, async (phone) => {
      await signIn(phone);
      await phone.openLink(appLink(`account/${path}`));
      // Typing puts the focus in the first field, where the chain of return keys has to start.
      await phone.type(fields[0], 'Maya');
      for (const name of fields) {
        // Checked before each return: with three fields, two returns lead on to the next one and
        // the third has to leave no field at all.
        expect(phone.views.keyboard.field?.props.accessibilityLabel).toBe(name);
        phone.views.keyboard.pressReturn();
        await phone.wait(500);
      }
      expect(phone.views.keyboard.field).toBeUndefined();
    }),
  );
}

test(
  'one press sends the answer to a linked story’s question while the keyboard is open',
  onPhone({ bundle: 'android' }, async (phone, { shop }) => {
    await signIn(phone);
    await phone.openLink(appLink('core/your-vote'));
    await phone.type('Share your answer', 'Linen');
    await phone.press('button', 'Submit');
    // An array has to match in length too, so an answer that is sent twice fails just as one that
    // never arrives.
    expect(shop.surveyResponses).toMatchObject([{ answer: 'Linen' }]);
  }),
);

test(
  'a gift card’s amount that cannot be sold says so above the keyboard, or in its place',
  onPhone(SMALL_PHONES[1], async (phone) => {
    await phone.find('tab', 'Account');
    await phone.openLink(appLink(`product/${samples.virtualGiftCard.id}`));
    await phone.type('Custom amount', '135.5');
    await phone.press('button', /^Add to bag/i);
    expect(phone.textsInSight()).toContainEqual(expect.stringMatching(/^Please enter a donation amount/));
  }),
);

test(
  'what is typed stands above the bar also where large text leaves no room for its field',
  onPhone({ ...SMALL_PHONES[1], screen: { ...SMALL_PHONES[1].screen, fontScale: 2 } }, async (phone) => {
    await phone.find('tab', 'Account');
    await fillBag(phone);
    await phone.openLink(appLink('cart'));
    await phone.press('button', /^Apply a Promo/i);
    await phone.type('Promo Code', 'WELCOME10');
    expect(phone.textsInSight()).toContain('WELCOME10');
  }),
);
