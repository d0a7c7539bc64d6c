/*
 * Runs the check over one result of each state.
 */
import { emptyAPIResult, errorAPIResult, loadingAPIResult, successAPIResult } from '@/state/async/apiResult';
import { isEmptyResult } from './isEmptyResult';

it('tells a result that nobody has asked for', () => {
  const results = [
    emptyAPIResult(),
    loadingAPIResult(),
    successAPIResult(0),
    successAPIResult(null),
    errorAPIResult('offline'),
  ];
  // Only the first is empty: 0 and null are values that a load has brought.
  expect(results.map(isEmptyResult)).toEqual([true, false, false, false, false]);
});
