/*
 * Checks against the sandbox backend that launch replaces an older token, for a guest with a bag
 * and for a member with saved credentials. Each case stores the old token first, then runs the
 * migration and reads back what was stored.
 */
import { setEmailPassword, setToken } from '@/commerce/storage/credentials';
import { samples } from '@/sandbox/catalogue/samples';
import type { Failure } from '@/sandbox/http/breakages';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { newClient, olderGuestToken, quantitiesOf, storedToken } from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';
import { migrateTokenToSLASToken } from './migrateTokenToSLASToken';

const { member } = shopSamples;
const polo = samples.polo.variantId;

describe('a token of the older scheme', () => {
  it.each<[string, Failure | undefined]>([
    ['at once', undefined],
    ['after a dropped connection', 'drop'],
    ['after an outage', { status: 503 }],
  ])('is replaced at launch, with the guest’s bag %s', async (_name, failure) => {
    await setToken(await olderGuestToken());
    const client = newClient();
    await client.addLines([{ productId: polo, quantity: 2 }]);
    if (failure) sandbox().breakRequest('/baskets/reference', failure);

    await migrateTokenToSLASToken();
    // After a broken request one more cart fetch may still fail, so its error is dropped and only
    // the state after it counts.
    if (failure) await client.fetchCart().catch(() => undefined);

    expect((await storedToken()).token.isSLAS).toBe(true);
    // The two polos must survive the change of token.
    expect(quantitiesOf(await client.fetchCart())).toEqual({ [polo]: 2 });
  });

  it('is replaced at launch by signing the member in again', async () => {
    // With no `isSLAS` and a type other than guest, this token leads to the sign-in branch.
    await setToken({ token: { auth_type: 'registered', customer_id: member.id }, expiresAt: new Date() });
    // That branch runs only if credentials are saved.
    await setEmailPassword(member.email, member.password);

    await migrateTokenToSLASToken();

    expect((await storedToken()).token).toMatchObject({
      isSLAS: true,
      auth_type: 'registered',
      customer_id: member.id,
    });
  });
});
