import { stringify } from 'qs';
import { NoAnswerError } from '@/commerce/client/errors';
import { plainFetch } from '@/commerce/client/plainFetch';
import { env } from '@/framework/env/env';
import { LOGIN_APP_TYPE_HEADER, readVerdict } from './loginService';
import type { CommerceToken } from './types';

/** The versions of the service write its id in one way or the other. */
interface MergedBasket {
  basket_id?: string;
  basketId?: string;
}

/** The shop has refused the merge, so the guest still has the bag. */
export class MergeRefusedError extends Error {}

/**
 * Moves the lines of the guest whose `usid` the member's token carries into the member's basket, and gives its id.
 * It may be sent again: once the guest's basket is closed, there is none left to merge. It fails while nobody can tell.
 */
export async function mergeGuestCart({ token }: CommerceToken): Promise<string | undefined> {
  const { host, org_id, ocapi_site } = env.app.socialLogin;
  const query = stringify({
    createDestinationBasket: true,
    productItemMergeMode: 'sum_quantities',
    siteId: ocapi_site,
  });
  const answer = await plainFetch(
    `${host}checkout/shopper-baskets/v1/organizations/${org_id}/baskets/actions/merge?${query}`,
    {
      method: 'POST',
      headers: {
        'Content-Type': 'application/json',
        ...LOGIN_APP_TYPE_HEADER,
        Authorization: `Bearer ${token.access_token}`,
      },
    },
  );
  // A refused token says nothing of the bag.
  if (answer.status === 401) throw new NoAnswerError(answer.status);
  const document = readVerdict<MergedBasket | null>(answer);
  if (!answer.ok && answer.status !== 409)
    throw new MergeRefusedError('The bag was not merged', { cause: document });
  const basketId = document?.basket_id ?? document?.basketId;
  // Only a basket tells that the bag is in it.
  if (answer.ok && !basketId) throw new NoAnswerError(answer.status);
  return basketId;
}
