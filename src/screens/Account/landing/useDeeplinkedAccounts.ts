import { useEffect } from 'react';
import { useFaqLink } from '@/features/account/useFaqLink';
import { useLinkFlag } from '@/features/account/useLinkFlag';
import { AccountTabId } from '@/foundation/navigation/AccountTabId';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';

/** The wishlist and support links leave a flag in storage and then navigate. This acts on the flag, once. */
export function useDeeplinkedAccounts(onChangeTab: (id: AccountTabId) => void): void {
  useFaqLink();
  const [isWishlistAskedFor, forget] = useLinkFlag(AsyncStorageKeys.DeeplinkedWishlist);

  const showWishlist = useEffectEvent(() => {
    forget();
    onChangeTab(AccountTabId.Wishlist);
  });
  useEffect(() => {
    if (isWishlistAskedFor) showWishlist();
  }, [isWishlistAskedFor]);
}
