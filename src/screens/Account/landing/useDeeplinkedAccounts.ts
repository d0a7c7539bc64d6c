import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { toFaq } from '@/foundation/destinations/web';
import { logError } from '@/foundation/errors/logError';
import { AccountTabId } from '@/foundation/navigation/AccountTabId';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storageValues';
import { useNavigator } from '@/framework/navigator/useNavigator';

const { DeeplinkedWishlist, DeeplinkedAccountFaq } = AsyncStorageKeys;

async function findRaisedFlag() {
  if (await getStorageValue(DeeplinkedWishlist)) return DeeplinkedWishlist;
  return (await getStorageValue(DeeplinkedAccountFaq)) ? DeeplinkedAccountFaq : null;
}

/** The wishlist and support links leave a flag in storage and then navigate. This acts on the flag, once. */
export function useDeeplinkedAccounts(onChangeTab: (id: AccountTabId) => void): void {
  const navigator = useNavigator();
  const { data: flag, refetch } = useQuery({ queryKey: ['accountLink'], queryFn: findRaisedFlag });
  useEffect(() => navigator.listen(() => void refetch()), [navigator, refetch]);

  const followFlag = useEffectEvent(async (raised: AsyncStorageKeys) => {
    const isWishlist = raised === DeeplinkedWishlist;
    onChangeTab(isWishlist ? AccountTabId.Wishlist : AccountTabId.Settings);
    await setStorageValue(raised, '');
    await refetch();
    if (!isWishlist) await navigator.open(...toFaq());
  });

  useEffect(() => {
    if (flag) followFlag(flag).catch(logError);
  }, [flag]);
}
