/*
 * Checks a product's page on the phone for three things: how its row of pictures moves, where the
 * picture stands after scrolling, and how often the page is drawn. Each test waits for the Account
 * tab before it opens the product by link.
 */
import { expect, test } from '@playwright/test';
import { watchDrawings } from '@/e2e/bench/watchDrawings';
import { appLink } from '@/e2e/support/appLink';
import { samples } from '@/sandbox/catalogue/samples';
import { onPhone } from './onPhone';

// The usual width in pixels, which is no whole number of points.
const width = 1080 / 2.625;

test(
  'every picture of a product can be reached on Android, in both directions',
  onPhone({ bundle: 'android', screen: { width } }, async (phone) => {
    await phone.find('tab', 'Account');
    await phone.openLink(appLink(`product/${samples.polo.id}`));
    const dragBy = (distance: number) => phone.drag('button', 'Expand product image', distance);

    const pages: number[] = [];
    // From page 0, three drags lead to page 3 and the fourth stays there; on the way back, the
    // last one stays at 0. Dividing by the width and rounding turns an offset of about 823 into
    // page 2.
    for (const distance of [100, 100, 100, 100, -100, -100, -100, -100])
      pages.push(Math.round((await dragBy(distance)) / width));
    expect(pages).toEqual([1, 2, 3, 3, 2, 1, 0, 0]);
  }),
);

test(
  'the picture of a product takes presses where it stands, however the page was scrolled',
  onPhone({ bundle: 'ios' }, async (phone) => {
    await phone.find('tab', 'Account');
    await phone.openLink(appLink(`product/${samples.polo.id}`));
    const topOfPicture = async () =>
      phone.views.placeOf(await phone.find('button', 'Expand product image')).y;

    // Measured before any scrolling, as the value that each later position must equal.
    const top = await topOfPicture();
    for (const y of [300, 120, 0]) {
      await phone.scrollTo(y);
      expect(await topOfPicture()).toBe(top);
    }
  }),
);

test(
  'a press on a product’s page draws only what it changes',
  onPhone({ bundle: 'android' }, async (phone) => {
    await phone.find('tab', 'Account');
    await phone.openLink(appLink(`product/${samples.polo.id}`));
    let pages = 0;
    watchDrawings(phone, (name) => {
      if (name === 'PDPComponent') pages += 1;
    });
    // With the choice, and with what the shop says of it.
    await phone.press('radio', 'M');
    expect(pages).toBe(2);

    await phone.press('button', 'Add to bag');
    await phone.find('button', 'View my bag');
    // Reset only once the button has appeared, so drawings caused by adding to the bag don't count
    // towards the move to the bag.
    pages = 0;
    await phone.press('button', 'View my bag');
    await phone.see(/Subtotal/);
    expect(pages).toBe(0);
  }),
);
