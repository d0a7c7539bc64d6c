import type { Dispatch } from 'redux';
import type { Navigator } from '@/framework/navigator/types';
import { setForceRefreshBasket } from '@/state/global/setters';

/** Makes a bag screen that is open below reload when it shows again, unless checkout is under way. */
export function refreshBasketData({ stacks }: Pick<Navigator, 'stacks'>, dispatch: Dispatch): void {
  const paths = stacks.flatMap(({ children }) => children.map(({ pathname }) => pathname));
  if (paths.includes('/cart') && !paths.includes('/cart/checkout')) setForceRefreshBasket(dispatch, true);
}
