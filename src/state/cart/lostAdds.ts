import { sumBy } from 'es-toolkit/math/sumBy';
import { isRefusal } from '@/commerce/client/errors';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { NewLine } from '@/commerce/types';

/**
 * The bag before each add that has no answer yet, by what was to be added. One whose answer was lost stays until the shopper asks
 * for it once more, or sees in the bag what has become of it.
 */
const bagsBefore = new Map<string, NormalizedCart>();

export const forgetLostAdds = () => bagsBefore.clear();

/** Notes the add until the shop has answered it. */
export async function noteUntilAnswered<Answer>(
  wanted: NewLine[],
  before: NormalizedCart,
  add: Promise<Answer>,
): Promise<Answer> {
  const wish = JSON.stringify(wanted);
  bagsBefore.set(wish, before);
  try {
    const answer = await add;
    bagsBefore.delete(wish);
    return answer;
  } catch (error) {
    if (isRefusal(error)) bagsBefore.delete(wish);
    throw error;
  }
}

/** Who asks once more for what the bag has got without an answer wants it once: gives the bag as it was before that. */
export function findBagBefore(wanted: NewLine[], latest: NormalizedCart): NormalizedCart | undefined {
  const wish = JSON.stringify(wanted);
  const before = bagsBefore.get(wish);
  bagsBefore.delete(wish);
  const count = ({ items }: NormalizedCart) =>
    sumBy(items, (line) =>
      wanted.some(({ productId }) => productId === line.productId) ? line.quantity : 0,
    );
  return before?.id === latest.id && count(latest) > count(before) ? before : undefined;
}
