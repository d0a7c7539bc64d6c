import { commerceDataSource } from '@/commerce/dataSource';
import { getToken } from '@/commerce/storage/credentials';
import { untilGuestIsMade } from '@/commerce/tokens/createGuestToken';
import { SLASLogin } from '@/commerce/tokens/SLASLogin';
import { isGuestWithToken } from '@/commerce/tokens/tokenState';
import type { CommerceToken, Credentials } from '@/commerce/tokens/types';

/**
 * The guest who is about to sign in, whose id the login service needs to find the bag. A bag that an earlier guest has
 * left is taken over first. After an outage at launch a member's token may lie there, which is nobody's to use.
 */
export async function findGuest(): Promise<CommerceToken | undefined> {
  await untilGuestIsMade();
  const stored = await getToken();
  if (!stored || !isGuestWithToken(stored)) return undefined;
  await commerceDataSource.checkAndGetRefreshedToken();
  return getToken();
}

/** Nothing when the credentials are refused. */
export async function obtainMemberToken({
  email,
  password,
}: Credentials): Promise<CommerceToken | undefined> {
  const token = await SLASLogin(email, password, await findGuest());
  return isGuestWithToken(token) ? undefined : token;
}
