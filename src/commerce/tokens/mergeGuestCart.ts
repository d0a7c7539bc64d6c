import { stringify } from 'qs';
import { NoAnswerError } from '@/commerce/client/errors';
import { plainFetch } from '@/commerce/client/plainFetch';
import { repeatOnFailure } from '@/commerce/client/repeatOnFailure';
import { logError } from '@/foundation/errors/logError';
import { env } from '@/framework/env/env';
import { LOGIN_APP_TYPE_HEADER, readVerdict } from './loginService';
import type { CommerceToken } from './types';

/** Moves the guest's lines into the member's basket. An outage stops the sign-in; a refusal does not. */
export async function mergeGuestCart({ token }: CommerceToken): Promise<void> {
  const { host, org_id, ocapi_site } = env.app.socialLogin;
  const query = stringify({
    createDestinationBasket: true,
    productItemMergeMode: 'sum_quantities',
    siteId: ocapi_site,
  });
  const send = () =>
    plainFetch(`${host}checkout/shopper-baskets/v1/organizations/${org_id}/baskets/actions/merge?${query}`, {
      method: 'POST',
      headers: {
        'Content-Type': 'application/json',
        ...LOGIN_APP_TYPE_HEADER,
        Authorization: `Bearer ${token.access_token}`,
      },
    });
  // A merge closes the guest's basket, so a second one cannot add its lines twice.
  await repeatOnFailure(() => send().then(readVerdict)).catch((error) => {
    if (error instanceof NoAnswerError) throw error;
    logError(error);
  });
}
