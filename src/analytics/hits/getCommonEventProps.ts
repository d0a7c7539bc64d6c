/*
 * Works out the employee and in-store flags from app state, falling back to a plain non-employee
 * when the state is missing or reading it fails.
 */
import { recordFailure } from '@/platform/failures/recordFailure';
import { getCustomerId, getIsEmployee } from '@/state/selectors/account';
import { readAppState } from './readAppState';

export type CommonEventProps = {
  isemployee: 'true' | 'false';
  instore?: 'true';
};

export async function getCommonEventProps(): Promise<CommonEventProps> {
  try {
    const state = await readAppState();
    if (!state) return { isemployee: 'false' };
    // Returns early, so an employee's hit never carries instore.
    if (getIsEmployee(state)) return { isemployee: 'true' };

    const { data: geofence, storeDetails } = state.inStore;
    const isInStore = getCustomerId(state) && geofence?.tag && storeDetails.value?.id;
    return { isemployee: 'false', ...(isInStore && { instore: 'true' }) };
  } catch (error) {
    recordFailure(error);
    return { isemployee: 'false' };
  }
}
