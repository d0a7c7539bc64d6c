import { useEffect } from 'react';
import type { AccountAddress } from '@/commerce/records/address';
import { useConfirmation } from '@/features/account/saved/useConfirmation';
import { logError } from '@/foundation/errors/logError';
import { useTimedFlag } from '@/foundation/hooks/useTimedFlag';
import { keys, string } from '@/foundation/i18n/i18n';
import type { TranslationKey } from '@/foundation/i18n/types';
import { doNothing } from '@/foundation/utils/noop';
import { deleteSavedAddress, fetchSavedAddresses, updateAccountAddress } from '@/state/account/addresses';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getCustomerId, getDefaultAddress, getSavedAddresses } from '@/state/selectors/account';

const texts = keys.account.accountAddresses;

export function useAddressBook() {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector(getCustomerId);
  const defaultAddress = useAppSelector(getDefaultAddress);
  const addresses = useAppSelector(getSavedAddresses);
  const [hasFailed, setFailed] = useTimedFlag();
  const { ask, sheet } = useConfirmation();

  useEffect(() => {
    fetchSavedAddresses(dispatch).catch(doNothing);
  }, [dispatch]);

  function confirm(text: TranslationKey, change: () => Promise<void>) {
    const run = () =>
      change().catch((error) => {
        logError(error);
        setFailed(true);
        // Only the answer may have been lost.
        fetchSavedAddresses(dispatch).catch(doNothing);
      });
    ask({ text: string(text), run });
  }

  async function makeDefault(address: AccountAddress) {
    // A title would rename the address.
    const change = { ...address, title: undefined, preferred: true };
    if (customerId) await updateAccountAddress(dispatch, change, customerId);
  }

  async function remove({ id, preferred }: AccountAddress) {
    if (!id) return;
    const successor = preferred && addresses.find((address) => address.id);
    if (successor) await makeDefault(successor);
    await deleteSavedAddress(dispatch, id);
  }

  return {
    defaultAddress: defaultAddress?.id ? defaultAddress : undefined,
    addresses,
    hasFailed,
    sheet,
    handleRemove: (address: AccountAddress) => confirm(texts.deleteAddress, () => remove(address)),
    handleMakeDefault: (address: AccountAddress) =>
      confirm(texts.makeDefaultAddress, () => makeDefault(address)),
  };
}
