/*
 * Checks that only a poll id made of digits counts as a survey.
 */
import { pollIdOf } from './releases';

test.each([
  ['7100101', '7100101'],
  ['GUEST_WISHLIST_ITEMS', ''],
  [undefined, ''],
])('a release with the poll id %s has the survey "%s"', (pollId, expected) => {
  expect(pollIdOf({ id: 'release', eventInfo: { pollId } })).toBe(expected);
});
