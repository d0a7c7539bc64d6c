/*
 * Covers Android replacing the window while the app runs on. In one test the open product and the
 * way back from it must survive; in the other the new window brings a link, which must open its
 * product.
 */
import { test } from '@playwright/test';
import { appLink } from '@/e2e/support/appLink';
import { samples } from '@/sandbox/catalogue/samples';
import { onPhone } from './onPhone';

const polo = appLink(`product/${samples.polo.id}`);

test(
  'the app goes on where it was when Android renews its window',
  onPhone({ bundle: 'android' }, async (phone) => {
    await phone.find('tab', 'Account');
    await phone.openLink(polo);
    await phone.find('button', 'Expand product image');

    await phone.renewWindow();
    await phone.find('button', 'Expand product image');
    // Goes beyond what is shown: the renewed window must also take presses and still know what
    // lies behind the product.
    await phone.press('button', /^Back/);
    await phone.press('tab', 'Account');
    await phone.press('button', 'Sign in');
    await phone.find('textbox', 'Password');
  }),
);

test(
  'a link opens in the new window of an app that ran on without one',
  onPhone({ bundle: 'android' }, async (phone) => {
    await phone.press('tab', 'Account');
    await phone.renewWindow(polo);
    await phone.find('button', 'Expand product image');
  }),
);
