import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { getToken } from '@/commerce/storage/credentials';
import { bagOwnerOf } from '@/commerce/tokens/tokenState';
import { keys, string } from '@/foundation/i18n/i18n';
import { identityOf } from '@/foundation/utils/identityOf';
import { useAppSelector } from '@/state/hooks';
import { getCart } from '@/state/selectors/cart';
import { BagBanner } from './BagBanner';

/** Says that the shop refuses what a member had in the bag as a guest, for as long as it does: each read tries again. */
export function OwedBagNotice() {
  const cart = useAppSelector(getCart);
  const { data: isOwed } = useQuery({
    queryKey: ['owedBag', cart && identityOf(cart)],
    async queryFn() {
      const { inherits } = (cart && (await getToken())) ?? {};
      return Boolean(inherits && bagOwnerOf(inherits).isFilled);
    },
    placeholderData: keepPreviousData,
  });
  return isOwed ? <BagBanner text={string(keys.cart.owedItems)} /> : null;
}
