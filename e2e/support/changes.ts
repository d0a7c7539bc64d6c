/*
 * Describes changes a member makes as data, and plays them against any Shopper, whatever drives
 * the app. makeChange opens the path of a change, turns its steps into calls on the shopper, and
 * then polls the sandbox's shop until the outcome equals the expected value. The changes share one
 * member and one shop, and later ones build on what earlier ones left, so their order within a
 * group matters. changesOf picks those that suit a brand.
 */
import { expect, type Page } from '@playwright/test';
import { isEqual } from 'es-toolkit/predicate/isEqual';
import { samples, sampleZipCodes } from '@/sandbox/catalogue/samples';
import type { Sandbox } from '@/sandbox/createSandbox';
import { passwordMatches } from '@/sandbox/shop/customers/passwords';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { sampleSurveys } from '@/sandbox/surveys/sampleSurveys';
import { appLink } from './appLink';
import { cardTexts } from './payment';
import type { Brand } from './routeSamples';

/**
 * Taken from Playwright's own signature, so a role that it does not know fails to compile.
 */
type Role = Parameters<Page['getByRole']>[0];

/** What a shopper can do with the app, on a phone's bundle as in a browser. */
export interface Shopper {
  openLink(url: string): Promise<void>;
  press(role: Role, name: string | RegExp): Promise<void>;
  fill(texts: Record<string, string>): Promise<void>;
  see(words: RegExp): Promise<void>;
  /**
   * Polling for the outcome also waits through this method, so each kind of shopper decides how
   * time passes.
   */
  wait(ms: number): Promise<void>;
}

/** A press on a control of a role and name, texts to type into fields, words to wait for, or anything else. */
export type Step<By extends Shopper = Shopper> =
  [role: Role, name: string | RegExp] | Record<string, string> | RegExp | ((shopper: By) => Promise<unknown>);

export type Shop = Sandbox['shop'];

/**
 * The outcome is read again and again while waiting, so it must not alter the shop. If it already
 * equals the expected value before the steps, the final check proves nothing about them.
 */
export interface Change<By extends Shopper = Shopper> {
  name: string;
  /** The screen on which it begins. */
  path: string;
  /**
   * Left out, the change applies to whichever brand is asked for.
   */
  only?: Brand;
  /** What another device has done before. */
  prepare?(shop: Shop): void;
  steps: Step<By>[];
  /** What the shop holds of it in the end. */
  outcome(shop: Shop): unknown;
  expected: unknown;
}

const { member, cards, coupons } = shopSamples;
const { polo, sale, singleVariant: cap } = samples;
const PATIENCE_MS = 60_000;
const NEW_PASSWORD = 'Another#9753';

/**
 * Looks the member up anew on each call, so a polled outcome sees the latest state.
 */
const accountIn = (shop: Shop) => shop.members.get(member.id);
const wishesIn = (shop: Shop) => accountIn(shop)?.productLists[0]?.items.map(({ productId }) => productId);

const ACCOUNT: Change[] = [
  {
    name: 'the address book',
    path: 'account/address-book',
    steps: [
      ['button', 'Add Address'],
      {
        'Address NickName': 'Cabin',
        'First Name': 'Maya',
        'Last Name': 'Lindqvist',
        'Address Line 1': '9 Elm St',
        City: 'Woodstock',
        'State Abbreviation': 'VT',
        'ZIP Code': '05091',
        'Phone Number': '8025550177',
      },
      ['button', 'Save Address'],
      ['button', 'Make default, Cabin'],
      ['button', 'Make Default Address'],
      ['button', 'Delete, Mom'],
      ['button', 'Delete Address'],
      ['button', 'Edit, Studio'],
      { City: 'Salem' },
      ['button', 'Update Address'],
      /Salem/,
    ],
    // One list shows several edits at once: Mom is gone, Studio has moved to Salem, and Cabin has
    // joined at the end.
    outcome: (shop) => accountIn(shop)?.addresses.map(({ id, address }) => `${id}: ${address.city}`),
    expected: ['Home: New York', 'Studio: Salem', 'Cabin: Woodstock'],
  },
  {
    name: 'the saved cards',
    path: 'account/payments',
    steps: [
      ['button', 'Add credit card'],
      cardTexts(cards.amex, '8317'),
      ['button', 'Save credit card'],
      ['button', /^Make default, Amex.* 0005/],
      ['button', 'Make Default Card'],
      ['button', /^Delete, Master.* 4444/],
      ['button', 'Delete credit card'],
    ],
    // The card ending in 4444 is gone and the new Amex, 0005, comes last.
    outcome: (shop) => accountIn(shop)?.cards.map(({ lastDigits }) => lastDigits),
    expected: ['1111', '8431', '0005'],
  },
  {
    name: 'the name',
    path: 'account/personal-details',
    steps: [{ 'LAST NAME': 'Berg' }, ['button', 'Save']],
    outcome: (shop) => accountIn(shop)?.lastName,
    expected: 'Berg',
  },
  {
    name: 'the password',
    path: 'account/manage-password',
    steps: [
      {
        'CURRENT PASSWORD': member.password,
        'NEW PASSWORD': NEW_PASSWORD,
        'CONFIRM NEW PASSWORD': NEW_PASSWORD,
      },
      ['button', 'Update Password'],
    ],
    // The account holds a hash and not the password, so the outcome is the comparison itself.
    outcome: (shop) => passwordMatches(NEW_PASSWORD, accountIn(shop)?.passwordHash ?? ''),
    expected: true,
  },
];

/**
 * Each change starts from the bag the one before left: four lines, then one polo, then two polos
 * with a promo code, then no code. Moving or dropping one breaks those after it.
 */
const BAG: Change[] = [
  {
    name: 'a wish that goes to the bag',
    path: 'wishlist',
    // Fills the basket at the shop directly with three lines, so the wish from the screen makes
    // the fourth.
    prepare(shop) {
      for (const { variantId } of [polo, cap, sale]) shop.putInBasket(member.id, variantId);
    },
    steps: [['button', 'Add to bag']],
    outcome: (shop) => shop.readBasket(member.id)?.lines.length,
    expected: 4,
  },
  {
    name: 'the lines of the bag',
    path: 'cart',
    steps: [
      /\$429\.99/,
      ['button', 'Remove cart item'],
      /\$279\.99/,
      ['button', 'Remove cart item'],
      /\$160\.00/,
      ['button', 'Move cart item'],
      /Your Bag \(1\)/i,
    ],
    // Three of the four lines are gone by now. The amounts between the presses, $429.99, $279.99
    // and $160.00, make each press wait until the line before it has left; otherwise two presses
    // could hit the same line.
    outcome: (shop) => shop.readBasket(member.id)?.quantities,
    expected: { [polo.variantId]: 1 },
  },
  {
    name: 'the options of the bag',
    path: 'cart',
    steps: [
      ['button', 'Increase'],
      ['button', /^Gift Options/],
      ['checkbox', 'Add gift box'],
      ['checkbox', 'Add gift message'],
      { Greeting: 'Dear Ann' },
      ['checkbox', 'Reduced packaging'],
      ['button', 'Apply a Promo Code'],
      { 'Promo Code': coupons.tenPercentOff },
      ['button', 'Apply a Promo Code'],
    ],
    // The local coupons hide the sample codes of the same name, which the expected value below
    // still uses. The empty defaults let the outcome be polled even when there is no basket.
    outcome(shop) {
      const { lines = [], coupons = [], reducedPackaging } = shop.readBasket(member.id) ?? {};
      return [lines[0]?.quantity, lines[0]?.custom, coupons.map(({ code }) => code), reducedPackaging];
    },
    expected: [2, { c_greeting: 'Dear Ann', c_hasGiftBox: true }, [coupons.tenPercentOff], true],
  },
  {
    name: 'a promo code that goes',
    path: 'cart',
    steps: [
      ['button', 'Promo code applied'],
      ['button', 'Remove promo code'],
    ],
    // Needs the code applied by the change before. Without a basket this is undefined, which does
    // not equal an empty list.
    outcome: (shop) => shop.readBasket(member.id)?.coupons,
    expected: [],
  },
];

/**
 * Votes and reminders share one list of survey responses, but each belongs to one brand, so
 * neither disturbs the other's expected list. The later vote and reminder changes need the earlier
 * ones, and the sign-out comes last because the others need the member.
 */
const REST: Change[] = [
  {
    name: 'a heart',
    // None of these is a wish yet.
    path: 'shop/pindex/men-polo-shirts',
    // For You, which the listing opens over, has hearts of its own.
    steps: [/Product title/, ['button', 'Favorite']],
    // A total, so it also depends on how many wishes the account held before.
    outcome: (shop) => wishesIn(shop)?.length,
    expected: 6,
  },
  {
    name: 'a wish to be told',
    path: `product/${polo.id}`,
    steps: [
      ['radio', 'Color - Navy'],
      ['radio', 'XXL, unavailable'],
      { 'Email Address': member.email },
      ['button', 'Notify me'],
    ],
    outcome: (shop) => shop.notifyMeSignUps.map(({ email }) => email),
    expected: [member.email],
  },
  {
    name: 'the own store',
    path: 'Stores-Details?StoreID=1001',
    only: 'qm',
    steps: [['button', 'Save my store']],
    outcome: (shop) => accountIn(shop)?.profile.c_mystore,
    expected: '1001',
  },
  {
    name: 'the own store',
    path: 'account/store-locator',
    only: 'tamsel',
    steps: [{ 'Zip code': sampleZipCodes.withStores }, ['button', 'Search'], ['button', 'Save my store']],
    // The search decides which store is saved, so only the presence of one is checked, not its id.
    outcome: (shop) => Boolean(accountIn(shop)?.profile.c_mystore),
    expected: true,
  },
  {
    name: 'a vote',
    path: 'core/your-vote',
    only: 'qm',
    steps: [
      ['checkbox', 'Poll option, By the Sea'],
      ['button', 'Submit Vote'],
    ],
    outcome: (shop) => shop.surveyResponses.map(({ surveyId }) => surveyId),
    expected: [sampleSurveys.nextJourney.id],
  },
  {
    name: 'a reminder',
    path: 'calendar',
    only: 'tamsel',
    steps: [['checkbox', 'notify me']],
    outcome: (shop) => shop.surveyResponses.map(({ surveyId }) => surveyId),
    expected: [sampleSurveys.eveningEdit.id],
  },
  {
    name: 'the style quiz',
    path: 'stylequiz',
    steps: [
      ['button', 'START NOW'],
      ['checkbox', 'Style quiz option, Home'],
      ['button', 'Continue'],
      ['button', 'Bedroom'],
      ['checkbox', 'Style quiz option, Refined'],
      ['button', 'Continue'],
      ['checkbox', 'Style quiz option, Arts'],
      ['button', 'Continue'],
      ['button', 'Explore'],
    ],
    // Interests come from the last question and reach the profile with Explore, so finding them
    // shows that the quiz was saved to its end.
    outcome: (shop) => accountIn(shop)?.profile.c_vorerozivoroInterests,
    expected: ['arts'],
  },
  {
    name: 'a changed vote',
    path: 'core/your-vote',
    only: 'qm',
    steps: [
      ['checkbox', 'Poll option, In the Hills'],
      ['button', 'Update Vote'],
    ],
    // A list of exactly one answer shows that the new vote replaced the old one and was not added
    // beside it.
    outcome: (shop) => shop.surveyResponses.map(({ answer }) => answer),
    expected: [sampleSurveys.nextJourney.answers[1]],
  },
  {
    name: 'a reminder that goes',
    // Its box cannot be pressed before the reminder is answered, and until then another release's would be.
    path: 'calendar',
    only: 'tamsel',
    steps: [['checkbox', 'notify me']],
    outcome: (shop) => shop.surveyResponses,
    expected: [],
  },
  {
    name: 'a sign-out',
    path: 'account',
    steps: [
      ['button', 'Settings'],
      ['button', 'Sign Out'],
    ],
    // A Map keeps insertion order, so the last token is the newest login. After a sign-out it must
    // no longer belong to the member.
    outcome: ({ logins }) => [...logins.accessTokens.values()].at(-1)?.customerId === member.id,
    expected: false,
  },
];

/** What a member changes in a row, by what it belongs to. */
export const CHANGES = { account: ACCOUNT, bag: BAG, rest: REST };

/**
 * The default makes a change without a brand match the one asked for: for tamsel, the heart stays
 * and the vote, marked qm, drops out. A group stays in the result even if nothing in it is left.
 */
export const changesOf = <By extends Shopper>(brand: Brand, groups: Record<string, Change<By>[]>) =>
  Object.entries(groups).map(([group, changes]) => ({
    group,
    changes: changes.filter(({ only = brand }) => only === brand),
  }));

/** Makes a change, and holds it against the shop. */
export async function makeChange<By extends Shopper>(shopper: By, { shop }: Sandbox, change: Change<By>) {
  // Runs before the link opens, so that the screen loads with what the other device did.
  change.prepare?.(shop);
  await shopper.openLink(appLink(change.path));
  // The order of the checks matters: patterns and arrays are objects too, so they must be
  // recognised before the rest is taken for texts to fill in.
  for (const step of change.steps) {
    if (step instanceof RegExp) await shopper.see(step);
    else if (typeof step === 'function') await step(shopper);
    else if (Array.isArray(step)) await shopper.press(...step);
    else await shopper.fill(step);
  }
  // The shop may learn of the last press late, so this looks every 250 ms, at most 240 times, and
  // stops as soon as the outcome fits. The time spent on the waits is counted, not measured.
  for (let waited = 0; waited < PATIENCE_MS && !isEqual(change.outcome(shop), change.expected); waited += 250)
    await shopper.wait(250);
  // Running out of patience throws nothing by itself; this check fails then and shows the
  // difference.
  expect(change.outcome(shop)).toEqual(change.expected);
}
