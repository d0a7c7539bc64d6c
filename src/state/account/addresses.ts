import type { Dispatch } from 'redux';
import { getAddressDataForAPI } from '@/commerce/address/getAddressDataForAPI';
import { required } from '@/commerce/client/answers';
import { withPlainFailure } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import type { AccountAddress, AddressRequest } from '@/commerce/records/address';
import { asyncAction } from '@/state/async/asyncAction';
import type { AsyncActionTypes } from '@/state/async/types';
import { requireCommerceCloud } from '@/state/requireCommerceCloud';
import { accountActions } from './accountActions';
import { untilSignOut } from './memberSession';

export async function fetchSavedAddresses(dispatch: Dispatch): Promise<void> {
  const read = commerceDataSource.fetchSavedAddresses();
  await asyncAction(read, accountActions.fetchSavedAddresses, untilSignOut(dispatch));
}

/** One change can move the default address too, so the whole book is read again after each. */
function changeAddressBook(
  dispatch: Dispatch,
  types: AsyncActionTypes<{ value: unknown }>,
  change: Promise<unknown>,
) {
  const report = untilSignOut(dispatch);
  return asyncAction(
    change.then(() => fetchSavedAddresses(report)),
    types,
    report,
  );
}

/** Saves the address under its title, or else its city, made unique among the saved ones. */
export function saveCustomerAddress(
  dispatch: Dispatch,
  form: AddressRequest,
  savedAddresses?: AccountAddress[],
): Promise<void> {
  const { title: _, ...fields } = form;
  const address = { ...fields, ...getAddressDataForAPI(form, savedAddresses) };
  return withPlainFailure(() =>
    changeAddressBook(dispatch, accountActions.saveAddress, commerceDataSource.addSavedAddress(address)),
  );
}

/** The form names the address by `oldId`; a new title becomes its id. */
export async function updateAccountAddress(
  dispatch: Dispatch,
  form: AddressRequest,
  customerId: string,
): Promise<void> {
  const { title, ...fields } = form;
  const address = { ...fields, id: title?.trim() || fields.id };
  await changeAddressBook(
    dispatch,
    accountActions.updateAddress,
    requireCommerceCloud().editSavedAddress(address, customerId),
  );
}

export function deleteSavedAddress(dispatch: Dispatch, addressId: string): Promise<void> {
  return changeAddressBook(
    dispatch,
    accountActions.deleteAddress,
    commerceDataSource
      .deleteSavedAddress(addressId)
      .then((isDeleted) => required(isDeleted, 'Unable to delete address')),
  );
}
