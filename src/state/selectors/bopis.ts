import type { NormalizedStore } from '@/commerce/records/store';
import type { AppState } from '@/state/types';
import { getAccount } from './account';
import { getBopisShipment, getBopisStore } from './cart';

/** The store that the customer made theirs. */
export const getSavedStoreId = (state: AppState) => getAccount(state)?.c_mystore;
export const savedStoreSelector = (state: AppState): NormalizedStore | undefined =>
  state.bopis.savedStores[getSavedStoreId(state) ?? ''];
export const preferredStoreSelector = (state: AppState) => state.bopis.preferredStore;

/** Where the bag's pick-ups wait. The bag itself gives the address once their shipment has been set. */
export function getPickUpAddress(state: AppState) {
  const storeId = getBopisStore(state);
  const shipment = getBopisShipment(state);
  if (shipment?.address && shipment.c_fromStoreId === storeId) return shipment.address;
  return [preferredStoreSelector(state), savedStoreSelector(state)].find((store) => store?.id === storeId)
    ?.address;
}
