/*
 * Checks that resetting one field empties it from loading, success and error alike, also when the
 * value is 0 or null.
 */
import { emptyAPIResult, errorAPIResult, loadingAPIResult, successAPIResult } from './apiResult';
import { resetAsyncReducer } from './handlers';

it.each([loadingAPIResult(), successAPIResult(0), successAPIResult(null), errorAPIResult('offline')])(
  'empties the slot that holds %j, and no other',
  (result) => {
    const state = resetAsyncReducer('data')({ data: result, other: result });
    expect(state).toEqual({ data: emptyAPIResult(), other: result });
  },
);
