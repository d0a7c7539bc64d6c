import { partition } from 'es-toolkit/array/partition';
import { sumBy } from 'es-toolkit/math/sumBy';
import { omit } from 'es-toolkit/object/omit';
import { pickBy } from 'es-toolkit/object/pickBy';
import { isRefusal } from '@/commerce/client/errors';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { NewLine } from '@/commerce/types';
import {
  CUSTOM_FIELD_MASTER_PROD_ID,
  CUSTOM_FIELD_TAMSEL_PRODUCT_SET_ID,
} from '@/foundation/constants/lineAttributes';
import { isEqual } from '@/foundation/utils/isEqual';
import { onSessionEnd } from '@/framework/session/session';

interface Add {
  wanted: NewLine[];
  /** The bag before it. */
  before: NormalizedCart;
}

/**
 * The adds that have no answer yet. One whose answer was lost stays until the shopper adds any of its products again, or sees in
 * the bag what has become of it.
 */
let unanswered: Add[] = [];

export const forgetLostAdds = () => {
  unanswered = [];
};
onSessionEnd(forgetLostAdds);

/** What the shopper gets, whichever page it was added from. */
const describeWish = (wanted: NewLine[]) =>
  wanted.map(({ productId, quantity = 1, fromStoreId, personalization, customProperties = {} }) => {
    const choices = omit(customProperties, [CUSTOM_FIELD_MASTER_PROD_ID, CUSTOM_FIELD_TAMSEL_PRODUCT_SET_ID]);
    return pickBy({ ...choices, productId, quantity, fromStoreId, personalization }, Boolean);
  });

/** Notes the add until the shop has answered it. */
export async function noteUntilAnswered<Answer>(
  wanted: NewLine[],
  before: NormalizedCart,
  add: Promise<Answer>,
): Promise<Answer> {
  const noted = { wanted, before };
  const forget = () => {
    unanswered = unanswered.filter((each) => each !== noted);
  };
  unanswered.push(noted);
  try {
    const answer = await add;
    forget();
    return answer;
  } catch (error) {
    if (isRefusal(error)) forget();
    throw error;
  }
}

/** Who asks once more for what the bag has got without an answer wants it once: gives the bag as it was before that. */
export function findBagBefore(wanted: NewLine[], latest: NormalizedCart): NormalizedCart | undefined {
  const isWanted = ({ productId }: { productId: string }) =>
    wanted.some((line) => line.productId === productId);
  const [earlier, others] = partition(unanswered, (add) => add.wanted.some(isWanted));
  unanswered = others;
  const before = earlier.find((add) => isEqual(describeWish(add.wanted), describeWish(wanted)))?.before;
  const count = ({ items }: NormalizedCart) => sumBy(items.filter(isWanted), ({ quantity }) => quantity);
  return before?.id === latest.id && count(latest) > count(before) ? before : undefined;
}
