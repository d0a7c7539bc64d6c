/*
 * Walks members and guests through whole journeys in an app whose text is enlarged 1.3 or 2 times,
 * in several tests on a screen of a set, narrow width. A journey runs from top to bottom on one
 * phone, so each step starts from the screen that the one before has left. Few steps assert
 * anything themselves: apart from two expectations, a test passes when its presses, finds and sees
 * go through. Where a journey needs a certain state, such as a full bag, it is put straight into
 * the sandbox's shop.
 */
import { expect, test } from '@playwright/test';
import { appLink } from '@/e2e/support/appLink';
import { SECURITY_CODE } from '@/e2e/support/payment';
import { sampleCategories, samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { onPhone, signIn } from './onPhone';

/**
 * Two pairs and not all four combinations; with two text sizes and the two tests in the loops
 * below, they make 2 × 2 × 2 = 8 tests. The `as const` keeps bundle and brand literal, so that an
 * entry can be spread into the options without widening to plain strings.
 */
const PHONES = [
  { bundle: 'ios', brand: 'qm' },
  { bundle: 'android', brand: 'tamsel' },
] as const;

for (const installation of PHONES) {
  for (const fontScale of [1.3, 2]) {
    // Brand and text size both stand in the title, as Playwright refuses two tests of one title in
    // a file.
    test(
      `a member of ${installation.brand} fills in the profile, and finds settings, filters and stores with text at ${fontScale}`,
      onPhone({ ...installation, screen: { fontScale } }, async (phone, { shop }) => {
        await signIn(phone);
        await phone.press('tab', /^Account/);
        for (const tab of ['Wishlist', 'Orders/Returns', 'Settings']) await phone.press('button', tab);
        await phone.press('button', 'Addresses');
        await phone.see(/Add Address/i);
        await phone.openLink(appLink('account/wallet'));
        await phone.see(/Add New Payment Method/i);
        await phone.see(/Delete/);

        await phone.openLink(appLink('account/profile'));
        await phone.pick('Month picker', 'February');
        await phone.pick('Day picker', '09');
        await phone.pick('Gender picker', 'Female');
        await phone.press('button', 'Save changes');
        // February arrives as 2, '09' as the number 9 and Female as 2. The shop's own record is
        // read, once and without waiting, so the press before has to last until the save is done.
        // An unknown member would give undefined, which fails the match.
        expect(shop.members.get(shopSamples.member.id)?.profile).toMatchObject({
          c_month: 2,
          c_day: 9,
          gender: 2,
        });

        await phone.openLink(appLink(`shop/pindex/${sampleCategories.of120}`));
        await phone.press('button', 'Filter & Sort');
        await phone.press('button', 'Color');
        await phone.press('checkbox', /Purple/);
        await phone.press('button', 'Apply (1)');
        await phone.see(/Remove filter refinement/);

        await phone.openLink(appLink('cart/cart-items/find-store'));
        await phone.see(/View all stores/);
        // Reads the texts of the moment and doesn't wait, so it has to follow the see above.
        expect(phone.drawnTexts()).toContain('30 Miles');
        await phone.type('Zip code', '10012');
        await phone.press('button', 'Search');
        await phone.see(/Book appointment/i);
      }),
    );

    test(
      `what a full bag of ${installation.brand} costs, the wardrobe’s filters and the inbox fit a narrow phone with text at ${fontScale}`,
      onPhone({ ...installation, screen: { fontScale, width: 375 } }, async (phone, { shop }) => {
        await signIn(phone);
        shop.putInBasket(shopSamples.member.id, samples.polo.variantId, 10);
        await phone.openLink(appLink('cart'));
        await phone.press('button', /^Apply a Promo/);
        await phone.type('Promo Code', shopSamples.coupons.twentyFiveOffHundred);
        await phone.press('button', 'Apply a Promo Code');
        // Waits for the promo code to be in force before going on to the checkout.
        await phone.find('button', 'Remove promo code');
        await phone.press('button', 'Checkout');
        await phone.see(/Payment options at Checkout/);

        await phone.openLink(appLink('wardrobe'));
        await phone.see(/Kids & Baby/);
        await phone.openLink(appLink('inbox'));
        await phone.see(/With Our Compliments/);
      }),
    );
  }
}

test(
  'what clears a password stands beside what shows it, with text at 2',
  onPhone({ bundle: 'ios', screen: { fontScale: 2 } }, async (phone) => {
    await phone.find('tab', 'Account');
    await phone.openLink(appLink('join'));
    await phone.type('Password', 'Ab#');
    await phone.look('password');
  }),
);

test(
  'a guest’s account welcomes them in whole words on the narrowest phones, with text at 2',
  onPhone({ bundle: 'ios', screen: { fontScale: 2, width: 320 } }, async (phone) => {
    await phone.press('tab', 'Account');
    await phone.see(/Account Benefits/);
  }),
);

test(
  'a guest reads the whole sheet that stands before the style quiz, and every icon’s name, with text at 2',
  onPhone({ bundle: 'android', screen: { fontScale: 2, width: 360 } }, async (phone) => {
    await phone.find('tab', 'Account');
    await phone.openLink(appLink(`product/${samples.polo.id}`));
    await phone.scroll();
    await phone.press('button', 'START NOW');
    await phone.press('button', 'Sign in');
    await phone.press('button', /^Close/);
    await phone.press('tab', 'Account');
    await phone.press('button', 'Choose app icon');
    await phone.press('button', 'App icon, White');
  }),
);

test(
  'who signs in at the checkout is invited to the style quiz after the order, with text at 2',
  onPhone({ bundle: 'ios', brand: 'tamsel', screen: { fontScale: 2 } }, async (phone, { shop }) => {
    shop.dropStyleAnswers();
    await phone.find('tab', 'Account');
    await phone.openLink(appLink(`product/${samples.polo.id}`));
    await phone.press('radio', 'Color - Navy');
    await phone.press('radio', 'M');
    await phone.press('button', /^Add to bag/i);
    await phone.press('button', /view.*bag/i);
    await phone.press('button', 'Checkout');
    // The pattern takes both 'Checkout' and 'Proceed to Checkout', whichever the button says here.
    await phone.press('button', /^(Proceed to )?Checkout/);
    await phone.press('button', 'Sign in');
    await phone.fill({ 'Email Address': shopSamples.member.email, Password: shopSamples.member.password });
    // The two labels differ by one capital: 'Sign in' led to the form, 'Sign In' sends it.
    await phone.press('button', 'Sign In');
    await phone.press('button', 'Save & Continue');
    await phone.press('radio', /^Delivery option - Standard/);
    await phone.press('button', 'Save & Continue');
    await phone.fill({ CVV: SECURITY_CODE });
    await phone.press('button', 'Place Order');
    await phone.see(/Customize your experience/);
    await phone.press('button', 'START NOW');
  }),
);

test(
  'a member takes the style quiz with text at 2',
  onPhone({ bundle: 'android', screen: { fontScale: 2, width: 375 } }, async (phone) => {
    await signIn(phone);
    await phone.openLink(appLink('stylequiz'));
    await phone.press('button', 'START NOW');
    for (const choice of ['Home', 'Bedroom', 'Refined', 'Philanthropy']) {
      // Bedroom is a button that moves on by itself, while the others are checkboxes that need
      // Continue. So the presses run Home, Continue, Bedroom, Refined, Continue, Philanthropy,
      // Continue, which makes seven before Explore is looked for.
      if (choice === 'Bedroom') await phone.press('button', choice);
      else {
        await phone.press('checkbox', `Style quiz option, ${choice}`);
        await phone.press('button', 'Continue');
      }
    }
    await phone.find('button', 'Explore');
  }),
);
