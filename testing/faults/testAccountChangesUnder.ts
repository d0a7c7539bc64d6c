/*
 * Signs a sample member in at a new sandbox shop, makes an account change or signs out, and then
 * does so again with one request broken at a time. A pass without faults comes first, because the
 * shop's log of it supplies the requests to break. `begin` sets up an attempt and hands back the
 * functions that drive it. The attempts share one phone, so they have to run one after another.
 */
import { getEmailPassword, setEmailPassword } from '@/commerce/storage/credentials';
import { samples } from '@/sandbox/catalogue/samples';
import type { Failure } from '@/sandbox/http/breakages';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { logout } from '@/state/account/logout';
import { fetchSavedPayments } from '@/state/account/savedPayments';
import { addToCart } from '@/state/cart/addToCart';
import { getAccountAddresses, getCustomerId, getSavedPayments } from '@/state/selectors/account';
import { getCartItems } from '@/state/selectors/cart';
import { getWishlistData } from '@/state/selectors/wishlist';
import { signInAs } from '@/testing/commerce';
import { resetDevice } from '@/testing/device';
import { sandbox } from '@/testing/sandbox';
import { type AccountChange, accountChanges } from './accountChanges';
import { expectNextReadTrue, expectNothingLoading, expectSameShopper } from './invariants';
import { Phone } from './Phone';
import { launch } from './poloRoad';
import { settle } from './settle';
import { targetsSince, withBroken } from './targets';

const CHANGE_TIMEOUT_MS = 60_000;
const { member } = shopSamples;
const phone = new Phone();

/**
 * A bare status 200 still reads as an answer; named failures such as 'repeat' and a status such as
 * 500 do not.
 */
const hasAnswer = (failure: Failure) => typeof failure === 'object' && failure.status === 200;

export function accountAtShop() {
  const account = sandbox().shop.members.get(member.id);
  if (!account) throw new Error('The shop has lost its member.');
  return account;
}

/**
 * The running app quits before the device and the sandbox are reset, and sign-in comes before
 * launch, so that the app starts with the member's session. The cards are fetched last, as
 * `expectListsTrue` compares them with the shop's.
 */
export async function signInAfresh(phone: Phone) {
  phone.quit();
  resetDevice();
  globalThis.__TEST__.resetSandbox();
  await settle(() => signInAs(member));
  await setEmailPassword(member.email, member.password);
  await launch(phone);
  await settle(() => fetchSavedPayments(phone.store.dispatch));
}

/** Opens the change's screen in a new shop, with the input typed or the sheet open. */
async function begin(change: AccountChange) {
  await signInAfresh(phone);
  const onSaved = jest.fn();
  // A banner has gone again by the time all is quiet.
  let hasShownError = false;
  const screen = await phone.open(() => {
    const state = change.useScreen(onSaved);
    // Once true, this stays true through later renders until `submit` clears it.
    hasShownError ||= state.showsError;
    return state;
  });
  await settle(() => screen.state().prepare());

  const tookEffect = () => change.tookEffect(accountAtShop(), phone.store.getState());

  async function submit() {
    // Kept from before the submit, to check below that a failed attempt leaves the typed input as
    // it was.
    const { input } = screen.state();
    hasShownError = false;
    await settle(() => screen.state().submit());
    // A screen with an input succeeds by calling `onSaved` or by going back. One without an input
    // has neither sign here, so it counts as successful when no error was shown.
    const showsSuccess = input ? onSaved.mock.calls.length > 0 || screen.hasGoneBack() : !hasShownError;

    expectNothingLoading(phone, { showsSuccess, isLoading: screen.state().isLoading });
    await expectSameShopper(phone, member.id);
    expectListsTrue();
    if (showsSuccess) {
      // Success on screen is not enough: the change must also show in the shop's account and the
      // app's state.
      expect({ tookEffect: tookEffect() }).toEqual({ tookEffect: true });
      await change.expectAfterSuccess?.();
    } else {
      expect({ hasShownError, input: screen.state().input }).toEqual({ hasShownError: true, input });
    }
    return showsSuccess;
  }

  // Drops the result of the second submit, which may end either way if the first had reached the
  // shop. The caller checks `tookEffect` afterwards.
  async function tryAgain() {
    await settle(() => screen.state().prepare());
    await submit();
  }

  return { submit, tryAgain, tookEffect };
}

/** Whatever became of a change, the lists show what the shop holds. */
function expectListsTrue() {
  const state = phone.store.getState();
  const idsOf = (entries: { id?: string }[] = []) => entries.map(({ id }) => id);
  // Compares ids in order, so a missing, extra or moved entry fails. A list that is undefined
  // counts as empty.
  expect(idsOf(getAccountAddresses(state))).toEqual(idsOf(accountAtShop().addresses));
  expect(idsOf(getSavedPayments(state))).toEqual(idsOf(accountAtShop().cards));
}

/** Makes each change to an account once without faults, and then once for each of its requests, breaking that one. */
export function testAccountChangesUnder(failure: Failure): void {
  describe('the account', () => {
    // Under a status of 200 the changes marked `takesAnyAnswer` are left out; under 500 all of
    // them run.
    test.each(accountChanges.filter(({ takesAnyAnswer }) => !(takesAnyAnswer && hasAnswer(failure))))(
      'holds whichever request of $name is broken',
      async (change) => {
        const unbroken = await begin(change);
        const earlier = sandbox().requests.length;
        expect(await unbroken.submit()).toBe(true);

        // A request sent twice gives two targets, with `skip` 0 and 1, so that each sending is
        // broken in its own new shop.
        for (const target of targetsSince(earlier)) {
          const { submit, tryAgain, tookEffect } = await begin(change);
          // A shopper who is shown an error tries again, whether or not the change was made.
          if (!(await withBroken(target, failure, submit))) await tryAgain();
          expect({ ...target, tookEffect: tookEffect() }).toEqual({
            ...target,
            tookEffect: true,
          });
        }
      },
      CHANGE_TIMEOUT_MS,
    );

    test(
      'leaves nothing on the phone whichever request of a sign-out is broken',
      async () => {
        async function signOut() {
          await settle(() => logout(phone.store.dispatch));
          const state = phone.store.getState();
          // `toEqual` passes over undefined properties, so leaving out the customer id, addresses
          // and password demands that they be undefined, while the other lists must be empty.
          expect({
            customerId: getCustomerId(state),
            addresses: getAccountAddresses(state),
            cards: getSavedPayments(state),
            wishes: getWishlistData(state)?.items ?? [],
            lines: getCartItems(state),
            password: await getEmailPassword(),
          }).toEqual({ cards: [], wishes: [], lines: [] });
          expectNothingLoading(phone, { showsSuccess: true });
          await expectNextReadTrue(phone);
        }

        const begin = async () => {
          await signInAfresh(phone);
          // Puts a line in the bag, so that the sign-out has one to clear.
          await settle(() => addToCart(phone.store.dispatch, samples.polo.variantId));
        };
        await begin();
        const earlier = sandbox().requests.length;
        await signOut();

        for (const target of targetsSince(earlier)) {
          await begin();
          // The same expectations hold as without a fault: a broken request may not keep anything
          // on the phone.
          await withBroken(target, failure, signOut);
        }
      },
      CHANGE_TIMEOUT_MS,
    );
  });
}
