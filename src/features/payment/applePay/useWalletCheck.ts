import { useEffect, useState } from 'react';
import { appState } from '@/platform/appState/appState';
import { recordFailure } from '@/platform/failures/recordFailure';
import { wallet } from '@/platform/vendors/wallet/wallet';

const NETWORKS = ['AmEx', 'Discover', 'MasterCard', 'Visa'];

/** "plain" when the wallet holds a card that the shop takes, else "setUp". */
export type ApplePayButtonType = 'plain' | 'setUp';

/** Asks again whenever the app comes back, perhaps from adding a card. */
export function useWalletCheck(): ApplePayButtonType {
  const [type, setType] = useState<ApplePayButtonType>('setUp');

  useEffect(() => {
    if (!wallet.isAvailable) return;
    const check = () =>
      wallet
        .canMakePaymentsUsingNetworks(NETWORKS)
        .then((hasCard) => setType(hasCard ? 'plain' : 'setUp'), recordFailure);
    void check();
    return appState.onChange(check);
  }, []);

  return type;
}
