/*
 * Compares what the app shows of a wishlist of 100 with what it shows of 300, after a relaunch for
 * the same member, then scrolls to the end. Equal texts mean that the opening shows no more as the
 * list grows.
 */
import { expect, test } from '@playwright/test';
import { productsIn } from '@/sandbox/catalogue/catalogue';
import { sampleCategories } from '@/sandbox/catalogue/samples';
import { addToWishlist } from '@/sandbox/shop/customers/wishlist';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { onPhone, signIn } from './onPhone';
import type { Phone } from './Phone';

const PHONES = [
  { bundle: 'ios', brand: 'qm' },
  { bundle: 'android', brand: 'tamsel' },
] as const;

const wishes = productsIn(sampleCategories.of2000).slice(0, 300);
const lastWish = wishes.at(-1)?.name ?? '';

async function openWishlist(phone: Phone) {
  await phone.press('tab', /^Account/);
  await phone.press('button', 'Wishlist');
  await phone.see(new RegExp(wishes[0]?.name ?? ''));
  return phone.texts();
}

for (const installation of PHONES) {
  test(
    `a wishlist of 300 opens with no more than one of 100, and can be read to its end, on ${installation.brand}’s ${installation.bundle} bundle`,
    onPhone(installation, async (phone, { shop }) => {
      const member = shop.members.get(shopSamples.member.id);
      // `to` itself is left out, so (0, 100) and (100, 300) join without a gap or a repeat.
      const giveWishes = (from: number, to: number) => {
        if (member) for (const { id } of wishes.slice(from, to)) addToWishlist(member, id);
      };
      shop.dropProductLists();
      giveWishes(0, 100);
      await signIn(phone);
      const opened = await openWishlist(phone);

      giveWishes(100, 300);
      const later = phone.quit();
      expect(await openWishlist(later)).toEqual(opened);

      await later.scrollTo(Number.POSITIVE_INFINITY);
      await later.see(new RegExp(lastWish));
      // The texts from the opening must still be there at the end, so rows are added and not
      // swapped.
      expect(later.texts()).toEqual(expect.arrayContaining(opened));
    }),
  );
}
