/*
 * Covers what becomes of sheets when something else happens: a sign-in, a link, a screen reader or
 * a finger that keeps dragging. Most tests open a sheet, interrupt it, and then use the page or
 * the sheet again to show what is left. Stock and baskets are set directly in the shop, before the
 * page that shows them is opened.
 */
import { expect, test } from '@playwright/test';
import { appLink } from '@/e2e/support/appLink';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { onPhone, signIn } from './onPhone';
import type { Phone } from './Phone';

/** Once these have sold out, the only cap like `CAP` comes in one size, and so goes straight into the bag. */
const OTHER_CAPS = ['200116101', '200116201', '200117101', '200117201', '200117301'];
const CAP = '200118';

for (const installation of [
  { bundle: 'ios', brand: 'qm' },
  { bundle: 'ios', brand: 'tamsel' },
  { bundle: 'android', brand: 'qm' },
] as const) {
  const name = `${installation.brand} on the ${installation.bundle} bundle`;

  test(
    `a guest of ${name} takes a similar item in place of a sold-out one, and goes to the bag`,
    onPhone(installation, async (phone, { shop }) => {
      // Has to come before the product is opened, so that the similar items are chosen from the
      // reduced stock.
      for (const id of OTHER_CAPS) shop.stock.set(id, 0);
      await phone.find('tab', 'Account');
      await phone.openLink(appLink(`product/${CAP}`));
      await phone.press('radio', 'Color - Camel, unavailable');
      await phone.press('button', 'See Similar Items');
      await phone.press('button', 'Add to bag');
      await phone.press('button', 'View my bag');
      await phone.press('button', 'Checkout');
    }),
  );

  test(
    `a sheet that leads a guest of ${name} to the sign-in has gone when they are back`,
    onPhone(installation, async (phone) => {
      await phone.find('tab', 'Account');
      await phone.openLink(appLink(`product/${samples.polo.id}`));
      await phone.scroll();
      await phone.press('button', 'START NOW');
      await phone.press('button', 'Sign in');
      // Finding the password field shows that the sign-in has opened, before it is closed again.
      await phone.find('textbox', 'Password');
      await phone.press('button', /^Close/);
      await phone.press('button', 'START NOW');
      // The sheet was opened twice, so its title would be there a second time if the first sheet
      // had stayed.
      expect(phone.texts().filter((text) => text === 'My Style Preferences')).toHaveLength(1);
    }),
  );

  // The other brand searches on a tab.
  for (const path of installation.brand === 'qm' ? ['search', 'chat'] : ['chat']) {
    test(
      `a link to ${path} leaves the sheets of a page of ${name} as they were`,
      onPhone(installation, async (phone) => {
        await phone.find('tab', 'Account');
        await phone.openLink(appLink(`product/${samples.polo.id}`));
        await phone.press('radio', 'Color - Navy');
        await phone.press('radio', 'XXL, unavailable');
        await phone.press('button', 'See Similar Items');
        await phone.openLink(appLink(path));
        // The first press only puts the keyboard away.
        for (const name of path === 'search' ? ['Cancel', 'Cancel'] : ['Close'])
          await phone.press('button', name);

        // This button belongs to the sheet of similar items, so pressing it shows that the sheet
        // outlived the link. Choosing M and adding to the bag then shows that the page beneath
        // still works.
        await phone.press('button', 'Close modal');
        await phone.press('radio', 'M');
        await phone.press('button', /^Add to bag/i);
        await phone.see(/Item Added to Bag/);
      }),
    );
  }
}

for (const bundle of ['ios', 'android'] as const)
  test(
    `a screen reader closes the sheets that only tell something on the ${bundle} bundle`,
    onPhone({ bundle, hasScreenReader: true }, async (phone, { shop }) => {
      // Presses a button, waits for its message, closes the sheet and makes sure that the message
      // has gone. Without that last check, a sheet that ignored the button would pass.
      const pressToRead = async (name: string, message: RegExp) => {
        await phone.press('button', name);
        await phone.see(message);
        await phone.press('button', 'Close modal');
        expect(phone.words()).not.toMatch(message);
      };
      await signIn(phone);
      shop.putInBasket(shopSamples.member.id, samples.polo.variantId);
      await phone.openLink(appLink('cart'));
      // The second step relies on the first, which takes the polo from the bag to the wishlist,
      // from where it is added back. With the m flag, ^ and $ ask for a line that holds just the
      // message.
      await pressToRead('Move cart item', /^Added to Wishlist$/m);
      await pressToRead('Add to bag', /^Added to Bag$/m);

      await phone.openLink(appLink('core/your-vote'));
      await phone.press('checkbox', 'Poll option, By the Sea');
      await pressToRead('Submit Vote', /THANK YOU FOR SUBMITTING YOUR VOTE/);
    }),
  );

/**
 * Signs in first, as the profile belongs to an account, and leaves the wheel open for the link to
 * arrive at.
 */
const openWheel = async (phone: Phone) => {
  await signIn(phone);
  await phone.openLink(appLink('account/profile'));
  await phone.press('spinbutton', 'Month picker');
};

/** A sheet within a page that was presented itself. */
const openStoredData = async (phone: Phone) => {
  await phone.press('button', 'development menu');
  await phone.press('button', 'Cookie / AsyncStorage Manager');
  await phone.press('button', 'Sensitive Info - View');
};

for (const { place, open } of [
  { place: 'a select wheel', open: openWheel },
  { place: 'a sheet of a modal', open: openStoredData },
])
  test(
    `a link that arrives at ${place} on an iPhone shows its page, which can be used`,
    onPhone({ bundle: 'ios' }, async (phone) => {
      await phone.find('tab', 'Account');
      await open(phone);
      await phone.openLink(appLink(`product/${samples.polo.id}`));
      // Seeing the page wouldn't be enough: choosing a colour and opening the size chart show that
      // it takes presses and can present a sheet of its own.
      await phone.press('radio', 'Color - Navy');
      await phone.press('button', 'Size chart');
    }),
  );

test(
  'a sign-in that succeeds under a restless finger leaves nothing over the bag on the ios bundle',
  onPhone({ bundle: 'ios', answerDelay: 2000 }, async (phone) => {
    const { email, password } = shopSamples.member;
    await phone.find('tab', 'Account');
    await phone.openLink(appLink('cart'));
    await phone.press('button', 'Sign in');
    await phone.fill({ 'Email Address': email, Password: password });
    await phone.press('button', 'Sign In');
    // Not awaited, so that the dragging goes on while the sign-in waits for its answers, which
    // take two seconds each.
    phone.dragSheet();
    await phone.wait(30_000);
    // Leaving the bag by the tab and finding the member's orders shows both that the app still
    // responds and that the sign-in succeeded.
    await phone.press('tab', 'Account');
    await phone.find('button', 'Orders/Returns');
  }),
);
