/*
 * Reads the address book and carries out its two changes, each behind a confirmation. A press goes
 * through confirm, which puts a question on the sheet and leaves the work in a function for it to
 * run later. That function looks the address and the customer up again in the store, so a change
 * acts on present state and not on what the card was drawn with. A change that fails is logged and
 * raises a flag for the screen.
 */
import { required } from '@/commerce/client/answers';
import type { AccountAddress } from '@/commerce/records/address';
import { useFreshRead } from '@/components/ReadState/useFreshRead';
import { useConfirmation } from '@/features/account/saved/useConfirmation';
import { logError } from '@/foundation/errors/logError';
import { useTimedFlag } from '@/foundation/hooks/useTimedFlag';
import { keys, string } from '@/foundation/i18n/i18n';
import type { TranslationKey } from '@/foundation/i18n/types';
import { sayRemoved } from '@/foundation/utils/sayRemoved';
import { announce } from '@/platform/accessibility/announce';
import { deleteSavedAddress, fetchSavedAddresses, updateAccountAddress } from '@/state/account/addresses';
import { useAppSelector, useAppStore } from '@/state/hooks';
import {
  getAccountAddresses,
  getCustomerId,
  getDefaultAddress,
  getSavedAddresses,
} from '@/state/selectors/account';

const texts = keys.account.accountAddresses;

export function useAddressBook() {
  const { dispatch, getState } = useAppStore();
  const read = useFreshRead('addressBook', useAppSelector(getAccountAddresses), () =>
    fetchSavedAddresses(dispatch),
  );
  const [hasFailed, setFailed] = useTimedFlag();
  const { ask, sheet } = useConfirmation();

  function confirm(
    text: TranslationKey,
    pressed: AccountAddress,
    change: (address: AccountAddress, customerId: string) => Promise<void>,
  ) {
    // The id has to be present as well as equal, or two addresses without one would match each
    // other.
    async function run() {
      // The book may have been read again since the card was pressed. Without the address the sheet stays open.
      const listed = getAccountAddresses(getState())?.find(({ id }) => id && id === pressed.id);
      const address = required(listed, 'The address is no longer saved');
      const customerId = required(getCustomerId(getState()), 'Nobody is signed in');
      // Only the change itself is caught here, so after a failed request the run still ends
      // normally and the flag does the telling. A missing address or customer rejects the run
      // before this point.
      await change(address, customerId).catch((error) => {
        logError(error);
        setFailed(true);
      });
    }
    ask({ text: string(text), run });
  }

  // Also called by the removal, to pass the default on. The announcement waits for the update, so
  // a failed one is not read out.
  async function makeDefault({ id }: AccountAddress, customerId: string) {
    await updateAccountAddress(dispatch, { oldId: id, preferred: true }, customerId);
    announce(`${string(texts.defaultAddress)}: ${id}`);
  }

  // The default is passed on before the old one is deleted. If that step fails, the deletion is
  // not reached and the address stays.
  async function remove({ id = '' }: AccountAddress, customerId: string) {
    // Another device may have chosen another default since.
    await fetchSavedAddresses(dispatch);
    const isDefault = getDefaultAddress(getState())?.id === id;
    // The first saved address with an id takes over. When another address is the default, or no
    // such address is found, the deletion goes ahead by itself.
    const successor = isDefault && getSavedAddresses(getState()).find((address) => address.id);
    if (successor) await makeDefault(successor, customerId);
    await deleteSavedAddress(dispatch, id);
    sayRemoved(id);
  }

  return {
    read,
    hasFailed,
    sheet,
    handleRemove: (address: AccountAddress) => confirm(texts.deleteAddress, address, remove),
    handleMakeDefault: (address: AccountAddress) => confirm(texts.makeDefaultAddress, address, makeDefault),
  };
}
