import type { Dispatch } from 'redux';
import { getAddressDataForAPI } from '@/commerce/address/getAddressDataForAPI';
import { required } from '@/commerce/client/answers';
import { withPlainFailure } from '@/commerce/client/errors';
import { type AddressRequest, type SavedAddress, SHOPPER_FIELDS } from '@/commerce/records/address';
import type { CommerceDataSource } from '@/commerce/types';
import { asyncAction } from '@/state/async/asyncAction';
import type { AsyncActionTypes } from '@/state/async/types';
import { createShoppersQueue } from '@/state/shoppersQueue';
import { accountActions } from './accountActions';
import { changeThenRead } from './changeThenRead';

/** Each change is made to the book as the one before it left it, and no slow answer replaces a newer one. */
const takeTurn = createShoppersQueue();

const readAddressBook = (client: CommerceDataSource, dispatch: Dispatch): Promise<SavedAddress[]> =>
  asyncAction(client.fetchSavedAddresses(), accountActions.fetchSavedAddresses, dispatch);

export async function fetchSavedAddresses(dispatch: Dispatch): Promise<void> {
  await takeTurn((client) => readAddressBook(client, dispatch));
}

type ReadBook = () => Promise<SavedAddress[]>;

const changeAddressBook = (
  dispatch: Dispatch,
  types: AsyncActionTypes<{ value: unknown }>,
  change: (client: CommerceDataSource, readBook: ReadBook) => Promise<void>,
): Promise<void> =>
  asyncAction(
    takeTurn((client) => change(client, () => readAddressBook(client, dispatch))),
    types,
    dispatch,
  );

/** What a form can change, the backend gives back as it was sent. */
const holds = (sent: AddressRequest) => (book: SavedAddress[]) =>
  book.some(
    (saved) =>
      saved.id === (sent.id ?? sent.oldId) &&
      (saved.preferred || !sent.preferred) &&
      SHOPPER_FIELDS.every((field) => [undefined, saved[field]?.trim() ?? ''].includes(sent[field]?.trim())),
  );

/** Saves the address under its title, or else its city, made unique among the saved ones. The first is the default. */
export function saveCustomerAddress(dispatch: Dispatch, { title, ...fields }: AddressRequest): Promise<void> {
  const save = changeAddressBook(dispatch, accountActions.saveAddress, async (client, readBook) => {
    const book = await readBook();
    const { id } = getAddressDataForAPI({ title, city: fields.city }, book);
    const address = { ...fields, id, preferred: !book.some(({ preferred }) => preferred) };
    await changeThenRead(client.addSavedAddress(address), readBook, holds(address));
  });
  return withPlainFailure(() => save);
}

/** Changes the given fields of the address that is saved as `oldId`. A new title becomes its id. */
export function updateAccountAddress(
  dispatch: Dispatch,
  { title, ...fields }: AddressRequest,
  customerId: string,
): Promise<void> {
  const address = { ...fields, id: title?.trim() || undefined };
  return changeAddressBook(dispatch, accountActions.updateAddress, (client, readBook) =>
    changeThenRead(client.editSavedAddress(address, customerId), readBook, holds(address)),
  );
}

export function deleteSavedAddress(dispatch: Dispatch, addressId: string): Promise<void> {
  return changeAddressBook(dispatch, accountActions.deleteAddress, (client, readBook) =>
    changeThenRead(
      client
        .deleteSavedAddress(addressId)
        .then((isDeleted) => required(isDeleted, 'Unable to delete address')),
      readBook,
      (book) => book.every(({ id }) => id !== addressId),
    ),
  );
}
