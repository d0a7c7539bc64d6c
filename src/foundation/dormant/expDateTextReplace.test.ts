/*
 * Covers typing and deleting: '12' gains its slash, '12/' becomes '12'.
 */
import { expDateTextReplace } from './expDateTextReplace';

it('adds and removes the slash of an expiry date', () => {
  expect(['1', '12', '12/', '123', '12/2'].map(expDateTextReplace)).toEqual([
    '1',
    '12/',
    '12',
    '123',
    '12/2',
  ]);
});
