/*
 * Keeps the geofence the shopper is in, the details of that store and the outcome of the location
 * request. A geofence result replaces `data`, and undefined there means no store.
 */
import { emptyAPIResult, errorAPIResult, successAPIResult } from '@/state/async/apiResult';
import { errorReducer, persistentError, valueReducer } from '@/state/async/handlers';
import { mapReducersArray, on, persistentAsyncReducer } from '@/state/async/mapReducers';
import type { Handler } from '@/state/async/types';
import { toStoreId } from '@/state/selectors/inStore';
import type { InStoreState } from '@/state/types';
import { instoreActions } from './instoreActions';

const { getGeofence, getPermissions, getStoreDetails } = instoreActions;

/** Another store's details must not pass for those of the store that the shopper has just entered. */
const storeDetailsFailed: Handler<InStoreState> = (state, action) => {
  // Both ids go through `toStoreId` so that they compare in one form. If 0042 is held and 0043
  // fails, `errorReducer` takes it.
  const isSameStore = toStoreId(state.storeDetails.value?.id) === toStoreId(action.id);
  return isSameStore
    ? persistentError('storeDetails')(state, action)
    : errorReducer('storeDetails')(state, action);
};

/**
 * `permissionStatus` is a string at first and an object after a result or failure. A request that
 * ends with undefined changes nothing, and a failure is laid over an earlier object, or stands
 * alone if there was only a string.
 */
export const inStoreReducer = mapReducersArray<InStoreState>(
  [
    persistentAsyncReducer(getGeofence, 'data', { success: valueReducer('data') }),
    persistentAsyncReducer(getStoreDetails, 'storeDetails', { error: storeDetailsFailed }),
    [getPermissions.start, valueReducer('permissionStatus')],
    on(getPermissions.done, (state, { value }) =>
      value === undefined ? state : { ...state, permissionStatus: successAPIResult(value) },
    ),
    on(getPermissions.fail, (state, { error }) => ({
      ...state,
      permissionStatus: {
        ...(typeof state.permissionStatus === 'object' && state.permissionStatus),
        ...errorAPIResult(error),
      },
    })),
  ],
  { storeDetails: emptyAPIResult(), permissionStatus: '' },
);
