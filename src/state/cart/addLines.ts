import { MonetateSingleton } from '@/analytics/personalization/MonetateSingleton';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { CommerceDataSource, NewLine } from '@/commerce/types';
import { calculateAddedMonogram } from './calculateBasket';
import { explainShortage } from './shortage';

/** What every add does in its turn: it puts all of the lines into the basket, or none of them. */
export async function addLines(
  basket: CommerceDataSource,
  lines: NewLine[],
  skipCalculateBasket?: boolean,
): Promise<NormalizedCart> {
  const cart = await basket.addLines(lines).catch(explainShortage(lines[0]));
  MonetateSingleton.getInstance().reportAddCartRows(cart);
  const hasMonogram = lines.some(({ customProperties }) => customProperties?.c_isMonogramProduct);
  return hasMonogram && !skipCalculateBasket ? calculateAddedMonogram(basket, cart) : cart;
}
