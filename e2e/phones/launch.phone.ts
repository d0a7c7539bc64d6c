/*
 * Tests how the app starts, and starts again, at awkward moments: with slow answers, after being
 * quit during a sign-in, and in the background of an iPhone. The slow ones hold back the sandbox's
 * answers with `answerDelay` and poll at short intervals, to act or check while something is still
 * under way. The last test counts the loops that run on after a sign-in.
 */
import { expect, test } from '@playwright/test';
import { appLink } from '@/e2e/support/appLink';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { onPhone, signIn } from './onPhone';
import { Phone } from './Phone';

const { member } = shopSamples;

test(
  'a link to the bag goes on loading until a slow login service knows the guest',
  onPhone({ bundle: 'ios', answerDelay: 4000 }, async (phone) => {
    // Outlasts one answer's 4000 ms, but not two in a row, which take 8000.
    await phone.wait(5000);
    await phone.openLink(appLink('cart'));
    while (!/Your Shopping Bag is Empty/.test(phone.words())) {
      expect(phone.words()).not.toMatch(/went wrong/);
      await phone.wait(250);
    }
  }),
);

test(
  'an app that is quit while a sign-in takes the bag along comes back with it',
  onPhone({ bundle: 'android', answerDelay: 400 }, async (phone, { shop, requests }) => {
    await phone.find('tab', 'Account');
    await phone.openLink(appLink(`product/${samples.polo.id}`));
    await phone.press('radio', 'Color - Navy');
    await phone.press('radio', 'M');
    await phone.press('button', /^Add to bag/i);
    await phone.see(/Item Added to Bag/);
    await phone.openLink(appLink('sign-in'));
    await phone.fill({ 'Email Address': member.email, Password: member.password });
    // Emptied in place, as the loop below watches this same array for the merge.
    requests.length = 0;
    await phone.press('button', 'Sign In');
    while (!requests.some(({ path }) => path.endsWith('/merge'))) await phone.wait(50);

    const next = phone.quit();
    await next.find('tab', 'Account');
    await next.openLink(appLink('cart'));
    await next.see(/Your Bag \(1\)/);
    // Gathers the lines of all baskets, whoever owns them, and the match compares their number
    // too, so a second copy left anywhere fails the test.
    const lines = [...shop.baskets.values()].flatMap((basket) => basket.lines);
    expect(lines).toMatchObject([{ variantId: samples.polo.variantId, quantity: 1 }]);
  }),
);

test(
  'an iPhone that launches the app in the background has it drawn, and later as at any other launch',
  onPhone({ bundle: 'ios', isInBackground: true }, async (phone, sandbox) => {
    await phone.find('tab', 'Account');
    await phone.comeBack();
    await phone.press('tab', 'Account');

    // A second phone on the same sandbox, launched as usual, is the measure for the first.
    const usual = await Phone.launch(sandbox, { bundle: 'ios' });
    await usual.press('tab', 'Account');
    expect(phone.places()).toEqual(usual.places());
  }),
);

test(
  'after a sign-in, nothing turns on and on where nobody sees it',
  onPhone({ bundle: 'android' }, async (phone) => {
    await signIn(phone);
    await phone.wait(5000);
    expect(phone.loops).toBe(0);
    // What has rested there begins anew.
    await phone.press('tab', /^Account/);
    expect(phone.loops).toBeGreaterThan(0);
  }),
);
