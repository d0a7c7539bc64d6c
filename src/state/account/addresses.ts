import type { Dispatch } from 'redux';
import { getAddressDataForAPI } from '@/commerce/address/getAddressDataForAPI';
import { required } from '@/commerce/client/answers';
import { withPlainFailure } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import {
  type AccountAddress,
  type AddressRequest,
  type SavedAddress,
  SHOPPER_FIELDS,
} from '@/commerce/records/address';
import { createQueue } from '@/platform/utils/createQueue';
import { asyncAction } from '@/state/async/asyncAction';
import type { AsyncActionTypes } from '@/state/async/types';
import { requireCommerceCloud } from '@/state/requireCommerceCloud';
import { accountActions } from './accountActions';
import { changeThenRead } from './changeThenRead';

/** What a form can change, and the backend gives back as it was sent. */
const KEPT_FIELDS = ['id', ...SHOPPER_FIELDS] as const;

/** A slow answer from before a change must not replace the one from after it. */
const inTurn = createQueue();

const readAddressBook = (dispatch: Dispatch) =>
  asyncAction(
    inTurn(() => commerceDataSource.fetchSavedAddresses()),
    accountActions.fetchSavedAddresses,
    dispatch,
  );

export async function fetchSavedAddresses(dispatch: Dispatch): Promise<void> {
  await readAddressBook(dispatch);
}

function changeAddressBook(
  dispatch: Dispatch,
  types: AsyncActionTypes<{ value: unknown }>,
  change: Promise<unknown>,
  isMade: (book: SavedAddress[]) => boolean,
): Promise<void> {
  return asyncAction(
    changeThenRead(change, () => readAddressBook(dispatch), isMade),
    types,
    dispatch,
  );
}

const holds = (sent: AddressRequest) => (book: SavedAddress[]) =>
  book.some(
    (saved) =>
      (saved.preferred || !sent.preferred) &&
      KEPT_FIELDS.every((field) => (saved[field] ?? '').trim() === (sent[field] ?? '').trim()),
  );

/** Saves the address under its title, or else its city, made unique among the saved ones. */
export function saveCustomerAddress(
  dispatch: Dispatch,
  form: AddressRequest,
  savedAddresses?: AccountAddress[],
): Promise<void> {
  const { title: _, ...fields } = form;
  return withPlainFailure(async () => {
    const book = savedAddresses ?? (await readAddressBook(dispatch));
    const address = { ...fields, ...getAddressDataForAPI(form, book) };
    const change = commerceDataSource.addSavedAddress(address);
    await changeAddressBook(dispatch, accountActions.saveAddress, change, holds(address));
  });
}

/** The form names the address by `oldId`; a new title becomes its id. */
export async function updateAccountAddress(
  dispatch: Dispatch,
  form: AddressRequest,
  customerId: string,
): Promise<void> {
  const { title, ...fields } = form;
  const address = { ...fields, id: title?.trim() || fields.id };
  const change = requireCommerceCloud().editSavedAddress(address, customerId);
  await changeAddressBook(dispatch, accountActions.updateAddress, change, holds(address));
}

export function deleteSavedAddress(dispatch: Dispatch, addressId: string): Promise<void> {
  const change = commerceDataSource
    .deleteSavedAddress(addressId)
    .then((isDeleted) => required(isDeleted, 'Unable to delete address'));
  return changeAddressBook(dispatch, accountActions.deleteAddress, change, (book) =>
    book.every(({ id }) => id !== addressId),
  );
}
