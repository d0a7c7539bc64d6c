import type { Dispatch } from 'redux';
import { isAddressAsSent } from '@/commerce/address/isSameAddress';
import type { AddressRequest } from '@/commerce/records/address';
import { correctOrder } from '@/state/cart/correctOrder';
import { getAccount } from '@/state/selectors/account';
import { stateOf } from '@/state/stateOf';

/**
 * Reads the account, or a part of it, into the store. What has been corrected there since the last time, here or elsewhere,
 * reaches the order that has begun. `renamed` is an address that has been saved under another name.
 */
export async function followAccount<Result>(
  dispatch: Dispatch,
  read: () => Promise<Result>,
  renamed: Pick<AddressRequest, 'oldId' | 'id'> = {},
): Promise<Result> {
  const before = getAccount(stateOf(dispatch));
  const result = await read();
  const after = getAccount(stateOf(dispatch));
  if (!before || !after || before.customerId !== after.customerId) return result;

  const addresses = (before.addresses ?? []).flatMap((address) => {
    const id = (address.id === renamed.oldId && renamed.id) || address.id;
    const latest = after.addresses?.find((entry) => entry.id === id);
    return latest && !isAddressAsSent(latest, address) ? [{ before: address, after: latest }] : [];
  });
  const email =
    before.email && after.email && before.email !== after.email
      ? { before: before.email, after: after.email }
      : undefined;
  // Nobody who asks for the account waits for the basket.
  if (email || addresses.length > 0) void correctOrder(dispatch, { email, addresses });
  return result;
}
