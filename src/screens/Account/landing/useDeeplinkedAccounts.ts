import { useEffect, useEffectEvent } from 'react';
import { toFaq } from '@/foundation/destinations/web';
import { logError } from '@/foundation/errors/logError';
import { AccountTabId } from '@/foundation/navigation/AccountTabId';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storageValues';
import { followRequest } from '@/foundation/utils/followRequest';
import { useNavigator } from '@/framework/navigator/useNavigator';

const { DeeplinkedWishlist, DeeplinkedAccountFaq } = AsyncStorageKeys;

async function findRaisedFlag() {
  if (await getStorageValue(DeeplinkedWishlist)) return DeeplinkedWishlist;
  return (await getStorageValue(DeeplinkedAccountFaq)) ? DeeplinkedAccountFaq : undefined;
}

/** The wishlist and support links leave a flag in storage and then navigate. This acts on the flag, once. */
export function useDeeplinkedAccounts(onChangeTab: (id: AccountTabId) => void): void {
  const navigator = useNavigator();

  const followFlag = useEffectEvent((flag: AsyncStorageKeys) => {
    const isWishlist = flag === DeeplinkedWishlist;
    onChangeTab(isWishlist ? AccountTabId.Wishlist : AccountTabId.Settings);
    // Opening the FAQ starts another check, which must find the flag lowered.
    setStorageValue(flag, '')
      .then(() => (isWishlist ? undefined : navigator.open(...toFaq())))
      .catch(logError);
  });

  useEffect(() => {
    const checkDeeplinkedAccounts = () => followRequest(findRaisedFlag(), (flag) => flag && followFlag(flag));
    let dropCheck = checkDeeplinkedAccounts();
    const stopListening = navigator.listen(() => {
      dropCheck();
      dropCheck = checkDeeplinkedAccounts();
    });
    return () => {
      stopListening();
      dropCheck();
    };
  }, [navigator]);
}
