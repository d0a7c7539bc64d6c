import { checkFreeGiftBoxing } from '@/commerce/cart/checkFreeGiftBoxing';
import { useAppSelector } from '@/state/hooks';
import { getIsEmployee, getIsLoggedIn } from '@/state/selectors/account';

/** Whether the current shopper is entitled to free gift boxes. */
export const useFreeGiftBoxing = () =>
  useAppSelector((state) => checkFreeGiftBoxing(getIsLoggedIn(state), getIsEmployee(state)));
