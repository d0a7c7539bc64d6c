import type { Dispatch } from 'redux';
import { shopperValues } from '@/commerce/address/addressForm';
import { getAddressDataForAPI } from '@/commerce/address/getAddressDataForAPI';
import { required } from '@/commerce/client/answers';
import { withPlainFailure } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import { type AddressRequest, type SavedAddress, SHOPPER_FIELDS } from '@/commerce/records/address';
import { createSessionQueue } from '@/framework/session/createSessionQueue';
import { asyncAction } from '@/state/async/asyncAction';
import { accountActions } from './accountActions';
import { changeThenRead } from './changeThenRead';
import { followAccount } from './followAccount';

/** Each change is made to the book as the one before it left it, and no slow answer replaces a newer one. */
const inTurn = createSessionQueue();

const readAddressBook = (dispatch: Dispatch, renamed?: AddressRequest): Promise<SavedAddress[]> =>
  followAccount(
    dispatch,
    () => asyncAction(commerceDataSource.fetchSavedAddresses(), accountActions.fetchSavedAddresses, dispatch),
    renamed,
  );

export async function fetchSavedAddresses(dispatch: Dispatch): Promise<void> {
  await inTurn(() => readAddressBook(dispatch));
}

/** The backend gives back what it was sent. */
const hasFieldsOf = (sent: AddressRequest) => (saved: SavedAddress) =>
  SHOPPER_FIELDS.every((field) => [undefined, saved[field]?.trim() ?? ''].includes(sent[field]?.trim()));

const holds = (sent: AddressRequest) => (book: SavedAddress[]) =>
  book
    .filter(hasFieldsOf(sent))
    .some(({ id, preferred }) => id === (sent.id ?? sent.oldId) && (preferred || !sent.preferred));

/**
 * Saves the address under its title, or else its city, made unique among the others. The first is the default. One that
 * is there already stays as it is: an earlier attempt may have lost only its answer.
 */
export function saveCustomerAddress(dispatch: Dispatch, { title, ...fields }: AddressRequest): Promise<void> {
  const readBook = () => readAddressBook(dispatch);
  const saving = inTurn(async () => {
    const book = await readBook();
    const isSame = hasFieldsOf(shopperValues(fields));
    const others = book.filter((saved) => !isSame(saved));
    const { id } = getAddressDataForAPI({ title, city: fields.city }, others);
    if (book.some((saved) => saved.id === id)) return;
    const address = { ...fields, id, preferred: !book.some(({ preferred }) => preferred) };
    await changeThenRead(commerceDataSource.addSavedAddress(address), readBook, holds(address));
  });
  return withPlainFailure(() => asyncAction(saving, accountActions.saveAddress, dispatch));
}

/** Changes the given fields of the address that is saved as `oldId`. A new title becomes its id. */
export function updateAccountAddress(
  dispatch: Dispatch,
  { title, ...fields }: AddressRequest,
  customerId: string,
): Promise<void> {
  const address = { ...fields, id: title?.trim() || undefined };
  const change = () => commerceDataSource.editSavedAddress(address, customerId);
  const updating = inTurn(() =>
    changeThenRead(change(), () => readAddressBook(dispatch, address), holds(address)),
  );
  return asyncAction(updating, accountActions.updateAddress, dispatch);
}

export function deleteSavedAddress(dispatch: Dispatch, addressId: string): Promise<void> {
  const change = async () =>
    required(await commerceDataSource.deleteSavedAddress(addressId), 'Unable to delete address');
  const isGone = (book: SavedAddress[]) => book.every(({ id }) => id !== addressId);
  const deleting = inTurn(() => changeThenRead(change(), () => readAddressBook(dispatch), isGone));
  return asyncAction(deleting, accountActions.deleteAddress, dispatch);
}
