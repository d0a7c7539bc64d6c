/*
 * Quits the app again and again while a polo moves between bag and wishlist, then checks that no
 * item has vanished from both. The shop's basket and the wishes are read directly rather than from
 * the screen. A guest's wishes lie in the phone's storage, a member's in the shop's account. A
 * sold-out item may be missing, but only if the app's message about it was seen.
 */
import { expect, test } from '@playwright/test';
import { appLink } from '@/e2e/support/appLink';
import { samples } from '@/sandbox/catalogue/samples';
import { seeded } from '@/sandbox/catalogue/seeded';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { onPhone, signIn } from './onPhone';

const { polo, sale, dress, whiteGlove } = samples;
const { member } = shopSamples;
const GUEST_WISHES = 'GUEST_WISHLIST_ITEMS';

/** Longer than a move to the wishlist or back takes, at two seconds an answer. */
const LONGEST_MOVE_MS = 12_000;
const QUITS = 6;
const SOLD_OUT = /Some items are no longer available/;

for (const { bundle, brand, unsellable } of [
  { bundle: 'ios', brand: 'qm', unsellable: whiteGlove },
  { bundle: 'android', brand: 'tamsel', unsellable: dress },
] as const) {
  for (const by of ['guest', 'member'])
    test(
      `a ${by} of ${brand} who quits the app amid moves between bag and wishlist loses nothing unheard`,
      onPhone({ bundle, brand, answerDelay: 2000 }, async (launched, { shop }) => {
        let phone = launched;
        // Once true it stays true, across quits as well, as the message needs to be seen only
        // once.
        let hasRead = false;
        const account = by === 'member' ? shop.members.get(member.id) : undefined;
        const isInBag = (id: string) => Boolean(shop.readBasket(account?.id)?.quantities[id]);
        const isWished = (id: string) =>
          account
            ? account.productLists.some(({ items }) => items.some(({ productId }) => productId === id))
            : phone.stored(GUEST_WISHES)?.includes(`"${id}"`);

        async function look(ms: number) {
          // Looks every half second, so a message that comes and goes between two looks is missed.
          // The time is rounded up to whole steps: 1200 ms takes three, or 1500 ms.
          for (let waited = 0; waited < ms; waited += 500) {
            await phone.wait(500);
            hasRead ||= SOLD_OUT.test(phone.words());
          }
        }

        await phone.find('tab', 'Account');
        if (account) {
          await signIn(phone);
          await phone.wait(30_000);
        }
        await phone.openLink(appLink('cart'));
        await phone.see(/Your Shopping Bag is Empty/);
        // Read after the cart has been opened, and needed to put items into this very shopper's
        // basket.
        const customerId = shop.readBasket(account?.id)?.customerId ?? '';
        for (const { variantId } of [polo, sale, unsellable]) shop.putInBasket(customerId, variantId);
        shop.sellOut(sale.variantId);

        for (let quits = 0; quits < QUITS; quits++) {
          // The helpers above read this variable, so it must be set to the phone that quit()
          // returns, or they would go on asking the old one.
          phone = phone.quit();
          await phone.find('tab', 'Account');
          await phone.openLink(appLink('cart'));
          // Quits may leave the polo on either side, so the basket decides which way it moves
          // next.
          await phone.press('button', isInBag(polo.variantId) ? 'Move cart item' : 'Add to bag');
          // The next quit follows as soon as this returns, which may be amid a move, as answers
          // take two seconds.
          await look(seeded(`${brand} ${by} ${quits}`, LONGEST_MOVE_MS));
        }
        phone = phone.quit();
        await phone.find('tab', 'Account');
        await phone.openLink(appLink('cart'));
        await look(30_000);

        const lines = hasRead ? [polo, unsellable] : [polo, unsellable, sale];
        const lost = lines.filter(({ variantId }) => !isInBag(variantId) && !isWished(variantId));
        expect(lost).toEqual([]);
      }),
    );
}
