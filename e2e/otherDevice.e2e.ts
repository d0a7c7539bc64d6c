/*
 * Guards against the app overwriting newer data with its own older copy of a member. In each round
 * the member's record is changed directly in the shop, as if on the website, then one thing is
 * changed through the app, and the whole record must equal the website's version plus that one
 * change. All rounds run in one session of the app, so whatever it remembers from earlier rounds
 * is out of date. A table lists the changes, each with its screen, its steps and its effect on the
 * record.
 */
import type { Page } from '@playwright/test';
import { pick } from 'es-toolkit/object/pick';
import type { App } from '@/e2e/support/App';
import { appLink } from '@/e2e/support/appLink';
import { field } from '@/e2e/support/checkout';
import { button } from '@/e2e/support/locators';
import { signIn } from '@/e2e/support/signIn';
import { answerForTheHome } from '@/e2e/support/styleQuiz';
import { expect, test } from '@/e2e/support/test';
import { sampleStores } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import type { Member } from '@/sandbox/shop/types';

/** All that the shop holds of a member and the member can change. */
const recordOf = (account: Member) =>
  structuredClone(
    pick(account, [
      'email',
      'firstName',
      'lastName',
      'profile',
      'addresses',
      'preferredAddressId',
      'defaultCardId',
    ]),
  );

type AccountRecord = ReturnType<typeof recordOf>;

/** Puts something new into every field, as the member would on the website. */
function changeOnWebsite(account: Member, round: number) {
  // The round makes the values differ each time: round 2 gives the letter c, the first name Mayac,
  // day 3 and 3 Elm St. It must stay a single digit for the phone numbers and below eight for a
  // letter.
  const letters = 'abcdefgh'[round] ?? '';
  // Changes the shop's own object in place, so the app gets these values the next time it asks.
  Object.assign(account, {
    email: `maya.${letters}@example.com`,
    firstName: `Maya${letters}`,
    lastName: `Berg${letters}`,
  });
  // The store alternates between the first two samples: the second in round 0, the first in round
  // 1.
  Object.assign(account.profile, {
    phone_mobile: `212555010${round}`,
    gender: 1 + round,
    c_day: 1 + round,
    c_month: 1 + round,
    c_mystore: Object.values(sampleStores)[(round + 1) % 2],
  });
  // Only the inner address is replaced. The entries themselves remain, so the steps can still find
  // Studio and Mom.
  for (const saved of account.addresses) {
    saved.address = {
      first_name: `Ann${letters}`,
      last_name: `Holm${letters}`,
      company_name: `Company ${letters}`,
      address1: `${1 + round} Elm St`,
      address2: `Floor ${1 + round}`,
      city: `Salem${letters}`,
      state_code: 'MA',
      postal_code: `0197${round}`,
      country_code: 'US',
      phone: `617555010${round}`,
    };
  }
}

interface Write {
  name: string;
  path: string;
  /**
   * Receives the member after the website's change, so the steps can check that a form shows the
   * new values.
   */
  use(page: Page, account: Member): Promise<unknown>;
  /** Makes the one change that the shopper has made in the app. */
  change(record: AccountRecord): void;
}

/**
 * The position of an entry is its round, so moving one changes the values it meets.
 */
const WRITES: Write[] = [
  {
    name: 'a store is saved',
    path: 'Stores-Details?StoreID=1001',
    use: (page) => button(page, 'Save my store').click(),
    change: ({ profile }) => void Object.assign(profile, { c_mystore: '1001' }),
  },
  {
    name: 'the first name is changed in the profile',
    path: 'account/profile',
    async use(page, { firstName, email }) {
      // The form must show the website's values before anything is typed, in round 1 the name
      // Mayab. Saving an older form would send stale fields back.
      await expect(field(page, 'First Name')).toHaveValue(firstName);
      await expect(field(page, 'Email')).toHaveValue(email);
      await field(page, 'First Name').fill('Mary');
      await button(page, 'Save changes').click();
      await expect(button(page, 'Save changes')).toBeHidden();
    },
    change: (record) => void Object.assign(record, { firstName: 'Mary' }),
  },
  {
    name: 'the last name is changed in the personal details',
    path: 'account/personal-details',
    async use(page, { lastName }) {
      await expect(field(page, 'LAST NAME')).toHaveValue(lastName);
      await field(page, 'LAST NAME').fill('Stone');
      await button(page, 'Save').click();
      await expect(page.getByText('Changes Saved')).toBeVisible();
    },
    change: (record) => void Object.assign(record, { lastName: 'Stone' }),
  },
  {
    name: 'an address gets another phone number',
    path: 'account/address-book',
    async use(page, { addresses }) {
      await button(page, 'Edit, Studio').click();
      // Studio is the second address, and in round 3 its city must read Salemd.
      await expect(field(page, 'City')).toHaveValue(addresses[1]?.address.city ?? '');
      await field(page, 'Phone Number').fill('8025550177');
      await button(page, 'Update Address').click();
      await expect(button(page, 'Update Address')).toBeHidden();
    },
    // Only the phone differs; the name, street and city must stay as the website left them.
    change: ({ addresses }) => void Object.assign(addresses[1]?.address ?? {}, { phone: '8025550177' }),
  },
  {
    name: 'another address becomes the default',
    path: 'account/address-book',
    async use(page) {
      await button(page, 'Make default, Mom').click();
      await button(page, 'Make Default Address').click();
    },
    // The website's changes don't touch the default address or card, so these choices carry over
    // into later rounds.
    change: (record) => void Object.assign(record, { preferredAddressId: 'Mom' }),
  },
  {
    name: 'another card becomes the default',
    path: 'account/payments',
    async use(page) {
      await button(page, 'Make default, Master Ending in 4444').click();
      await button(page, 'Make Default Card').click();
    },
    change: (record) => void Object.assign(record, { defaultCardId: 'master' }),
  },
  {
    name: 'the style quiz is taken',
    path: 'stylequiz',
    async use(page) {
      await answerForTheHome(page);
      await button(page, 'Explore').click();
    },
    change: ({ profile }) =>
      void Object.assign(profile, {
        c_vorerozivoroDivision: ['home'],
        c_vorerozivoroStyle: ['home_refined'],
        c_vorerozivoroBrand: [],
        c_vorerozivoroInterests: ['arts'],
      }),
  },
];

const openScreen = (app: App, path: string) => app.openLink(appLink(path));

test('what a member changes on the website while the app is open outlasts every change in the app', {
  tag: '@slow-network',
}, async ({ app, page, sandbox }) => {
  const account = sandbox.shop.members.get(shopSamples.member.id);
  if (!account) throw new Error('The shop has no sample member');
  await app.launch();
  await signIn(page);

  for (const [round, { name, path, use, change }] of WRITES.entries()) {
    await test.step(name, async () => {
      changeOnWebsite(account, round);
      // Taken after the website's change and before the app's. It is a deep copy, so applying the
      // change to it leaves the shop's record alone.
      const expected = recordOf(account);
      change(expected);
      await openScreen(app, path);
      await use(page, account);
      // Polled, as a write may reach the shop after the screen has moved on. Comparing the full
      // record also catches a field that the app sent along with an old value.
      await expect.poll(() => recordOf(account)).toEqual(expected);
    });
  }
});
